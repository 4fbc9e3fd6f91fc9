// The way round a figure and the squares inside are calculated from its corners.
import { expect, test } from 'vitest';
import { figure, lengthRound, squaresIn } from '../../../src/games/area/squares';

const cases: [string, string, number, number][] = [
  ['a rectangle', '0,0 5,0 5,3 0,3', 16, 15],
  ['an L', '0,0 2,0 2,2 5,2 5,4 0,4', 18, 14],
  ['a U', '0,0 2,0 2,2 4,2 4,0 6,0 6,4 0,4', 24, 20],
  ['a cross', '1,0 2,0 2,1 3,1 3,2 2,2 2,3 1,3 1,2 0,2 0,1 1,1', 12, 5],
];
test.each(cases)('%s has the right steps round it and squares inside', (_, corners, steps, squares) => {
  expect(lengthRound(figure(corners))).toBe(steps);
  expect(squaresIn(figure(corners))).toHaveLength(squares);
});
