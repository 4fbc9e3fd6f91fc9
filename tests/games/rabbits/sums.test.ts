// What the games with hungry rabbits ask, and what a child may do there beside the right way.
import * as Phaser from 'phaser';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { draw } from '../../../src/games/activity';
import { sums } from '../../../src/games/rabbits/sums';
import { telInitializer } from '../../../src/records';
import { middle } from '../../../src/widgets/waiting';
import { Child } from '../../child';

const plays = Array.from({ length: 300 }, (_, seed) => new Phaser.Math.RandomDataGenerator([String(seed)]));

describe('sums', () => {
  test.each(['plus', 'more'] as const)('"%s" stay within ten and begin with another number each time', kind => {
    for (const random of plays) {
      const play = draw(sums(kind, 'meadow'), random, 6);
      expect(new Set(play.map(({ first }) => first)).size).toBe(6);
      for (const { first, second } of play) expect(first + second).toBeLessThan(10);
      expect(play.every(({ second }) => second > 0)).toBe(true);
    }
  });

  test('the rabbit never wants more than there is; one game always takes away two', () => {
    for (const random of plays) {
      for (const { first, second } of draw(sums('minus', 'meadow'), random, 6)) expect(first).toBeGreaterThan(second);
      const play = draw(sums('minus', 'meadow', 2), random, 5);
      expect(new Set(play.map(({ first }) => first)).size).toBe(5);
      for (const { first, second } of play) expect([second, first >= 2]).toEqual([2, true]);
    }
  });
});

describe('a child', () => {
  let child: Child;
  beforeEach(() => {
    vi.spyOn(telInitializer, 'gameIdInit').mockImplementation(() => {});
    vi.spyOn(telInitializer, 'tele_saveAssessment').mockImplementation(() => {});
  });
  afterEach(() => {
    child.leave();
    vi.restoreAllMocks();
  });

  const next = () => child.level!.stage!.next()!;
  const open = async (state: string) => {
    child = await Child.opens(gameOf(state)!);
    await child.until(next);
  };

  test('gives the rabbit a carrot with a tap, and takes it back with another', async () => {
    await open('unity5_1level1');
    const { thing } = next();
    const home = middle(thing);
    await child.tap(home);
    await child.until(next);
    expect(middle(thing).x).toBeLessThan(480);
    await child.tap(middle(thing));
    await child.until(next);
    expect(middle(thing)).toEqual(home);
  });

  test('may write the answer without touching a carrot', async () => {
    await open('unity8_1level1');
    const sum = child.level!.stage!.box.list.flatMap(thing => texts(thing)).join('');
    const [first, second] = sum
      .match(/(\d) *− *(\d)/)!
      .slice(1)
      .map(Number);
    await child.tap({ x: 103 + 65 * (first - second), y: 498 });
    await child.tap({ x: 907, y: 498 });
    expect(telInitializer.tele_saveAssessment).toHaveBeenCalledOnce();
  });
});

const texts = (thing: Phaser.GameObjects.GameObject): string[] => {
  if (thing instanceof Phaser.GameObjects.Text) return [thing.text];
  return thing instanceof Phaser.GameObjects.Container ? thing.list.flatMap(texts) : [];
};
