// The large vehicle that the counters of a sum ride in, such as a submarine or an airship. It sets off after the right answer.
import type { Counter } from '../../widgets/counters/counter';
import { Eyes } from '../../widgets/friends/eyes';
import { laughing } from '../../widgets/friends/twoFaces';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { BOARD, become, darken } from './board';
import { type Aboard, VESSELS } from './who';

export class Vessel {
  /** The room for counters. */
  readonly window: Rect;
  private readonly whole: Surface<'integers'>;
  private readonly eyes: Eyes;

  constructor(private readonly stage: Stage<'integers'>) {
    const place = stage.place as Aboard;
    const { window, eyes } = VESSELS[place];
    const [x, y, size] = eyes;
    this.window = { ...window, x: BOARD.x + window.x, y: BOARD.y + window.y };
    this.whole = stage.part(BOARD.x, BOARD.y);
    if (place === 'balloon-shelf') {
      laughing(stage, this.whole.picture('crew', 10, 88));
    }
    this.whole.picture(`vessel-${place}`, 0, 0);
    this.eyes = this.whole.add(new Eyes(stage, y, size)).setX(x);
  }

  look(at: Spot) {
    this.eyes.look(at);
  }

  /** Lets the vehicle set off with all counters laughing. An empty window shows zero. */
  setOff(counters: readonly Counter[]) {
    const { stage, whole, window } = this;
    // In the laboratory the counters light the lamp instead of becoming something.
    const isLamp = stage.place === 'laboratory-shelf';
    if (isLamp) darken(stage);
    if (stage.place === 'pit-shelf') this.crew(counters);
    for (const counter of counters) {
      if (isLamp) whole.adopt(counter);
      else become(stage, whole, counter, 0.92 * counter.displayWidth);
      counter.laugh();
    }
    if (!counters.length) whole.text(window.x - BOARD.x, window.y - BOARD.y, 0, { size: window.height });
    sound('pop');
    if (isLamp) rejoice(stage, counters, 16);
    enliven(whole.box, 'bobs');
    enliven(whole.box, 'rolls');
  }

  /** Shows the driver of the racing car and the cup that it has won, on both sides of the counters if there is room. */
  private crew(counters: readonly Counter[]) {
    const { whole, window } = this;
    const first = Math.min(window.x, ...counters.map(({ x, displayWidth }) => x - displayWidth / 2));
    const free = first - window.x + window.width / 2;
    if (free < 80) return;
    const size = Math.min(free - 20, window.height - 16);
    const [x, y] = [(window.width - free) / 2, window.y - BOARD.y];
    for (const [key, side] of [
      ['driver', -1],
      ['cup', 1],
    ] as const)
      whole.picture(key, window.x - BOARD.x + side * x, y, size);
  }
}
