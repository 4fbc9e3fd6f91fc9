// Coins of ten and one in rows of five, and how the game counts them: 10, 20, 30, 31.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { sum } from '../../maths/numbers';
import { inRows, leap } from '../../widgets/amounts/crowd';
import type { Card } from '../../widgets/look/card';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

export const VALUES = [10, 1] as const;
type Value = (typeof VALUES)[number];

/** Coins of one value. */
export interface Coins {
  value: Value;
  coins: readonly Phaser.GameObjects.Container[];
}

export function layCoins(on: Surface<'comparing'>, value: Value, count: number, room: Rect) {
  const { size, spots } = inRows(count, 5, room, value === 10 ? 92 : 62);
  return spots.map(spot => layCoin(on, value, spot, size));
}

export function layCoin(on: Surface<'comparing'>, value: Value, { x, y }: Spot, size: number) {
  const part = on.part(x, y);
  part.picture(`coin-${value}`, 0, 0, size * 0.94);
  part.text(0, 0, value, {
    size: size * (value === 10 ? 0.42 : 0.5),
    color: value === 10 ? PALETTE.paper : PALETTE.sunInk,
  });
  return part.box.setSize(size, size);
}

/** The milliseconds for all coins together. Many coins are counted faster. */
const COUNTING = 1200;

/** The size of the card that shows the count. */
export const COUNT = { width: 108, height: 76 };

/** Counts the coins, tens first. They hop one after another. */
export async function countCoins(stage: Stage, all: readonly Coins[], card: Card) {
  const each = Math.min(110, COUNTING / sum(all.map(({ coins }) => coins.length)));
  let counted = 0;
  for (const { value, coins } of [...all].sort((a, b) => b.value - a.value)) {
    for (const coin of coins) {
      counted += value;
      card.words = String(counted);
      sound('key');
      void leap(stage, coin, { x: coin.x, y: coin.y }, { ms: 240, high: 16 });
      await stage.pause(each);
    }
  }
}
