// The challenge games of grades 1 to 3, by concept: each opens the next one.
import { challenge, demo } from '../row';

/**
 * Builds the challenge games of all concepts as one flat list, in which the order of the rows
 * decides what a finished game opens. The time games are made apart because their links are
 * rewritten before they join the list. As built here they form a chain, the first opening the
 * second and the second the third; the spread below makes the first open both and the others none.
 * The keys are taken from these built games, so they match those under which progress is stored.
 */
const time = challenge('measurement3', [
  ['time_MTG_1_1', 5, 'day-events'],
  ['time_MTG_2_3', 2, 'calendar'],
  ['time_MTG_3_3', 2, 'clock-set'],
]);

/**
 * Each concept has its own call, so a chain ends with the last row of its concept, which opens
 * nothing. The order of the rows counts, not the numbers in the names: "placevalue_NSPVG_6_3"
 * opens "placevalue_NSPVG_5_2". A name needs its four parts between underscores, since the
 * telemetry id is put together from the last three. A concept must end in one digit, which is cut
 * off to get the domain: "numbersense1" gives "numbersense".
 */
export const challenges = [
  ...challenge('numbersense1', [
    ['number_NSNG_1_1', 2, 'ice-cream'],
    ['number_NSNG_2_1', 2, 'fish'],
  ]),
  ...challenge('numbersense2', [
    ['sequence_NSSG_1_1', 3, 'caterpillar-choice'],
    ['sequence_NSSG_2_1', 3, 'caterpillar-pair'],
    ['sequence_NSSG_3_2', 3, 'elephants-choice'],
    ['sequence_NSSG_4_2', 3, 'elephants-pair'],
    ['sequence_NSSG_5_3', 3, 'rockets-choice'],
    ['sequence_NSSG_6_3', 3, 'rockets-pair'],
  ]),
  ...challenge('numbersense3', [
    ['comparison_NSCG_1_1', 3, 'crocodile-fish'],
    ['comparison_NSCG_2_1', 2, 'climb-up'],
    ['comparison_NSCG_4_2', 2, 'climb-down'],
    ['comparison_NSCG_5_3', 2, 'climb-hundreds'],
  ]),
  ...challenge('numbersense4', [
    ['placevalue_NSPVG_1_1', 2, 'bubble'],
    ['placevalue_NSPVG_2_1', 2, 'coin-boxes'],
    ['placevalue_NSPVG_4_2', 2, 'coins-tens-ones', demo('Hint_3.1.1', 1000, 0.6)],
    ['placevalue_NSPVG_6_3', 2, 'coins-hundreds', demo('3.1.2', 500, 0.8)],
    ['placevalue_NSPVG_5_2', 1, 'small-big'],
    ['placevalue_NSPVG_7_3', 1, 'small-big-hundreds'],
  ]),
  ...challenge('numbersense5', [
    ['fraction_NSFG_1_1', 2, 'equal-parts'],
    ['fraction_NSFG_2_1', 2, 'equal-shapes'],
    ['fraction_NSFG_3_1', 2, 'missing-slice'],
    ['fraction_NSFG_4_1', 3, 'pinwheel'],
  ]),
  ...challenge('numberoperation1', [
    ['addition_NOAG_1_1', 2, 'rabbit-plus'],
    ['addition_NOAG_2_1', 2, 'coins-plus', demo('7_1_1', 500, 0.7)],
    ['addition_NOAG_3_2', 2, 'coins-plus-tens'],
    ['addition_NOAG_4_3', 2, 'coins-plus-hundreds'],
  ]),
  ...challenge('numberoperation2', [
    ['subtraction_NOAG_1_1', 1, 'rabbit-minus'],
    ['subtraction_NOAG_2_1', 2, 'coins-minus', demo('10_1_1', 1000)],
    ['subtraction_NOAG_3_2', 2, 'coins-minus-tens', demo('10_1_2', 500)],
    ['subtraction_NOAG_4_3', 2, 'coins-minus-hundreds'],
  ]),
  ...challenge('numberoperation3', [
    ['multiplication_NOMG_1_1', 2, 'apple-groups'],
    ['multiplication_NOMG_2_1', 1, 'egg-times'],
    ['multiplication_NOMG_3_1', 2, 'egg-groups'],
    ['multiplication_NOMG_4_2', 3, 'egg-slide'],
    ['multiplication_NOMG_5_3', 2, 'cube-sets'],
  ]),
  ...challenge('numberoperation4', [
    ['division_NODG_1_2', 2, 'rabbits-share'],
    ['division_NODG_2_2', 1, 'fish-tanks'],
    ['division_NODG_3_2', 1, 'rabbit-keys'],
    ['division_NODG_4_2', 2, 'coins-share', demo('17_2', 2000)],
  ]),
  ...challenge('measurement1', [
    ['length_MLG_1_1', 2, 'high-low'],
    ['length_MLG_2_1', 1, 'feet'],
    ['length_MLG_3_2', 2, 'tape'],
  ]),
  ...challenge('measurement2', [
    ['weight_MWG_1_1', 1, 'heavy-light'],
    ['weight_MWG_2_2', 3, 'balance-things'],
    ['weight_MWG_3_2', 3, 'kilograms'],
  ]),
  // The first time game opens both others.
  ...time.map((game, i) => ({ ...game, opens: i === 0 ? time.slice(1).map(({ key }) => key) : [] })),
  ...challenge('measurement4', [
    ['volume_MVG_1_4', 2, 'jug-order'],
    ['volume_MVG_2_4', 3, 'fill-tank'],
    ['volume_MVG_3_4', 3, 'jar-small'],
  ]),
];
