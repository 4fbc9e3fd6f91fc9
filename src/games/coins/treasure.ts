// Lays the counted coins into the tray in front, the largest value on the left, as the number is written.
import { sum } from '../../maths/numbers';
import { SCREEN } from '../../widgets/stage/screen';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

/** The middle of the tray, and the largest size of a coin in it, in pixels. Smaller ones than `least` lie in two rows. */
const TRAY = { y: 494, size: 60, least: 34 };
const FIVE = 5;
/** The gaps between values and between fives, in pixels. */
const APART = { values: 30, fives: 10 };

/** Takes the columns of the machine, smallest value first. */
export function layTreasure(stage: Stage, columns: readonly { coins: readonly Thing[] }[]) {
  const heaps = columns
    .map(({ coins }) => coins)
    .filter(coins => coins.length)
    .reverse();
  const { size, spots } = inARow(heaps) ?? inTwoRows(heaps);
  for (const [i, coin] of heaps.flat().entries()) {
    stage.box.bringToTop(coin);
    void stage.tween(coin, { ...spots[i], displayWidth: size - 2, displayHeight: size - 2 }, 400, 'Back.easeOut');
  }
}

type Heaps = readonly (readonly Thing[])[];
const MIDDLE = (SCREEN.left + SCREEN.right) / 2;

/** Returns the places of the coins in one row, with a gap after every five, unless they would be too small. */
function inARow(heaps: Heaps) {
  const room = SCREEN.right - SCREEN.left - 20;
  // The pixels of all gaps before a coin.
  let gaps = -APART.values;
  const before = heaps.flatMap(heap => {
    gaps += APART.values;
    return heap.map((_, i) => {
      if (i && !(i % FIVE)) gaps += APART.fives;
      return gaps;
    });
  });
  const size = Math.min(TRAY.size, (room - gaps) / before.length);
  if (size < TRAY.least) return undefined;
  const left = MIDDLE - (before.length * size + gaps) / 2;
  return { size, spots: before.map((gap, i): Spot => ({ x: left + gap + (i + 0.5) * size, y: TRAY.y })) };
}

/** Returns the places in two rows of up to five coins for each value. */
function inTwoRows(heaps: Heaps) {
  const size = TRAY.least;
  const widths = heaps.map(({ length }) => size * Math.min(FIVE, length));
  let left = MIDDLE - (sum(widths) + APART.values * (heaps.length - 1)) / 2;
  const spots = heaps.flatMap((heap, kind) => {
    const from = left;
    left += widths[kind] + APART.values;
    return heap.map((_, i): Spot => {
      const row = heap.length > FIVE ? Math.floor(i / FIVE) - 0.5 : 0;
      return { x: from + ((i % FIVE) + 0.5) * size, y: TRAY.y + 3 + row * size };
    });
  });
  return { size, spots };
}
