// npm run packs: writes all content packs beside the built app, for a host that only serves files.
import { copyFile, mkdir, stat, writeFile } from 'node:fs/promises';
import { pack, packNames, packVersions } from './packs';

const FOLDER = 'dist/packs';

await mkdir(FOLDER, { recursive: true });
for (const name of packNames()) {
  const path = await pack(name);
  await copyFile(path, `${FOLDER}/${name}.zip`);
  console.log(`${name.padEnd(30)} ${((await stat(path)).size / 1e6).toFixed(1)} MB`);
}
await writeFile(`${FOLDER}/index.json`, JSON.stringify(packVersions()));
