// Gives every Vite server the content packs, made when a phone asks for them, and the app its sounds.
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { type Connect, type Plugin, runnerImport } from 'vite';

/** Imported when needed: reading the configuration stays quick. */
const packs = async () =>
  (await runnerImport<typeof import('./packs')>('./content/packs.ts', { configFile: false })).module;
const sounds = async () =>
  (await runnerImport<typeof import('./sounds')>('./content/sounds.ts', { configFile: false })).module;

/** Answers requests below "packs/" and "sounds/". */
function serve(isWorkedOn: boolean): Connect.NextHandleFunction {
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
      // A new list shows what was drawn or written since. Who grows impatient and asks again waits for the same one.
      if (isWorkedOn && name === 'index') {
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
      console.error(`${url} cannot be had:\n${(error as Error).message}`);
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
    // What cannot be drawn or spoken stops the build, not a child.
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
