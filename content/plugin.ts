// Lets every Vite server serve the content packs, which are made when a phone asks for them, and puts the sounds into the app.
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { type Connect, type Plugin, runnerImport } from 'vite';

/** Imported when needed, so that the configuration is read quickly. */
const packs = async () =>
  (await runnerImport<typeof import('./packs')>('./content/packs.ts', { configFile: false })).module;
const sounds = async () =>
  (await runnerImport<typeof import('./sounds')>('./content/sounds.ts', { configFile: false })).module;

/** Answers requests below "packs/" and "sounds/". */
function serve(isDevelopment: boolean): Connect.NextHandleFunction {
  let known: ReturnType<typeof packs> | undefined;
  let newer: typeof known;
  return async ({ url = '' }, response, next) => {
    const [, folder, name, ending] = /^\/(packs|sounds)\/([\w-]+)\.(\w+)/.exec(url) ?? [];
    if (!folder) return next();
    try {
      if (folder === 'sounds') {
        response.setHeader('Content-Type', 'audio/mpeg');
        response.end(await (await sounds()).sound(name));
        return;
      }
      // While the games are worked on, each list of packs includes the latest changes. Requests at the same time share one
      // list.
      if (isDevelopment && name === 'index') {
        newer ??= packs().finally(() => {
          newer = undefined;
        });
      }
      known = newer ?? known ?? packs();
      const { pack, packProgress, packVersions } = await known;
      if (ending === 'json') {
        response.setHeader('Content-Type', 'application/json');
        response.end(JSON.stringify(name === 'index' ? packVersions() : await packProgress(name)));
      } else {
        const path = await pack(name);
        response.setHeader('Content-Type', 'application/zip');
        response.setHeader('Content-Length', (await stat(path)).size);
        createReadStream(path).pipe(response);
      }
    } catch (error) {
      console.error(`${url} cannot be made:\n${(error as Error).message}`);
      response.statusCode = 404;
      response.end();
    }
  };
}

export const content = (): Plugin => ({
  name: 'content',
  configureServer: ({ middlewares }) => void middlewares.use(serve(true)),
  configurePreviewServer: ({ middlewares }) => void middlewares.use(serve(false)),
  async generateBundle({ dir }) {
    // What cannot be drawn or spoken stops the build.
    const { packVersions, checkFrames } = await packs();
    const newest = JSON.stringify(packVersions());
    await checkFrames();
    const beside = await readFile(`${dir}/packs/index.json`, 'utf8').catch(() => newest);
    if (beside !== newest) this.warn('The content packs beside the app are older than its games: run "npm run packs"');
    const { sound, soundFiles } = await sounds();
    for (const name of soundFiles) {
      this.emitFile({ type: 'asset', fileName: `sounds/${name}.mp3`, source: await sound(name) });
    }
  },
});
