// npm start: builds the app and serves it with a backend of its own, on this machine only.
import { build, preview } from 'vite';

const port = Number(process.env.PORT ?? 5173);

console.log('Building the games ...');
await build({ logLevel: 'error' });
await preview({ preview: { host: '127.0.0.1', port, strictPort: true } }).catch(({ message }: Error) => {
  console.error(`${message}. To take another one: PORT=8080 npm start`);
  process.exit(1);
});
console.log(`\nThe games are at http://localhost:${port}\n`);
