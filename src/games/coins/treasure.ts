// The coins that were counted lie in front, in fives, the largest value on the left: as the number is written.
import type { Stage, Thing } from '../../widgets/stage';

const FIVE = 5;
const APART = 22;
/** With a second row they are smaller. */
const LARGEST = [58, 48];

/** `columns` as in the machine, the smallest value first. */
export function layTreasure(
  stage: Stage,
  columns: readonly (readonly Thing[])[],
  { left, right, floor }: { left: number; right: number; floor: number },
) {
  const heaps = columns.filter(coins => coins.length).reverse();
  const wide = heaps.map(coins => Math.min(FIVE, coins.length));
  const all = wide.reduce((sum, count) => sum + count, 0);
  const gaps = APART * (heaps.length - 1);
  const size = Math.min(LARGEST[Number(heaps.some(coins => coins.length > FIVE))], (right - left - gaps) / all);
  let x = (left + right - all * size - gaps) / 2;
  for (const [i, coins] of heaps.entries()) {
    for (const [place, coin] of coins.entries()) {
      const to = {
        x: x + ((place % FIVE) + 0.5) * size,
        y: floor - (Math.floor(place / FIVE) + 0.5) * size,
        displayWidth: size - 2,
        displayHeight: size - 2,
      };
      stage.box.bringToTop(coin);
      void stage.tween(coin, to, 400, 'Back.easeOut');
    }
    x += wide[i] * size + APART;
  }
}
