// The questions on levels and at the stall.
import { expect, test } from 'vitest';
import { examples } from '../../../src/games/activity';
import { atRiver, inSight, onSteps, toRiver } from '../../../src/games/river/questions';
import { stall, trades } from '../../../src/games/river/stall';
import { dice, drawnRuns } from '../../play/draws';

const fits = ({ who, level }: { who: string; level: number }) =>
  ({ fish: level < 0, perched: level >= 0, flying: level > 0 })[who] ?? Math.abs(level) <= 5;

test('birds are above the water, fish below it, and nobody is asked for at the same level again', () => {
  for (const play of drawnRuns(atRiver, 3)) expect(play.every(fits)).toBe(true);
  for (const play of [...drawnRuns(onSteps, 3), ...drawnRuns(toRiver, 3)]) {
    expect(play.every(fits)).toBe(true);
    expect(new Set(play.map(({ level }) => level)).size).toBe(3);
  }
});

test('three birds and three fish are at different levels, and a run asks for three of each', () => {
  for (const play of drawnRuns(inSight, 6)) {
    expect(play.filter(({ level }) => level < 0)).toHaveLength(3);
    expect(new Set(play.map(({ level }) => level)).size).toBe(6);
    for (const { birds, fish } of play) {
      expect(new Set([...birds, ...fish]).size).toBe(6);
      expect(birds[2]).toBeGreaterThan(0);
    }
  }
});

test('a run has three sales, two debts and one empty stall, each with a different number of apples', () => {
  for (const play of drawnRuns(trades, 6)) {
    expect(play.map(({ deal }) => deal).sort()).toEqual(['none', 'owed', 'owed', 'sold', 'sold', 'sold']);
    expect(new Set(play.map(({ apples }) => apples)).size).toBe(6);
  }
});

test('the example for a debt is another debt', () => {
  for (const random of dice(100)) {
    const play = trades(random, 6);
    const place = play.findIndex(({ deal }) => deal === 'owed');
    const [example] = examples(stall, random, play, place, 1);
    expect(example.deal).toBe('owed');
  }
});
