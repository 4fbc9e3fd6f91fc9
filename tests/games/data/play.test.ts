// Tests that the data games show as many things as the answer says.
import * as Phaser from 'phaser';
import { expect, test, vi } from 'vitest';
import { gameOf } from '../../../src/catalogue';
import { tallyGraph } from '../../../src/games/data/tally';
import { child, open } from '../../play/atPlay';

const { Container, Rectangle } = Phaser.GameObjects;
/** The width of a tally mark, in pixels, which tells marks from other rectangles. */
const MARK = 6;

test('the tally has as many marks as the bars have squares, also where the last bundle is full', async () => {
  const counts = [10, 4, 15, 7];
  const activity = { ...tallyGraph, questions: () => Array(6).fill({ by: 'colour', counts }) };
  vi.spyOn(gameOf('longdivision3')!.levels[0], 'activity').mockResolvedValue(activity);
  await open('longdivision3');
  const marks = child
    .level!.stage!.box.list.flatMap(part => (part instanceof Container ? part.list : []))
    .filter(part => part instanceof Rectangle && part.width === MARK);
  expect(marks).toHaveLength(10 + 4 + 15 + 7);
});
