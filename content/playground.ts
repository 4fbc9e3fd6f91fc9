// Opens a browser in which games play by themselves, with their real pictures, for the videos and for `npm run look`.
import { fileURLToPath } from 'node:url';
import { chromium, type Page } from 'playwright-core';
import { createServer, type Plugin } from 'vite';
import { browserOptions } from './browser';
import { pictureFiles } from './drawings';
import { drawn } from './drawnPlugin';
import { framework } from './framework';

interface Playground {
  /** Opens a page that runs a module, given by its path in the repo, and waits for the global object that it makes. */
  open(module: string, made: string): Promise<Page>;
  /** Returns the address at which a person can open the same page. */
  address(module: string): string;
  close(): Promise<void>;
}

export async function openPlayground(): Promise<Playground> {
  const files = await pictureFiles();
  const server = await createServer({
    root: fileURLToPath(new URL('..', import.meta.url)),
    configFile: false,
    logLevel: 'error',
    cacheDir: '.cache/vite-playground',
    plugins: [framework(), drawn(async () => files), host],
    optimizeDeps: { include: ['mediabunny', '@sqlite.org/sqlite-wasm'] },
    // The pages must not reload when a file is saved.
    server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
  });
  await server.listen();
  const browser = await chromium.launch(await browserOptions());
  const address = (module: string) => `${server.resolvedUrls!.local[0]}playground?${module}`;
  return {
    address,
    async open(module, made) {
      const page = await browser.newPage({ viewport: { width: 960, height: 540 } });
      // On a busy machine pages may need long.
      page.setDefaultTimeout(120_000);
      page.on('pageerror', error => console.error(error.stack));
      await page.goto(address(module));
      await page.waitForFunction(name => name in window, made);
      return page;
    },
    async close() {
      await browser.close();
      await server.close();
    },
  };
}

/** Serves the page around a module. */
const host: Plugin = {
  name: 'playground',
  configureServer({ middlewares }) {
    middlewares.use('/playground', ({ url = '' }, response) => {
      response.setHeader('Content-Type', 'text/html');
      response.end(`<!doctype html><style>body{margin:0}</style><script type="module" src="${url.slice(2)}"></script>`);
    });
  },
};
