// The page around the app can hand over values in its address, as "#uid=7?language=Tamil".

export const parser = {
  /** Returns the values in their order, without their keys. Anybody can write an address, so check them before you use them. */
  printkeys(): string[] {
    const [, fragment = ''] = location.hash.split('#');
    return Array.from(fragment.matchAll(/=([^=?&]*)/g), ([, value]) => value);
  },
};
