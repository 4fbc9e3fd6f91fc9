// Tests of the questions that the data games draw.
import { expect, test } from 'vitest';
import { KINDS } from '../../../src/games/data/kinds';
import { toyGraph } from '../../../src/games/data/toys';
import { drawnRuns } from '../../play/draws';

test('the heap has as many toys of each kind as the graph is to show', () => {
  for (const heaps of drawnRuns(toyGraph)) {
    expect(heaps.map(({ by }) => by)).toEqual(['colour', 'colour', 'colour', 'shape', 'shape', 'shape']);
    for (const { by, counts, toys } of heaps) {
      expect(KINDS[by].map(kind => toys.filter(toy => toy[by] === kind).length)).toEqual(counts);
    }
  }
});
