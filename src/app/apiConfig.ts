// The addresses of the backend.
import { settings } from './settings';

const base = `${settings.backend}/vzqchmprmlatest`;

const paths = new Map([
  ['jspoint', '/'],
  ['register', '/register'],
  ['login', '/login'],
  ['getchild', '/getchild'],
  ['savefcmtoken', '/savefcmtoken'],
  ['tracknotificationopen', '/tracknotificationopen'],
  ['userprogress', '/assets/userprogress/userprogress'],
  ['updateprofile', '/updateprofile'],
]);

function url(key: string): string {
  const path = paths.get(key);
  if (path === undefined) throw new Error(`Unknown API endpoint: ${key}`);
  return base + path;
}

export const ApiConfig = {
  base,
  url,
  // The page around the app calls these two.
  endpoint: (key: string) => paths.get(key) ?? '',
  getApiUrl: url,
};
