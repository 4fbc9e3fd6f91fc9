// What follows from the places of a figure: its image, its lines of symmetry, and how often it looks the same in a turn.
import * as Phaser from 'phaser';
import { describe, expect, it, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { same, sameAndHowOften } from '../../../src/games/symmetry/activities';
import { closed, imageOf, path, stepsOf } from '../../../src/games/symmetry/dots';
import { HALVES, QUARTERS } from '../../../src/games/symmetry/figures';
import { foldLines } from '../../../src/games/symmetry/fold';
import { dotsOn, outlineOf, SHAPES } from '../../../src/games/symmetry/shapes';
import { SCENES } from '../../../src/games/symmetry/steps';
import { looksSameAfter, timesSame, WHEELS, type WheelName } from '../../../src/games/symmetry/wheels';

describe('figures on dots', () => {
  it('does not matter in which pieces a line is drawn', () => {
    expect(stepsOf(path('0,0 4,2'))).toEqual([...stepsOf(path('0,0 2,1')), ...stepsOf(path('4,2 2,1'))]);
  });

  it('closes a half to a whole', () => {
    const half = path('0,-3 -2,1 0,1');
    expect(closed(half, ['upright'])).toEqual([...half, [2, 1]]);
    expect(imageOf([-2, 1], 'level')).toEqual([-2, -1]);
  });

  it('asks for as many lines as each figure has', () => {
    expect(Object.values(HALVES).map(({ path }) => stepsOf(path).length)).toEqual([14, 10, 16, 16, 14, 14, 13]);
    expect(Object.values(QUARTERS).map(({ path }) => 2 * stepsOf(path).length)).toEqual([14, 16, 16, 14]);
  });
});

test('every line of symmetry can be drawn between dots', () => {
  expect(Object.values(SHAPES).map(shape => foldLines(outlineOf(shape)).length)).toEqual([
    4, 4, 2, 2, 1, 1, 4, 1, 1, 1, 3, 0,
  ]);
  for (const shape of Object.values(SHAPES)) {
    for (const line of foldLines(outlineOf(shape))) {
      const [from, to] = dotsOn(shape, line);
      expect(from).not.toEqual(to);
    }
  }
});

describe('a picture looks the same in one turn', () => {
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
    for (let seed = 0; seed < 300; seed++)
      for (const asked of draw(activity, new Phaser.Math.RandomDataGenerator([String(seed)]), 6)) {
        if ('often' in asked) continue;
        const fitting = asked.pictures.filter(name => looksSameAfter(WHEELS[name], asked.turn === 'half' ? 180 : 90));
        expect(fitting).toHaveLength(1);
      }
});
