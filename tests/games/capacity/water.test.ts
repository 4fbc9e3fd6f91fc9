import { expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { FORMS } from '../../../src/games/capacity/forms';
import { measuring } from '../../../src/games/capacity/measuring';
import { BEAKERS, KITCHEN } from '../../../src/games/capacity/pours';
import { amount, isFilled, nextJar, type Pours, SCENES, ways } from '../../../src/games/capacity/twoJars';
import { area, heightOf, holding, leaning, level, type Shape, widthAt } from '../../../src/games/capacity/water';
import { areaOf } from '../../../src/maths/polygons';
import { dice } from '../../play/draws';

/** Returns the part of a shape below a height. */
const below = (shape: Shape, height: number): Shape => [
  ...shape.filter(([at]) => at < height),
  [height, widthAt(shape, height)],
];

test.for(Object.entries(FORMS))('the area of the water in a %s is in proportion to its amount', ([, { shape }]) => {
  for (const share of [0.1, 0.25, 0.5, 0.9]) {
    expect(area(below(shape, level(shape, share)))).toBeCloseTo(share * area(shape), 3);
  }
  expect(level(shape, 1)).toBeCloseTo(heightOf(shape), 3);
  expect(area(holding(shape, 5000))).toBeCloseTo(5000, 3);
});

test('two jars fill the vessel to its mark with the right number of pours', () => {
  const totals = SCENES.map(scene => ways(scene).map(([one, other]) => one + other));
  expect(totals.slice(0, 9)).toEqual([[8], [11], [16], [20], [4], [3], [6], [7], expect.arrayContaining([8, 9])]);
  expect(totals[8]).toHaveLength(2);
});

test('one pour too many is wrong, and has to be taken back', () => {
  for (const scene of SCENES) {
    for (const [one, other] of ways(scene)) {
      expect(isFilled(scene, [one, other])).toBe(true);
      const more: Pours = [one + 1, other];
      expect(isFilled(scene, more)).toBe(false);
      if (amount(scene.jars, more) > amount(scene.jars, scene.pours)) expect(nextJar(scene, more)).toBeUndefined();
    }
  }
});

test('a leaning vessel holds the same amount of water, with a level surface', () => {
  const glass = [
    { x: -40, y: 60 },
    { x: -40, y: -60 },
    { x: 40, y: -60 },
    { x: 40, y: 60 },
  ];
  const water = leaning(glass, 90, 0.25);
  expect(areaOf(water)).toBeCloseTo(0.25 * areaOf(glass), -1);
  // The right side of the glass is the floor now.
  expect(Math.min(...water.map(({ x }) => x))).toBeCloseTo(20, 0);
});

test('no product comes again in the next level', () => {
  for (const random of dice()) {
    const jars = draw(measuring(BEAKERS, 'jars', 'bakery'), random, 3);
    const whole = draw(
      measuring(KITCHEN, 'millilitres', 'bakery'),
      random,
      3,
      jars.map(one => ({ ...one })),
    );
    expect(new Set([...jars, ...whole].map(({ jar, times }) => `${times} × ${jar}`)).size).toBe(6);
  }
});
