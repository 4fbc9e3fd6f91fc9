// npm run games: prints a line for each state of a game, and reports games that no child can reach.
import { games, gamesOf } from '../src/catalogue';
import type { Game } from '../src/catalogue/game';
import { familyOf } from '../src/catalogue/levels';
import { domainsOf, GRADES } from '../src/menus/domains';
import { textsIn } from '../src/menus/lang';

const titles = textsIn('English');

/** Returns where a game stands in the menus. */
function placesOf(game: Game): [grades: string, domains: string, topics: string] {
  if (game.frame === 'challenge') return [game.key.at(-1)!, game.domain, game.concept];
  const places = game.places ?? [];
  const once = (words: string[]) => [...new Set(words)].join(', ');
  return [
    once(places.map(({ screen }) => screen[5])),
    once(places.map(({ screen }) => screen.slice(6))),
    once(places.map(({ topic }) => titles[topic])),
  ];
}

// Ends without an error when "| head" stops reading.
process.stdout.on('error', () => process.exit());
for (const game of games) {
  for (const { state } of game.levels) {
    console.log([state, ...placesOf(game), game.frame, familyOf(state), game.id].join('\t'));
  }
}

const screens = new Set(GRADES.flatMap(domainsOf).map(({ screen }) => screen));
const faults = games.flatMap(game => {
  const { state } = game.levels[0];
  if (game.frame === 'challenge') {
    return gamesOf(game.concept).includes(game) ? [] : [`${state} is opened by no other game of "${game.concept}"`];
  }
  const places = game.places ?? [];
  const nowhere = places.filter(({ screen, topic }) => !screens.has(screen) || !titles[topic]);
  return [
    // Two old games without a telemetry id have no tile.
    ...(places.length || !game.id ? [] : [`${state} stands in no menu`]),
    ...nowhere.map(({ screen, topic }) => `${state}: there is no menu "${screen}" with a topic "${topic}"`),
  ];
});
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
