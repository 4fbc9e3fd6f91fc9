// Counts once more, after the answer, what was laid, poured or weighed.
import { css, PALETTE } from '../../colours';
import { distance } from '../../maths/plane';
import type { Spot, Stage } from '../stage/stage';
import type { Surface } from '../stage/surface';

/** The time for all numbers, in milliseconds. They are complete before the next question. */
const TIME = 1300;

/** Shows a number at each spot, one after another, from 1. */
export async function countUp(stage: Stage, spots: readonly Spot[], on: Surface = stage) {
  const [first, second = { x: first.x + 50, y: first.y }] = spots;
  const size = Math.min(44, 0.9 * distance(first, second));
  for (const [i, { x, y }] of spots.entries()) {
    const number = on.text(x, y, i + 1, size);
    number.setStroke(css(PALETTE.paper), 10).setScale(0.2);
    void stage.tween(number, { scale: 1 }, 200, 'Back.easeOut');
    await stage.pause(Math.min(220, TIME / spots.length));
  }
}
