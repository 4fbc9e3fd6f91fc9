// Lets a page in the playground read the pictures from the server as if they were on its device.
import { device } from '../src/device';
import type { Files } from '../src/device/device';

export async function drawnFiles(): Promise<Files> {
  const paths: string[] = await (await fetch('/drawn/index.json')).json();
  const address = async (path: string) => (paths.includes(path) ? `/drawn/${path}` : undefined);
  return {
    ...device.files,
    address,
    read: async path => (paths.includes(path) ? (await fetch(`/drawn/${path}`)).blob() : undefined),
    exists: async path => paths.includes(path),
    list: async folder => paths.flatMap(path => (path.startsWith(`${folder}/`) ? [path.slice(folder.length + 1)] : [])),
  };
}
