import { defineConfig, type Plugin } from 'vite';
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

export default defineConfig({
  // Any folder of any host, and a web view's own files.
  base: './',
  plugins: [framework(), drawnAhead('accounts/pictures.ts'), content(), localServer('.data'), fileList],
  build: { target: 'es2022', chunkSizeWarningLimit: 2000 },
});
