// Gives every Vite server (npm start, development, tests) a backend at the address of the page.
import { type Connect, type Plugin, runnerImport } from 'vite';

/** `folder` is where the backend stores its data. */
export function localServer(folder: string): Plugin {
  const serve = async ({ middlewares }: { middlewares: Connect.Server }) => {
    // Imported here, so that reading the configuration stays quick.
    const { module } = await runnerImport<typeof import('./backend')>('./server/backend.ts', { configFile: false });
    middlewares.use(await module.createBackend(folder));
  };
  return { name: 'local-server', configureServer: serve, configurePreviewServer: serve };
}
