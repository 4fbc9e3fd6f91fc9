// npm start: builds the app and serves it with a backend of its own, on this machine only.
import { build, preview } from 'vite';

const port = Number(process.argv[2] ?? 5173);
/** What lies in "dist" and ".env.production" is for other hosts. */
const here = { envDir: false, build: { outDir: '.cache/app' } } as const;

console.log('Building the games ...');
await build({ ...here, logLevel: 'error' });
await preview({ ...here, preview: { host: '127.0.0.1', port, strictPort: true } }).catch(({ message }: Error) => {
  console.error(`${message}. To take another one: npm start 8080`);
  process.exit(1);
});
console.log(`\nThe games are at http://localhost:${port}\n`);
