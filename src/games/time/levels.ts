// The levels of the games on clock, calendar, days and months.
import type { LevelSetups } from '../../catalogue/rows';
import { levelsWith } from '../levelsWith';

const level = levelsWith(() => import('./activities'));

/** Stories, trains and boats have their own pauses after a right answer. */
const JOY = { right: 0, next: 0 };
const ORDER = { tries: 'wrong', pause: JOY } as const;
/** The pause is long enough to read the right row. */
const MISSED = { ...JOY, wrong: 2500 };

const DATES = { right: 500, wrong: 10, next: 1000, end: 1000 };

export const levels = {
  grade5_1level1: level(all => all.stories('shops'), ORDER),
  grade5_2level1: level(all => all.missing('day', 'train', 'all', 'next'), ORDER),
  grade5_2level2: level(all => all.missing('day', 'train', 'around'), ORDER),
  grade5_4level1: level(all => all.missing('month', 'train', 'all', 'next'), ORDER),
  grade5_4level2: level(all => all.missing('month', 'train', 'around'), ORDER),
  grade6_1level1: level(all => all.allDates('pen'), { tries: { step: [0, 1] } }),
  grade6_2level1: level(all => all.whichDay('pen'), { pause: { right: 2500 } }),
  grade7_1level1: level(all => all.numbers('kitchen', 'ticked'), {
    tries: { answer: [2, 2] },
    pause: { right: 1000, next: 1500 },
  }),
  grade7_2level1: level(
    ({ inTurn, reading, setting }) => {
      const [read, set] = [reading('kitchen-wall'), setting('kitchen')];
      return inTurn(read, read, read, set, set, set);
    },
    // Each try starts a new count.
    { pause: { wrong: 1000 }, tries: { answer: [0, 1], restarts: 'answer', keepsScene: true } },
  ),
  // Six small games in one state, with one question each.
  Time_MT5_1_G5level1: level(
    all =>
      all.numberedTurns(
        all.partOfDay,
        all.beforeNoon,
        all.toDigits,
        all.toHands,
        all.race('runner'),
        all.race('train'),
      ),
    { speaksOn: 'wrong', pause: { wrong: 1000, end: 600 } },
  ),
  Time_MT5_2_G5level1: level(
    all =>
      all.numberedTurns(
        all.elapsed('one by one'),
        all.elapsed('together'),
        all.whenOver,
        all.whenBegun,
        all.abroad,
        all.abroad,
      ),
    { pause: { right: 1500, wrong: 1000, next: 500 } },
  ),

  time_MTG_1_1level1: level(all => all.stories('farm'), { rounds: 3, pause: { ...JOY, wrong: 1500 } }),
  time_MTG_1_1level2: level(all => all.missing('day', 'boats', 'all', 'next'), { rounds: 2, pause: MISSED }),
  time_MTG_1_1level3: level(all => all.missing('day', 'boats', 'around'), { rounds: 1, pause: MISSED }),
  time_MTG_1_1level4: level(all => all.missing('month', 'boats', 'all', 'next'), { rounds: 2, pause: MISSED }),
  time_MTG_1_1level5: level(all => all.missing('month', 'boats', 'around'), {
    rounds: 1,
    pause: MISSED,
    replayAfter: 3500,
  }),
  time_MTG_2_3level1: level(all => all.allDates('magnets'), { rounds: 4, pause: DATES }),
  time_MTG_2_3level2: level(all => all.whichDay('magnets'), { rounds: 5, pause: DATES, replayAfter: 3500 }),
  time_MTG_3_3level1: level(all => all.numbers('station', 'tapped'), {
    rounds: 4,
    pause: { right: 1000, wrong: 1000, next: 1500 },
  }),
  time_MTG_3_3level2: level(
    ({ inTurn, reading, setting }) => {
      const [read, set] = [reading('station-wall'), setting('station')];
      return inTurn(read, read, read, set, set);
    },
    { rounds: 5, pause: { wrong: 1000, next: 0 }, replayAfter: 3500 },
  ),
} satisfies LevelSetups;
