// Number operations, grades 1 to 5: sums with rabbits, the coin machine, groups of eggs, sharing, and the written methods.
import { demo, practice } from '../row';

/** Demonstrations of the coin machine. */
const coins = {
  plusOnes: (rate: number) => demo('7_1_1', 500, rate),
  carry: demo('7_2_1', 500),
  minusOnes: demo('10_1_1', 1000),
  change: demo('10_2_1', 1000),
  plusTens: demo('7_1_2', 2000),
  carryTens: demo('7_2_2', 500),
  minusTens: demo('10_1_2', 500),
  changeTens: demo('10_2_2', 400),
  plusHundreds: demo('7_1_3', 2000),
  carryHundreds: demo('7_2_3', 3000),
  minusHundreds: demo('10_1_3', 2000),
  changeHundreds: demo('10_2_3', 2000),
  share: demo('17_2', 2000),
  shareRest: demo('17_3', 1000, 0.8),
};

/** The places of a game that has the same number in the menus of grades 1 and 2. */
const both = (tile: string, video?: ReturnType<typeof demo>) => {
  const place = video ? ([tile, video] as const) : tile;
  return { grade1NumberOperation: place, grade2NumberOperation: place };
};

export const numberOperations = [
  ...practice('additionTitle', [
    ['unity5_1', 'unity5_1', 'rabbit-plus', both('HungryRabbit5_1')],
    ['unity6_1', 'unity6_1', 'carrots-plus', both('HungryRabbit6_1')],
    [
      'unity7_1_1',
      'CoinMachine7_1_1',
      'coins-plus',
      { grade1Measurement: [true, coins.plusOnes(0.7)], ...both('CoinMachine7_1_1', coins.plusOnes(0.8)) },
    ],
    // All games in which ten is carried have the telemetry id of the first one.
    ['unity7_2_1', 'CoinMachine7_2_1', 'coins-carry', both('CoinMachine7_2_1', coins.carry)],
    [
      'unity7_1_2',
      'CoinMachine7_1_2',
      'coins-plus-tens',
      {
        grade2NumberSense: ['CoinMachine7_1_2', coins.plusTens],
        grade3NumberSense: ['CoinMachine7_1_2', coins.plusTens],
      },
    ],
    ['unity7_2_2', 'CoinMachine7_2_1', 'coins-carry', { grade2NumberSense: ['CoinMachine7_2_2', coins.carryTens] }],
    [
      'unity7_1_3',
      'CoinMachine7_1_3',
      'coins-plus-hundreds',
      { grade3NumberOperation: ['CoinMachine7_1_3', coins.plusHundreds] },
    ],
    [
      'unity7_2_3',
      'CoinMachine7_2_1',
      'coins-carry',
      { grade3NumberOperation: ['CoinMachine7_2_3', coins.carryHundreds] },
    ],
  ]),
  ...practice('subtractionTitle', [
    ['unity8_1', 'unity8_1', 'rabbit-minus', both('HungryRabbit8_1')],
    ['unity10_1_1', 'CoinMachine10_1_1', 'coins-minus', both('CoinMachine10_1_1', coins.minusOnes)],
    ['unity10_2_1', 'CoinMachine10_2_1', 'coins-change', both('CoinMachine10_2_1', coins.change)],
    [
      'unity10_1_2',
      'CoinMachine10_1_2',
      'coins-minus-tens',
      { grade2NumberSense: ['CoinMachine10_1_2', coins.minusTens] },
    ],
    [
      'unity10_2_2',
      'CoinMachine10_2_2',
      'coins-change',
      { grade2NumberSense: ['CoinMachine10_2_2', coins.changeTens] },
    ],
    [
      'unity10_1_3',
      'CoinMachine10_1_3',
      'coins-minus-hundreds',
      { grade3NumberOperation: ['CoinMachine10_1_3', coins.minusHundreds] },
    ],
    [
      'unity10_2_3',
      'CoinMachine10_2_3',
      'coins-change',
      { grade3NumberOperation: ['CoinMachine10_2_3', coins.changeHundreds] },
    ],
  ]),
  ...practice('multiplicationTitle', [
    ['unity11_1', 'unity11_1', 'apple-groups', { grade1NumberOperation: 'AforApple11_1' }],
    ['unity11_2', 'unity11_2', 'apple-boxes', { grade1NumberOperation: 'AforApple11_2' }],
    ['unity12_3_1', 'unity12_3_1', 'egg-basket', { grade1NumberOperation: 'Mulitiplication12_3_1' }],
    [
      'unity12_1',
      'unity12_1',
      'egg-groups',
      { grade2NumberOperation: 'Mulitiplication12_1', grade3NumberOperation: 'Mulitiplication12_1' },
    ],
    [
      'unity12_2',
      'unity12_2',
      'egg-nests',
      { grade2NumberOperation: 'Mulitiplication12_2', grade3NumberOperation: 'Mulitiplication12_2' },
    ],
    [
      'unity12_3_2',
      'unity12_3_2',
      'egg-times',
      { grade2NumberOperation: 'Mulitiplication12_3_2', grade3NumberOperation: 'Mulitiplication12_3_2' },
    ],
    [
      'unity12_3_3',
      'unity12_3_3',
      'egg-slide',
      { grade2NumberOperation: 'Mulitiplication12_3_3', grade3NumberOperation: 'Mulitiplication12_3_3' },
    ],
    ['unity13_1', 'unity13_1', 'grid-array', { grade3NumberOperation: 'Mulitiplication13_1' }],
    ['unity14_1', 'unity14_1', 'cube-sets', { grade3NumberOperation: 'Mulitiplication14_1' }],
    ['unity14_2', 'unity14_2', 'cube-strips', { grade3NumberOperation: 'Mulitiplication14_2' }],
    [
      'longdivision5',
      'longmult',
      'long-multiplication',
      { grade4NumberOperation: true, grade5NumberOperation: true },
      0,
    ],
  ]),
  ...practice('divisionTitle', [
    [
      'unity15_1',
      'unity15_1',
      'fish-tanks',
      { grade1NumberOperation: 'FishInATank15_1', grade2NumberSense: 'FishInATank15_1' },
    ],
    ['unity16_1', 'unity16_1', 'rabbits-share', { grade1NumberOperation: true, grade2NumberOperation: true }],
    ['unity16_2', 'unity16_2', 'rabbits-share-rest', { grade1NumberOperation: true, grade2NumberOperation: true }],
    [
      'unity17_2',
      'CoinMachine17_2',
      'coins-share',
      {
        grade2NumberSense: ['CoinMachine17_2', coins.share],
        grade3NumberOperation: ['CoinMachine17_2g3', coins.share],
      },
    ],
    [
      'unity17_3',
      'CoinMachine17_3',
      'coins-share-rest',
      {
        grade2NumberSense: ['CoinMachine17_3', coins.shareRest],
        grade3NumberOperation: ['CoinMachine17_3g3', coins.shareRest],
      },
    ],
    ['unity16_3', 'unity16_3', 'rabbit-keys', { grade2NumberOperation: true, grade3NumberOperation: true }],
    ['longdivision1', 'longdivison', 'long-division', { grade4NumberOperation: true, grade5NumberOperation: true }, 0],
  ]),
];
