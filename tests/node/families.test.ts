// Every family plays its games in a test, and every script belongs to a game.
import { existsSync, readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { families, gamesOf } from '../play/families';

const all = families.map(family => ({
  family,
  folder: `tests/games/${family}`,
  scripts: gamesOf(family).map(({ levels }) => `${levels[0].state}.txt`),
}));

test('every family with games has a test that plays them', () => {
  const missing = all.filter(({ folder, scripts }) => scripts.length && !existsSync(`${folder}/games.test.ts`));
  expect(missing.map(({ family, folder }) => `${folder}/games.test.ts is to call playsAll('${family}')`)).toEqual([]);
});

test('every script belongs to a game', () => {
  const left = all.flatMap(({ folder, scripts }) => {
    const written = existsSync(`${folder}/played`) ? readdirSync(`${folder}/played`) : [];
    return written.filter(file => !scripts.includes(file)).map(file => `${folder}/played/${file}`);
  });
  expect(left).toEqual([]);
});
