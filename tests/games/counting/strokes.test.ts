// A numeral counts as traced when the finger went all the way, not when it only reached the end.
import { describe, expect, test } from 'vitest';
import { Stroke, strokesOf } from '../../../src/games/counting/strokes';
import type { Spot } from '../../../src/widgets/stage/stage';

const NUMERALS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const written = (numeral: number) => strokesOf(numeral, { x: 690, y: 292 }, 300);

/** Returns whether every stroke is done when the finger follows `way` until it loses the stroke. */
const traced = (numeral: number, way: (spots: Spot[]) => Spot[]) =>
  written(numeral).every(spots => {
    const stroke = new Stroke(spots);
    way(spots).every(spot => stroke.follow(spot));
    return stroke.done;
  });

describe.each(NUMERALS)('the numeral %i', numeral => {
  test('can be traced by an unsteady hand', () => {
    const shaky = (spots: Spot[]) =>
      spots
        .filter((_, i) => i % 5 === 4 || i === spots.length - 1)
        .map(({ x, y }, i) => ({ x: x + (i % 2 ? 22 : -22), y: y + (i % 3 ? 12 : -12) }));
    expect(traced(numeral, shaky)).toBe(true);
  });

  test('can be traced by a quick finger', () => {
    expect(traced(numeral, spots => spots.filter((_, i) => i % 7 === 6 || i === spots.length - 1))).toBe(true);
  });

  test('is traced as soon as the arrow touches its goal', () => {
    // The arrow is about 50 pixels from the middle of its goal.
    expect(traced(numeral, spots => spots.slice(0, -6))).toBe(true);
  });

  test('stays traced when the finger goes on, or touches the arrow again', () => {
    const beyond = [{ x: 870, y: 500 }, ...written(numeral)[0].slice(0, 1)];
    expect(traced(numeral, spots => [...spots, ...beyond])).toBe(true);
  });

  test('is not traced by a straight line to its end, or without its last part', () => {
    const straight = ([first, ...spots]: Spot[]) => {
      const last = spots.at(-1)!;
      const at = (share: number) => ({
        x: first.x + (last.x - first.x) * share,
        y: first.y + (last.y - first.y) * share,
      });
      return Array.from({ length: 40 }, (_, i) => at(i / 39));
    };
    expect(traced(numeral, straight)).toBe(false);
    expect(traced(numeral, spots => spots.slice(0, spots.length * 0.6))).toBe(false);
  });

  test('is not traced by a zigzag to its end, or backwards', () => {
    const zigzag = (spots: Spot[]) => [
      ...Array.from({ length: 22 }, (_, i) => ({ x: 690 + (i % 4 < 2 ? -90 : 90), y: 142 + 30 * Math.floor(i / 2) })),
      spots.at(-1)!,
    ];
    expect(traced(numeral, zigzag)).toBe(false);
    expect(traced(numeral, spots => spots.toReversed())).toBe(false);
  });

  test('has its goal beside the arrow, not below it', () => {
    for (const spots of written(numeral)) {
      const [first, last] = [spots[0], spots.at(-1)!];
      expect(Math.hypot(first.x - last.x, first.y - last.y)).toBeGreaterThan(56);
    }
  });

  test('lies on its paper', () => {
    for (const { x, y } of written(numeral).flat()) {
      expect(Math.abs(x - 690)).toBeLessThan(110);
      expect(Math.abs(y - 292)).toBeLessThan(170);
    }
  });
});
