import { rm } from 'node:fs/promises';
import { defineConfig, type Plugin } from 'vite';
import { addresses } from './content/addresses.ts';
import { drawnAhead } from './content/drawnAhead.ts';
import { framework } from './content/framework.ts';
import { content } from './content/plugin.ts';
import { localServer } from './server/local.ts';

/** Lists the files of the built app, which the browser keeps for offline play. */
const fileList: Plugin = {
  name: 'file-list',
  generateBundle(_, bundle) {
    const files = Object.keys(bundle).filter(file => !file.endsWith('.html'));
    this.emitFile({ type: 'asset', fileName: 'files.json', source: JSON.stringify(files) });
  },
};

/** Each build replaces the scripts of the last one. What was laid beside them stays, as the content packs. */
const replaceScripts: Plugin = {
  name: 'replace-scripts',
  renderStart: ({ dir }) => rm(`${dir}/assets`, { recursive: true, force: true }),
};

export default defineConfig({
  // Any folder of any host, and a web view's own files.
  base: './',
  plugins: [
    addresses(),
    framework(),
    drawnAhead('accounts/pictures.ts'),
    drawnAhead('page/avatars.ts'),
    content(),
    localServer('.data'),
    fileList,
    replaceScripts,
  ],
  build: {
    target: 'es2022',
    emptyOutDir: false,
    chunkSizeWarningLimit: 2000,
    // Its tables of how long each plugin took look like warnings.
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
});
