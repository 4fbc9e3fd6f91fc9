// Gets levels ready to be played: fetches their code and pictures.
import type * as Phaser from 'phaser';
import { loadPictures } from '../app/pictures';
import type { Game, GameLevel } from '../catalogue/game';
import type { AnyActivity } from '../games/activity';
import { roundsOf } from './run';

/** Fetches a level's activity and the pictures that it needs. */
export async function fetchActivity(game: Phaser.Game, { activity: fetch }: GameLevel): Promise<AnyActivity> {
  const activity = await fetch();
  await Promise.all([loadPictures(game, 'shared'), loadPictures(game, activity.family)]);
  return activity;
}

/** The activity of a level, and how many questions it asks. */
export interface Ready {
  activity: AnyActivity;
  rounds: number;
}

export const fetchGame = (game: Phaser.Game, { levels }: Game): Promise<Ready[]> =>
  Promise.all(levels.map(async level => ({ activity: await fetchActivity(game, level), rounds: roundsOf(level) })));
