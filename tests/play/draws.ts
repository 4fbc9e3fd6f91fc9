// What games ask in some hundred plays, each with dice of its own.
import { Math as PhaserMath } from 'phaser';
import { type Activity, type Before, draw } from '../../src/games/activity';
import type { Random } from '../../src/games/chance';

/** The dice of so many plays. */
export const dice = (count = 300): Random[] =>
  Array.from({ length: count }, (_, seed) => new PhaserMath.RandomDataGenerator([String(seed)]));

export type Ask<Question> = (random: Random, rounds: number, before: Before) => Question[];

/** The questions of each play. */
export const drawnPlays = <Question>(
  // biome-ignore lint/suspicious/noExplicitAny: of every family
  asked: Ask<Question> | Activity<any, Question, any>,
  rounds = 6,
  count?: number,
): Question[][] =>
  dice(count).map(random => draw(typeof asked === 'function' ? { questions: asked } : asked, random, rounds));
