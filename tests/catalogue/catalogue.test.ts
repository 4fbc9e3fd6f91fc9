// The catalogue is consistent: states, numbers, places, and the order in which games open one another.
import { expect, test } from 'vitest';
import { LANGUAGES } from '../../src/app/session';
import { games, gamesOf } from '../../src/catalogue';
import { families } from '../../src/catalogue/levels';
import { CONCEPTS } from '../../src/menus/concepts';
import { domainsOf, GRADES } from '../../src/menus/domains';
import { textsIn } from '../../src/menus/lang';

/**
 * Keeps an entry whose first index is not its own, so ['a', 'b', 'a'] gives ['a'], and a list
 * without duplicates gives [].
 */
const repeated = (list: readonly string[]) => list.filter((entry, i) => list.indexOf(entry) !== i);
/**
 * One row per place, each with its game. The rows keep the order of the catalogue, on which the
 * test of rising numbers below depends.
 */
const places = games.flatMap(game => (game.places ?? []).map(place => ({ game, ...place })));

// Writes the list of all games. Read it like the script of a game when it changes.
test('every game has its telemetry id, its picture, its places, and the key by which phones know its progress', async () => {
  const lines = games.map(game => {
    const lines = (game.places ?? []).map(({ screen, topic, number = '' }) => `${screen} ${topic} ${number}`.trim());
    // Challenges add their concept and key to the line, so that a renamed key shows up as a change
    // in the snapshot.
    const way = game.frame === 'challenge' ? [game.concept, game.key] : [];
    return [game.levels[0].state, game.id, game.picture, ...lines, ...way].join(', ');
  });
  await expect(`${lines.join('\n')}\n`).toMatchFileSnapshot('games.txt');
});

test('every state and end belongs to one game, and is played by one family', () => {
  const states = games.flatMap(({ levels }) => levels.map(({ state }) => state));
  // Ends are checked in one list with the states, so an end that equals the state of some level
  // counts as a duplicate too.
  const ends = games.flatMap(game => (game.frame === 'practice' && game.id ? [game.end] : []));
  expect(repeated([...states, ...ends])).toEqual([]);
  // Both lists are sorted because families and games group the states differently. A state that
  // two families play would stand twice on the left and fail here.
  expect(Object.values(families).flatMap(Object.keys).sort()).toEqual(states.sort());
});

test.each(LANGUAGES)('the tiles of a topic have rising numbers in %s', language => {
  const texts = textsIn(language);
  const shown = new Map<string, readonly number[]>();
  for (const { screen, topic, number } of places) {
    const before = shown.get(`${screen} ${topic}`) ?? [];
    // A tile without a number counts by its position: after two earlier tiles of the topic it is
    // 3. A number whose text is missing becomes NaN, which is greater than nothing and fails.
    const now = Number(number ? texts[number] : before.length + 1);
    expect(now, `${screen} ${topic}`).toBeGreaterThan(before.at(-1) ?? 0);
    shown.set(`${screen} ${topic}`, [...before, now]);
  }
  expect(places.filter(({ topic }) => !texts[topic]?.trim())).toEqual([]);
});

test('each game leads back to a menu in which it stands, and every menu has games', () => {
  const menus = GRADES.flatMap(grade => domainsOf(grade).map(({ screen }) => screen));
  // The menus are not freed of duplicates, so a screen may be named just once across the grades.
  expect([...new Set(places.map(({ screen }) => screen))].sort()).toEqual(menus.sort());
  expect(games.filter(game => game.frame !== 'challenge' && game.id && !game.places?.length)).toEqual([]);
});

test('each concept begins with one game, from which all others open', () => {
  const found = CONCEPTS.map(([concept]) => gamesOf(concept));
  expect(games.filter(game => game.frame === 'challenge' && !found.flat().includes(game))).toEqual([]);
  // Concepts without games are skipped. The keys that no game opens must be exactly these first
  // ones, in the order of CONCEPTS.
  const first = found.filter(({ length }) => length).map(([{ key }]) => key);
  const opened = new Set(found.flat().flatMap(({ opens }) => opens));
  expect(
    found
      .flat()
      .filter(({ key }) => !opened.has(key))
      .map(({ key }) => key),
  ).toEqual(first);
  // Here 6.3 stands before 5.2, so the games must not be sorted by their ids.
  expect(gamesOf('numbersense4').map(({ id }) => id)).toEqual(
    ['1.1', '2.1', '4.2', '6.3', '5.2', '7.3'].map(number => `NSPVG${number}`),
  );
});
