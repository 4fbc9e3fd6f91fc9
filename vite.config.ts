import { defineConfig } from 'vite';
import { drawnAhead } from './content/drawnAhead.ts';
import { content } from './content/plugin.ts';
import { localServer } from './server/local.ts';

export default defineConfig({
  // Any folder of any host, and a web view's own files.
  base: './',
  plugins: [drawnAhead('accounts/pictures.ts'), content(), localServer('.data')],
  build: { target: 'es2022', chunkSizeWarningLimit: 2000 },
});
