// Imports point one way. A failure names the file that breaks the rule.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';

const COMMON = ['app', 'device', 'words', 'colours', 'maths'];
const GAMES = [...COMMON, 'widgets', 'games'];
/** The folders that each folder may use. A family is a folder in src/games, and uses no other family. */
const MAY_USE: Record<string, string[]> = {
  colours: [],
  maths: [],
  app: ['device', 'words'],
  device: ['app'],
  words: ['app'],
  records: ['app', 'device'],
  widgets: COMMON,
  drawing: ['colours', 'maths', 'widgets'],
  accounts: [...COMMON, 'widgets', 'drawing'],
  games: GAMES,
  family: [...GAMES, 'drawing'],
  catalogue: [...GAMES, 'family'],
  levels: [...GAMES, 'catalogue', 'records'],
  menus: [...GAMES, 'catalogue', 'records', 'levels'],
  outside: [...COMMON, 'widgets', 'drawing', 'accounts', 'records'],
  main: ['app', 'accounts', 'outside', 'menus'],
};
const folderOf = (path: string) =>
  path.match(/^src\/games\/\w+(?=\/)/)?.[0] ?? path.replace('src/', '').split(/[/.]/)[0];
const kindOf = (folder: string) => (folder.startsWith('src/') ? 'family' : folder);

test('imports point one way', () => {
  const filesIn = (folder: string) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file));
  const files = [...filesIn('src'), ...filesIn('drawing')].filter(file => file.endsWith('.ts'));
  const wrong = files.flatMap(file => {
    // Games take types from the catalogue, and nothing else.
    const code = readFileSync(file, 'utf8').replace(/^import type [^;]*\/catalogue[^;]*;/gm, '');
    const used = Array.from(code.matchAll(/(?:from |import\()'(\.[^']+)'/g), ([, path]) => join(dirname(file), path));
    const [from, allowed] = [folderOf(file), MAY_USE[kindOf(folderOf(file))]];
    return used
      .filter(path => !path.endsWith('.json') && folderOf(path) !== from && !allowed.includes(kindOf(folderOf(path))))
      .map(path => `${file} must not use ${path}`);
  });
  expect(wrong).toEqual([]);
});
