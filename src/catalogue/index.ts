// Which games there are, where they stand in the menus, and what follows each.
import { session } from '../app/session';
import { rows as algebra } from '../games/algebra/rows';
import { rows as counting } from '../games/counting/rows';
import type { ChallengeGame, ConceptScreen, DomainScreen, Game, Place } from './game';
import { challengeGames } from './open/challenge';
import { grade6 } from './open/grade6';
import { grade7 } from './open/grade7';
import { grade8 } from './open/grade8';
import { measurement } from './open/measurement';
import { numberOperations } from './open/numberOperations';
import { numberSense } from './open/numberSense';
import { shapes } from './open/shapes';
import { TOPICS } from './topics';

/** Each family keeps its own rows; those of games to come stand together in "open". */
export const games: readonly Game[] = [
  ...counting,
  ...algebra,
  ...numberSense,
  ...numberOperations,
  ...measurement,
  ...shapes,
  ...challengeGames,
  ...grade6,
  ...grade7,
  ...grade8,
];

/** A game can be played when all its levels are there. */
export const isBuilt = ({ levels }: Game) => levels.every(({ activity }) => activity);

export const gameOf = (state: string) => games.find(({ levels }) => levels.some(level => level.state === state));

/** Where a game's demonstration lies below the content root: the video, and beside it the list of its voices. */
export function demoFile(game: Game, ending: 'mp4' | 'json'): string {
  const demo = game.frame === 'challenge' ? game.demo : game.places?.find(({ demo }) => demo)?.demo;
  const video = demo?.video ?? `assets/demoVideos/${game.levels[0].state}.mp4`;
  return video.replace(/mp4$/, ending);
}

/** A game as it stands in one menu. */
export interface Tile {
  game: Game;
  place: Place;
}

/** The number on a tile, in the child's menus. */
export const numberOf = ({ number }: Place) => session.selctedLang?.[number] || number;

/** The tiles of a practice menu that can be played, as they stand there: by topic and number. */
export const tilesOf = (screen: DomainScreen): Tile[] =>
  games
    .filter(isBuilt)
    .flatMap(game => (game.places ?? []).filter(place => place.screen === screen).map(place => ({ game, place })))
    .sort(
      ({ place: one }, { place: other }) =>
        TOPICS.indexOf(one.topic) - TOPICS.indexOf(other.topic) || Number(numberOf(one)) - Number(numberOf(other)),
    );

/** The games of a concept in the order in which they open one another. */
export function gamesOf(concept: ConceptScreen): ChallengeGame[] {
  const all = games.filter((game): game is ChallengeGame => game.frame === 'challenge' && game.concept === concept);
  const opened = new Set(all.flatMap(({ opens }) => opens));
  const row = all.filter(({ key }) => !opened.has(key));
  for (const { opens } of row) row.push(...all.filter(game => opens.includes(game.key) && !row.includes(game)));
  return row;
}
