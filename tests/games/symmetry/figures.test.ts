// What is calculated from the places of a figure: its image, its lines of symmetry, and how often it looks the same in a turn.
import { describe, expect, it, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { same, sameAndHowOften } from '../../../src/games/symmetry/activities';
import { closed, imageOf, pathOf, stepsOf } from '../../../src/games/symmetry/dots';
import { foldLines } from '../../../src/games/symmetry/fold';
import { dotsOn, outlineOf, SHAPES } from '../../../src/games/symmetry/shapes';
import { SCENES } from '../../../src/games/symmetry/steps';
import { looksSameAfter, timesSame, WHEELS, type WheelName } from '../../../src/games/symmetry/wheels';
import { offLine } from '../../../src/maths/plane';
import { dice } from '../../play/draws';

describe('figures on dots', () => {
  it('have the same steps in whatever pieces a line is drawn', () => {
    expect(stepsOf(pathOf('0,0 4,2'))).toEqual([...stepsOf(pathOf('0,0 2,1')), ...stepsOf(pathOf('4,2 2,1'))]);
  });

  it('are completed from one half', () => {
    const half = pathOf('0,-3 -2,1 0,1');
    expect(closed(half, ['upright'])).toEqual([...half, [2, 1]]);
    expect(imageOf([-2, 1], 'level')).toEqual([-2, -1]);
  });
});

test.each([
  ['square', 4],
  ['equalTriangle', 3],
  ['hexagon', 2],
  ['kite', 1],
  ['crookedTriangle', 0],
] as const)('a %s has %i lines of symmetry', (name, lines) =>
  expect(foldLines(outlineOf(SHAPES[name]))).toHaveLength(lines),
);

test('every line of symmetry can be drawn between dots', () => {
  for (const shape of Object.values(SHAPES)) {
    for (const line of foldLines(outlineOf(shape))) {
      const [from, to] = dotsOn(shape, line);
      expect(from).not.toEqual(to);
    }
  }
});

describe('number of times that a picture looks the same in one turn', () => {
  const cases: [WheelName, number][] = [
    ['arrow', 1],
    ['Z', 2],
    ['slab', 2],
    ['fan', 3],
    ['tile', 4],
    ['star', 5],
    ['snowflake', 6],
  ];
  test.each(cases)('%s: %i times', (name, times) => expect(timesSame(WHEELS[name])).toBe(times));
});

test('only one number of steps leads to the shadow', () => {
  for (const { picture } of SCENES) expect(timesSame(WHEELS[picture])).toBe(1);
});

test('one of three pictures looks the same after the turn', () => {
  for (const activity of [same, sameAndHowOften])
    for (const random of dice())
      for (const asked of draw(activity, random, 6)) {
        if ('often' in asked) continue;
        const fitting = asked.pictures.filter(name => looksSameAfter(WHEELS[name], asked.turn === 'half' ? 180 : 90));
        expect(fitting).toHaveLength(1);
      }
});

test('a spot beyond the end of a line is not on it', () => {
  const [from, to] = [
    { x: 0, y: 0 },
    { x: 100, y: 0 },
  ];
  expect([-30, 50, 130].map(x => offLine({ x, y: 40 }, from, to))).toEqual([50, 40, 50]);
});
