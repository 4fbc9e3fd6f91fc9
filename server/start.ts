// npm start: builds the app and serves it with a backend of its own, on this machine only. What lies in "dist" for other
// hosts stays as it is.
import { build, preview } from 'vite';

const port = Number(process.argv[2] ?? 5173);
const at = { build: { outDir: '.cache/app' } };

console.log('Building the games ...');
await build({ ...at, logLevel: 'error' });
await preview({ ...at, preview: { host: '127.0.0.1', port, strictPort: true } }).catch(({ message }: Error) => {
  console.error(`${message}. To take another one: npm start 8080`);
  process.exit(1);
});
console.log(`\nThe games are at http://localhost:${port}\n`);
