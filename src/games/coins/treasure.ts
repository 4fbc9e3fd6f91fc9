// Lays the counted coins into the tray in front, the largest value on the left, as the number is written.
import { SCREEN } from '../../widgets/stage/screen';
import type { Stage, Thing } from '../../widgets/stage/stage';

/** The middle of the tray, and the largest size of a coin in it, in pixels. */
const TRAY = { y: 494, size: 60 };
const FIVE = 5;
/** The gaps between values and between fives, in pixels. */
const APART = { values: 30, fives: 10 };

/** Takes the columns of the machine, smallest value first. */
export function layTreasure(stage: Stage, columns: readonly { coins: readonly Thing[] }[]) {
  const heaps = columns
    .map(({ coins }) => coins)
    .filter(coins => coins.length)
    .reverse();
  const room = SCREEN.right - SCREEN.left - 20;
  // The pixels of all gaps before a coin.
  let gaps = -APART.values;
  const coins = heaps.flatMap(heap => {
    gaps += APART.values;
    return heap.map((coin, i) => {
      if (i && !(i % FIVE)) gaps += APART.fives;
      return { coin, before: gaps };
    });
  });
  const size = Math.min(TRAY.size, (room - gaps) / coins.length);
  const left = (SCREEN.left + SCREEN.right - coins.length * size - gaps) / 2;
  for (const [i, { coin, before }] of coins.entries()) {
    const x = left + before + (i + 0.5) * size;
    stage.box.bringToTop(coin);
    void stage.tween(coin, { x, y: TRAY.y, displayWidth: size - 2, displayHeight: size - 2 }, 400, 'Back.easeOut');
  }
}
