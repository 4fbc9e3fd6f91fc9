// What was laid, poured or weighed counts itself once more after the answer.

import { css, PALETTE } from '../../colours';
import { distance } from '../../maths/plane';
import type { Spot, Stage } from '../stage/stage';
import type { Surface } from '../stage/surface';

/** Milliseconds: all numbers stand before the next question comes. */
const TIME = 1300;

/** A number jumps out of each spot, from one on. */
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
