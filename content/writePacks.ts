// npm run packs: writes all content packs beside the built app, for a host that only serves files.
import { copyFile, mkdir, stat, writeFile } from 'node:fs/promises';
import { pack, packNames, packVersions } from './packs';
import { recordAll } from './videos';

const FOLDER = 'dist/packs';

console.log('The first time takes some minutes ...');
let progress = '';
const clock = setInterval(() => console.log(progress), 20_000);
await recordAll((done, all) => {
  progress = `${done} of ${all} demonstrations`;
});
clearInterval(clock);

await mkdir(FOLDER, { recursive: true });
for (const name of packNames()) {
  const path = await pack(name);
  await copyFile(path, `${FOLDER}/${name}.zip`);
  // A phone asks first whether the pack is made.
  await writeFile(`${FOLDER}/${name}.json`, JSON.stringify({ done: 1, all: 1 }));
  console.log(`${name.padEnd(30)} ${((await stat(path)).size / 1e6).toFixed(1)} MB`);
}
await writeFile(`${FOLDER}/index.json`, JSON.stringify(packVersions()));
