// The catalogue: all games, and their places in the menus.
import type { ChallengeGame, ConceptScreen, DomainScreen, Game, MenuPlace } from './game';
import { setups } from './levels';
import { rows } from './rows';
import { TOPICS } from './topics';

/** All games, with what their states play. A state that no family plays does not compile. */
export const games: readonly Game[] = rows.map(game => ({
  ...game,
  levels: game.levels.map(({ state }) => ({ state, ...setups[state] })),
}));

export const gameOf = (state: string) => games.find(({ levels }) => levels.some(level => level.state === state));

/** Returns where a game's demonstration lies below the content root: the video, its language, or the list of its voices. */
export function demoFile(game: Game, ending: 'mp4' | 'json' | 'language'): string {
  const demo = game.frame === 'challenge' ? game.demo : game.places?.find(({ demo }) => demo)?.demo;
  const video = demo?.video ?? `assets/demoVideos/${game.levels[0].state}.mp4`;
  return video.replace(/mp4$/, ending);
}

export const hasDemonstration = ({ levels: [{ explainedBy = 'demonstration' }] }: Game) =>
  explainedBy === 'demonstration';

/** A game as it stands in one menu. */
export interface Listed {
  game: Game;
  place: MenuPlace;
}

/** Returns the tiles of a practice menu: topic by topic, and within a topic in the order of the tables. */
export const gamesIn = (screen: DomainScreen): Listed[] =>
  games
    .flatMap(game => (game.places ?? []).filter(place => place.screen === screen).map(place => ({ game, place })))
    .sort(({ place: one }, { place: other }) => TOPICS.indexOf(one.topic) - TOPICS.indexOf(other.topic));

/** Returns the games of a concept in the order in which they open one another. */
export function gamesOf(concept: ConceptScreen): ChallengeGame[] {
  const all = games.filter((game): game is ChallengeGame => game.frame === 'challenge' && game.concept === concept);
  const opened = new Set(all.flatMap(({ opens }) => opens));
  const row = all.filter(({ key }) => !opened.has(key));
  for (const { opens } of row) row.push(...all.filter(game => opens.includes(game.key) && !row.includes(game)));
  return row;
}
