import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { inOrder } from '../../../src/games/length/order';
import { HIGH, LONG } from '../../../src/games/length/things';

const sizes: Readonly<Record<string, number>> = { ...LONG, ...HIGH };

test('things to put in order differ to the eye, and never stand there in order already', () => {
  for (let seed = 0; seed < 300; seed++) {
    const questions = draw(inOrder('farm'), new Phaser.Math.RandomDataGenerator([String(seed)]), 6);
    for (const { things } of questions) {
      const lengths = things.map(name => sizes[name]);
      const rising = [...lengths].sort((one, other) => one - other);
      for (const [i, length] of rising.slice(1).entries()) expect(length / rising[i]).toBeGreaterThanOrEqual(1.25);
      expect(lengths).not.toEqual(rising);
      expect(lengths).not.toEqual(rising.reverse());
    }
    expect(new Set(questions.map(({ things }) => [...things].sort().join())).size).toBe(questions.length);
  }
});
