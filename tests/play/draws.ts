// Draws the questions of some hundred runs, each with its own random numbers.
import { Math as PhaserMath } from 'phaser';
import { type Activity, type Before, draw } from '../../src/games/activity';
import type { Random } from '../../src/games/chance';

/** Returns a source of random numbers for each run. */
export const dice = (count = 300): Random[] =>
  Array.from({ length: count }, (_, seed) => new PhaserMath.RandomDataGenerator([String(seed)]));

export type Ask<Question> = (random: Random, rounds: number, before: Before) => Question[];

/** Draws the questions of each run. */
export const drawnRuns = <Question>(
  // biome-ignore lint/suspicious/noExplicitAny: of every family
  asked: Ask<Question> | Activity<any, Question, any>,
  rounds = 6,
  count?: number,
): Question[][] =>
  dice(count).map(random => draw(typeof asked === 'function' ? { questions: asked } : asked, random, rounds));
