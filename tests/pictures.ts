// Gives the tests the drawn pictures, as the packs hold them. Each file comes once, whichever games show it.
import { drawnFiles } from '../content/drawnFiles';
import { pictureFolders } from '../src/app/pictureFolders';
import type { FamilyName } from '../src/app/pictures';
import { device, useDevice } from '../src/device';

/** Those of a family and the shared ones are there at once. */
export async function givePictures(family: FamilyName) {
  const files = await drawnFiles();
  const known = new Map<string, ReturnType<typeof files.read>>();
  const read = (path: string) => {
    const file = known.get(path) ?? files.read(path);
    known.set(path, file);
    return file;
  };
  for (const folder of ['shared', family].flatMap(name => Object.values(pictureFolders(name)))) {
    await Promise.all((await files.list(folder)).map(file => read(`${folder}/${file}`)));
  }
  useDevice({ ...device, files: { ...files, read } });
}
