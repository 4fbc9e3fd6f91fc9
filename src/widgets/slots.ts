// Slots that take one piece each: numbers on a caterpillar, parcels at doors. The tick wakes when all are filled.
import { play } from './sounds';
import type { Spot, Stage, Thing } from './stage';

/** The tick while there is nothing to judge yet; it is made visible when there is. */
export function paleTick(stage: Stage) {
  const tick = stage.tick();
  stage.picture('tick-off', tick.x, tick.y, 92);
  stage.box.bringToTop(tick);
  return tick.setVisible(false);
}

export class Slots {
  private readonly tick: Thing;
  private readonly tray: Thing;
  private readonly start: ReadonlyMap<Thing, Spot>;
  private readonly laid = new Map<Thing, Thing>();

  /** Each slot with the piece that it is to hold, if any; other pieces belong in the tray, the lower part of the screen. */
  constructor(
    private readonly stage: Stage,
    private readonly pieces: readonly Thing[],
    private readonly slots: ReadonlyMap<Thing, Thing | undefined>,
    /** Where a piece stands that lies in a slot. */
    private readonly spot: (slot: Thing) => Spot = slot => slot,
  ) {
    this.tick = paleTick(stage);
    this.tray = stage.zone(480, 425, 960, 230);
    this.start = new Map(pieces.map(piece => [piece, { x: piece.x, y: piece.y }]));
  }

  /** True when every slot holds its piece at the tick. */
  async filled(): Promise<boolean> {
    const { stage, pieces, slots, tick, tray, laid } = this;
    for (;;) {
      const full = laid.size === Math.min(slots.size, pieces.length);
      tick.setVisible(full);
      const { thing, to } = await stage.move(
        { tap: full ? [tick] : [], drag: pieces, to: [...slots.keys(), tray] },
        () => this.next(),
      );
      if (!to) return !this.misplaced().length;
      play('snap');
      // A slot that is taken stays as it is.
      if (to === tray) laid.delete(thing);
      else if (!this.on(to)) laid.set(thing, to);
      const { x, y } = this.placeOf(thing);
      thing.setPosition(x, y);
    }
  }

  /** What lies in a wrong slot goes back to the tray, or all that was laid. */
  async giveBack(which: 'wrong' | 'all') {
    const back = which === 'all' ? [...this.laid.keys()] : this.misplaced();
    for (const piece of back) this.laid.delete(piece);
    await Promise.all(back.map(piece => this.stage.glide(piece, this.placeOf(piece), 400)));
  }

  private on(slot: Thing) {
    return this.pieces.find(piece => this.laid.get(piece) === slot);
  }

  private placeOf(piece: Thing): Spot {
    const slot = this.laid.get(piece);
    return slot ? this.spot(slot) : this.start.get(piece)!;
  }

  private misplaced() {
    return [...this.laid].filter(([piece, slot]) => this.slots.get(slot) !== piece).map(([piece]) => piece);
  }

  private next() {
    const [wrong] = this.misplaced();
    if (wrong) return { thing: wrong, to: this.tray };
    const open = [...this.slots].find(([slot, piece]) => piece && !this.on(slot));
    return open ? { thing: open[1]!, to: open[0] } : this.tick;
  }
}
