// What the data games ask.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { draw } from '../../../src/games/activity';
import { KINDS } from '../../../src/games/data/kinds';
import { toyGraph } from '../../../src/games/data/toys';

test('the heap holds as many toys of each kind as the graph shall show', () => {
  for (let seed = 0; seed < 300; seed++) {
    const heaps = draw(toyGraph, new Phaser.Math.RandomDataGenerator([`${seed}`]), 6);
    expect(heaps.map(({ by }) => by)).toEqual(['colour', 'colour', 'colour', 'shape', 'shape', 'shape']);
    for (const { by, counts, toys } of heaps) {
      expect(KINDS[by].map(kind => toys.filter(toy => toy[by] === kind).length)).toEqual(counts);
    }
  }
});
