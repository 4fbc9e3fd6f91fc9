// Measurement and data handling, grades 1 to 5: length, weight, capacity, money, time, tallies and graphs.
import { demo, practice } from '../row';

/** The places of a game that is in the menus of grades 1 and 2. */
const both = (number: string) => ({ grade1Measurement: number, grade2Measurement: number });
/** The places of a game that is in the menus of grades 3, 4 and 5. */
const again = (number: string) => ({ grade3Measurement: number, grade4Measurement: number, grade5Measurement: number });
const upper = (number: string | true) => ({ grade4Measurement: number, grade5Measurement: number });

/** Two old games on the balance. They are in no menu; the first leads to the second. They report nothing. */
const early = [
  ...practice('weightTitle', [['level1', '', 'balance', {}, 0]]).map(game => ({ ...game, end: 'level4' })),
  ...practice('weightTitle', [['level4', '', 'balance-weights', {}, 0]]).map(game => ({ ...game, end: 'score' })),
];

export const measurement = [
  ...early,
  ...practice('lengthTitle', [
    ['grade2_1A', 'length2_1A', 'high-low', both('length2_ADesc')],
    ['grade2_1B', 'length2_1B', 'big-small', both('length2_BDesc')],
    ['grade2_2', 'length2_2', 'length-order', both('length2_2Desc')],
    ['grade2_3', 'length2_3', 'feet', both('length2_3Desc')],
    ['grade2_4A', 'length2_4A', 'tape', { grade3Measurement: 'length2_4ADesc' }],
    ['grade2_4B', 'length2_4B', 'tape-pieces', { grade3Measurement: 'length2_4BDesc' }],
  ]),
  ...practice('weightTitle', [
    ['grade3_1', 'weight3_1', 'heavy-light', both('weight3_1Desc')],
    ['grade3_2A', 'weight3_2A', 'balance', both('weight3_2ADesc')],
    ['grade3_2B', 'weight3_2B', 'balance-things', again('weight3_2BDesc')],
    ['grade3_2C', 'weight3_2C', 'balance-weights', again('weight3_2CDesc')],
    ['grade3_2D', 'weight3_2D', 'balance-read', again('weight3_2DDesc')],
    ['grade3_3A', 'weight3_3A', 'kilograms', again('weight3_3ADesc')],
    ['grade3_3B1', 'weight3_3B1', 'kilograms-tap', again('weight3_3B1Desc')],
    ['grade3_3B2', 'weight3_3B2', 'grams', again('weight3_3B2Desc')],
  ]),
  ...practice('volumeTitle', [
    ['grade4_1A', 'volume4_1A', 'half-full', upper('volume4_1ADesc')],
    ['grade4_1B', 'volume4_1B', 'jug-order', upper('volume4_1BDesc')],
    ['grade4_1C', 'volume4_1C', 'jug-signs', upper('volume4_1CDesc')],
    ['grade4_2A', 'volume4_2A', 'fill-tank', upper('volume4_2ADesc')],
    ['grade4_2B', 'volume4_2B', 'fill-compare', upper('volume4_2BDesc')],
    ['grade4_2C', 'volume4_2C', 'fill-two', upper('volume4_2CDesc')],
    ['grade4_3A', 'volume4_3A', 'jar-small', upper('volume4_3ADesc')],
    ['grade4_3B', 'volume4_3B', 'jar-bottle', upper('volume4_3BDesc')],
    ['grade4_3C', 'volume4_3C', 'jar-sum', upper('volume4_3CDesc')],
  ]),
  ...practice('moneyTitle', [['conversion', 'conversion', 'market', upper(true), 0]]),
  ...practice('timeTitle', [
    ['grade5_1', 'time5_1', 'day-events', both('time5_1Desc')],
    ['grade5_2', 'time5_2', 'week', both('time5_2Desc'), 2],
    ['grade5_4', 'time5_4', 'months', both('time5_4Desc'), 2],
    ['grade6_1', 'time6_1', 'calendar', { grade2Measurement: 'time6_1Desc', grade4Measurement: true }],
    ['grade6_2', 'time6_2', 'calendar-days', { grade2Measurement: 'time6_2Desc', grade4Measurement: true }],
    [
      'grade7_1',
      'time7_1',
      'clock-read',
      { grade3Measurement: 'time7_1Desc', grade4Measurement: true, grade5Measurement: true },
    ],
    [
      'grade7_2',
      'time7_2',
      'clock-set',
      { grade3Measurement: 'time7_2Desc', grade4Measurement: true, grade5Measurement: true },
    ],
    ['Time_MT5_1_G5', 'MT5-1-Time', 'clock-digital', { grade5Measurement: true }],
    ['Time_MT5_2_G5', 'MT5-2-Time', 'clock-world', { grade5Measurement: true }],
  ]),
  ...practice('McTopicText4', [
    [
      'longdivision2',
      'DH1',
      'toy-racks',
      {
        grade4DataHandling: [true, demo('longdivision2', 1000)],
        grade5DataHandling: true,
      },
      0,
    ],
    [
      'longdivision3',
      'DH2',
      'tally',
      {
        grade4DataHandling: [true, demo('longdivision3', 3000, 1, { x: 113, y: 415 })],
        grade5DataHandling: true,
      },
      0,
    ],
  ]),
];
