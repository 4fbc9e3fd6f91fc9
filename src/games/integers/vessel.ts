// The large thing that all counters of a sum get into with the right answer: a submarine, an eel that is full of charges. It
// waits beside the task, and comes nearer with each counter.
import { type Counter, gather } from '../../widgets/counters/counter';
import { linesIn, spotIn } from '../../widgets/counters/places';
import { rejoice } from '../../widgets/joy';
import { enliven } from '../../widgets/life';
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';
import { BOARD, darken } from './board';
import { type Aboard, WINDOWS } from './who';

const WAITS = { x: 158, y: 98, scale: 0.28 };

export class Vessel {
  private readonly waiting: Phaser.GameObjects.Image;
  private readonly size: number;

  constructor(private readonly stage: Stage<'integers'>) {
    this.waiting = stage.picture(`waits-${stage.place as Aboard}`, WAITS.x, WAITS.y);
    this.size = this.waiting.scale;
    this.waiting.setScale(0.8 * this.size);
  }

  /** So much is laid, from 0 to 1. */
  near(share: number) {
    const { stage, waiting, size } = this;
    stage.scene.tweens.killTweensOf(waiting);
    void stage.tween(waiting, { scale: (0.8 + 0.2 * Math.min(1, share)) * size }, 300, 'Back.easeOut');
  }

  /** Here it is; all get in and look out, and zero is an empty window. */
  async board(counters: readonly Counter[]) {
    const { stage, waiting } = this;
    const place = stage.place as Aboard;
    const { x, y, ...room } = WINDOWS[place];
    const vessel = stage.part(waiting.x, waiting.y);
    vessel.picture(`boards-${place}`, 0, 0);
    waiting.destroy();
    // It shines.
    if (place === 'laboratory-shelf') darken(stage);
    for (const counter of counters) stage.box.bringToTop(counter);
    play('spin');
    const comes = stage.tween(
      vessel.box.setScale(WAITS.scale),
      { x: BOARD.x, y: BOARD.y, scale: 1 },
      420,
      'Back.easeOut',
    );
    if (counters.length) {
      const lines = counters.length > 6 ? 2 : 1;
      const places = linesIn(room, Math.ceil(counters.length / lines), lines);
      const spot = (index: number) => {
        const at = spotIn(places, index);
        return { x: BOARD.x + x + at.x, y: BOARD.y + y + at.y };
      };
      await Promise.all([comes, gather(stage, counters, places.pitch, spot, 420)]);
    } else {
      vessel.text(x, y, 0, { size: room.height });
      await comes;
    }
    play('pop');
    const riders: readonly Thing[] = counters.map(counter => vessel.adopt(counter));
    for (const counter of counters) counter.laugh();
    rejoice(stage, riders, 14);
    enliven(vessel.box, 'bobs');
  }
}
