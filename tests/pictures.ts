// Gives the tests the drawn pictures, as the packs hold them. Each file comes once, whichever games show it.
import { drawnFiles } from '../content/drawnFiles';
import { device, useDevice } from '../src/device';

export async function givePictures() {
  const files = await drawnFiles();
  const known = new Map<string, ReturnType<typeof files.read>>();
  const read = (path: string) => {
    const file = known.get(path) ?? files.read(path);
    known.set(path, file);
    return file;
  };
  useDevice({ ...device, files: { ...files, read } });
}
