// npm start: builds the app and serves it with a backend of its own, on this machine only.
import { build, type Plugin, preview } from 'vite';

const port = Number(process.argv[2] ?? 5173);
const stop = (reason: string) => {
  console.error(`${reason}. To choose another one: npm start 8080`);
  process.exit(1);
};
if (!(Number.isInteger(port) && port > 0 && port < 65536)) stop(`"${process.argv[2]}" is not the number of a port`);

let ready = () => {};
const built = new Promise<void>(done => {
  ready = done;
});
/** Lets a page that is opened early wait until the app is built. */
const early: Plugin = {
  name: 'early',
  configurePreviewServer: ({ middlewares }) => void middlewares.use((_, __, next) => void built.then(() => next())),
};

/** Leaves "dist" and ".env.production" alone, which are for other hosts. */
const here = { envDir: false, build: { outDir: '.cache/app' } } as const;
const host = '127.0.0.1';
await preview({ ...here, plugins: [early], preview: { host, port, strictPort: true } }).catch(({ message }: Error) =>
  stop(message),
);

console.log('Building the games ...');
// During the build, the server makes the packs that the first child needs.
for (const pack of ['pictures', 'voices-English']) void fetch(`http://${host}:${port}/packs/${pack}.json`);
await build({ ...here, logLevel: 'error' });
ready();
console.log(`\nThe games are at http://localhost:${port}\n`);
