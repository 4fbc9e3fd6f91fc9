// Coins can be shared fairly, however they lie.
import * as Phaser from 'phaser';
import { expect, test } from 'vitest';
import { CoinShares, MACHINE } from '../../../src/games/coins/shares';
import { worth } from '../../../src/maths/columns';

test.for([2, 3, 4])('coins are shared fairly among %i friends', trays => {
  const random = new Phaser.Math.RandomDataGenerator([String(trays)]);
  for (let amount = 11; amount < 100; amount++) {
    const shares = new CoinShares(amount, trays);
    for (let i = 0; i < 12; i++) {
      const [value, from] = [random.between(0, 1), random.between(0, trays)];
      if (shares.places[from][value]) shares.do({ value, from, to: random.between(0, trays) });
      if (shares.canChange && random.frac() < 0.3) shares.do('change');
    }
    let deals = 0;
    for (let deal = shares.next(); deal; deal = shares.next()) {
      expect(++deals).toBeLessThan(80);
      if (deal === 'change') expect(shares.canChange).toBe(true);
      shares.do(deal);
      expect(shares.places.flat().every(count => count >= 0)).toBe(true);
    }
    const [left, ...others] = shares.places.map(worth);
    expect([left, ...others]).toEqual([amount % trays, ...Array(trays).fill(Math.floor(amount / trays))]);
    expect(shares.places[MACHINE][1]).toBe(0);
  }
});
