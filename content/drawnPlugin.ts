// Lets a Vite server serve the drawn pictures below "drawn/". Their paths stand in "drawn/index.json".
import type { Plugin } from 'vite';

/** The pictures are drawn at the first request. */
export function drawn(draw: () => Promise<Map<string, Uint8Array>>): Plugin {
  let files: ReturnType<typeof draw> | undefined;
  return {
    name: 'drawn',
    configureServer({ middlewares }) {
      middlewares.use('/drawn/', async ({ url = '' }, response, next) => {
        files ??= draw();
        try {
          const path = url.slice(1);
          response.setHeader('Cache-Control', 'max-age=60');
          response.end(path === 'index.json' ? JSON.stringify([...(await files).keys()]) : (await files).get(path));
        } catch (error) {
          next(error);
        }
      });
    },
  };
}
