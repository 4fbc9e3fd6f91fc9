// The settings that differ between installations. A build reads them from the file .env.production. The defaults are for local
// play, where one server has everything.
const env = import.meta.env;

/** Removes the "/" at the end of an address. */
const bare = (address: string) => address.replace(/\/+$/, '');

/** The folder that the page lies in. */
const here = new URL('.', document.baseURI).href;
const packages = {
  zq: env.VITE_PACKAGE_ZQ ?? 'com.velmora.quorix',
  zqx: env.VITE_PACKAGE_ZQX ?? 'com.velmora.quorix68',
};

export const settings = {
  /** Host of the backend, without a path. */
  backend: bare(env.VITE_BACKEND ?? location.origin),
  /**
   * The address of the content packs, with a "/" at its end. There are "index.json" with the version of each, and the zip files
   * by name.
   */
  packs: `${bare(env.VITE_PACKS ?? `${here}packs`)}/`,
  /** A JSON file that says which versions may still run. */
  updateDocument: env.VITE_UPDATE_DOCUMENT ?? `${here}update.json`,
  storePage: env.VITE_STORE_PAGE ?? `https://play.google.com/store/apps/details?id=${packages.zq}`,
  /** The names under which the phone keeps the files of grades 1-5 and 6-8. */
  packages,
};
