// The states of the games on first equations and their activities.
import type { Pauses } from '../../catalogue/game';
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';
import type { Form } from './questions';

const level = levelsWith(() => import('./activities'), { speaks: 'first' });

const MINUS: readonly Form[] = ['x − a = y', 'a − x = y'];

/** The start of these games is reported as scene 1, so their questions begin with scene 2. */
const SECOND = { tries: { firstScene: 2 } } as const;

const pause = (end: number): Partial<Pauses> => ({ next: 0, end });

export const levels = {
  ALA_01_G6level1: level(all => all.fish('blue-hall', ['x = y + a'], ['choose', 'fill']), {
    // The first blanks come in the second question.
    speaks: 'once',
    pause: pause(2000),
    // The fish are one scene, the equation another.
    tries: { answer: [0, 1], scenes: 2 },
  }),
  ALS_01_MCQ_G6level1: level(all => all.fish('red-hall', MINUS, ['choose'], { changesPlaces: true }), SECOND),
  ALS_02_FIB_G6level1: level(all => all.fish('coral-hall', MINUS, ['fill']), SECOND),
  ALM_01_MCQ_G6level1: level(all => all.fish('green-hall', ['x = y × a', 'x = b × z'], ['choose']), {
    pause: pause(1000),
  }),
  ALM_02_FIB_G6level1: level(all => all.fish('lagoon-hall', ['x = y × a, a < 6', 'x = b × z'], ['fill']), {
    pause: pause(1000),
    tries: 'right',
  }),
  ALD_01_G6level1: level(all => all.fish('yellow-hall', ['y = a ÷ z'], ['choose', 'fill']), {
    pause: pause(1000),
    tries: { fromStar: true },
  }),
  ALAS_01_G6level1: level(all => all.weights, { pause: { right: 1800, next: 2000, end: 1000 } }),
} satisfies LevelSetups;
