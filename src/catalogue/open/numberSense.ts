// Number sense, grades 1 to 5: comparing, place value, fractions, decimals and larger numbers.
import type { Game } from '../game';
import { demo, practice } from './line';

/**
 * Gathers the practice games of five topics into one flat list, where each line becomes a game
 * with its states, telemetry id, picture and tiles. A line without a count has one state, so
 * "unity4_1_1" plays in "unity4_1_1level1"; the 3 on "grade1_4" gives "grade1_4level1" to
 * "grade1_4level3", and the 0 on "longdivision4" keeps the bare name. Tile numbers are written out
 * per screen, so moving a line does not renumber it, and a game with two screens gets a tile on
 * each. The type Game[] widens state names to plain strings, so the compiler cannot catch a
 * misspelled one here.
 */
export const numberSense: Game[] = [
  ...practice('numberTitle', [
    [
      'longdivision4',
      'NSN1',
      'number-puzzle',
      {
        grade4NumberSense: ['1', demo('longdivision4', 1000)],
      },
      0,
    ],
    ['longdivision6', 'NSN2', 'number-boxes', { grade4NumberSense: '2' }, 0],
  ]),
  ...practice('ComparisionTitle', [
    ['unity4_1_1', 'unity4_1_1', 'crocodile-fish', { grade1NumberSense: 'TheCrocodile4_1_1' }],
    ['unity4_2_1', 'unity4_2_1', 'crocodile-equal', { grade1NumberSense: 'TheCrocodile4_2_1' }],
    ['unity4_3_1', 'unity4_3_1', 'crocodile-numbers', { grade1NumberSense: 'TheCrocodile4_3_1' }],
    ['unity4_4_1', 'unity4_4_1', 'climb-up', { grade1NumberSense: 'TreeClimbing4_4_1' }],
    ['unity4_5_1', 'unity4_5_1', 'climb-down', { grade1NumberSense: 'TreeClimbing4_5_1' }],
    ['unity4_1_1New', 'unity4_1_1New', 'trays', { grade1NumberSense: '6' }],
    ['unity4_4_2', 'unity4_4_2', 'climb-up', { grade2NumberSense: 'TreeClimbing4_4_2' }],
    ['unity4_5_2', 'unity4_5_2', 'climb-down', { grade2NumberSense: 'TreeClimbing4_5_2' }],
    ['unity4_6_1', 'unity4_6_1', 'small-big', { grade2NumberSense: 'SmallorBig4_6_1' }],
    ['unity4_2_2', 'unity_4_2_2', 'rods', { grade2NumberSense: '4' }],
    ['unity4_4_3', 'unity4_4_3', 'climb-up', { grade3NumberSense: 'TreeClimbing4_4_3' }],
    ['unity4_5_3', 'unity4_5_3', 'climb-down', { grade3NumberSense: 'TreeClimbing4_5_3' }],
    ['unity4_6_2', 'unity4_6_2', 'small-big', { grade3NumberSense: 'SmallorBig4_6_2' }],
    ['unity4_2_3', 'unity4_2_3', 'crocodile-coins', { grade3NumberSense: '4' }],
  ]),
  ...practice('placeValueTitle', [
    ['unity3_1_1', 'CoinMachine3_1_1', 'coins-tens-ones', { grade1NumberSense: 'CoinMachine3_1_1' }],
    ['unity3_2_1', 'CoinMachine3_2_1', 'lever', { grade1NumberSense: 'CoinMachine3_2_1' }],
    ['unity3_1_1a', 'CoinMachine3_1_1a', 'coin-boxes', { grade1NumberSense: '3' }],
    ['unity3_1_1b', 'CoinMachine3_1_1b', 'coin-boxes-empty', { grade1NumberSense: '4' }],
    // Reports itself as the game for tens and ones does.
    [
      'unity3_1_2',
      'CoinMachine3_1_1',
      'coins-hundreds',
      { grade2NumberSense: 'CoinMachine3_1_2', grade3NumberSense: '1' },
    ],
    [
      'unity3_2_2',
      'CoinMachine3_2_2',
      'lever-hundreds',
      { grade2NumberSense: 'CoinMachine3_2_2', grade3NumberSense: '2' },
    ],
    ['pv1_4', 'pv1_4', 'locker-wheels', { grade4NumberSense: '1' }],
    ['pv2_4', 'pv2_4', 'locker-strips', { grade4NumberSense: '2' }],
    ['pv3_4', 'pv3_4', 'locker-grid', { grade4NumberSense: '3' }],
    ['pv1_5', 'pv1_5', 'locker-wheels', { grade5NumberSense: '1' }],
    ['pv2_5', 'pv2_5', 'locker-strips', { grade5NumberSense: '2' }],
    ['pv3_5', 'pv3_5', 'locker-grid', { grade5NumberSense: '3' }],
  ]),
  ...practice('fractionTitle', [
    ['grade1_1A', 'pinwheel1_1A', 'equal-parts', { grade1NumberSense: 'fraction1_1ADesc', grade2NumberSense: '1' }],
    ['grade1_2A', 'pinwheel1_2A', 'equal-shapes', { grade2NumberSense: '2', grade3NumberSense: 'fraction1_2ADesc' }],
    ['grade1_2B', 'pinwheel1_2B', 'missing-half', { grade2NumberSense: '3', grade3NumberSense: 'fraction1_2BDesc' }],
    ['grade1_3A', 'pinwheel1_3A', 'missing-slice', { grade2NumberSense: '4' }],
    ['grade1_3B', 'pinwheel1_3B', 'missing-tile', { grade2NumberSense: '5' }],
    ['grade1_4', 'pinwheel1_4', 'pinwheel-half', { grade2NumberSense: '6' }, 3],
    ['grade1_1B', 'pinwheel1_1B', 'missing-piece', { grade3NumberSense: 'fraction1_1BDesc' }],
    ['grade1_2C', 'pinwheel1_2C', 'pinwheel-crayon', { grade3NumberSense: 'fraction1_2CDesc' }],
    ['nsf1_4', 'nsf1_4', 'cake-plates', { grade4NumberSense: '1' }],
    ['nsf2_4', 'nsf2_4', 'cake-pieces', { grade4NumberSense: '2' }],
    ['nsf3_4', 'nsf3_4', 'fraction-things', { grade4NumberSense: '3' }],
    ['nsf1_5', 'nsf1_5', 'apple-set', { grade5NumberSense: '1' }],
    ['nsf2_5', 'nsf2_5', 'fraction-signs', { grade5NumberSense: '2' }],
    ['nsf3_5', 'nsf3_5', 'fraction-strip', { grade5NumberSense: '3' }],
    ['nsf4_5', 'nsf4_5', 'fraction-choice', { grade5NumberSense: '4' }],
    ['nsf5_5', 'nsf5_5', 'fraction-equal', { grade5NumberSense: '5' }],
  ]),
  ...practice('decimalsTitle', [
    ['nsd1_5', 'nsd1_5', 'decimal-cards', { grade5NumberSense: '1' }],
    ['nsd5_5', 'nsd5_5', 'decimal-board', { grade5NumberSense: '2' }],
    ['nsd2_5', 'nsd2_5', 'hundredths', { grade5NumberSense: ['3', demo('nsd2_5', 500)] }],
    ['nsd4_5', 'nsd4_5', 'rupee-point', { grade5NumberSense: '4' }],
    ['nsd6_5', 'nsd6_5', 'notes-chart', { grade5NumberSense: '5' }],
  ]),
];
