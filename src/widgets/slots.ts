// Slots that take one piece each: numbers on a caterpillar, parcels at doors. The tick wakes when all are filled.
import { play } from './sounds';
import type { Answer, Spot, Stage, Thing } from './stage';
import { Tick } from './tick';

interface SlotRules {
  /** Where a piece stands that lies in a slot. */
  spot?(slot: Thing, piece: Thing): Spot;
  /** Where pieces belong that lie in no slot; the lower part of the screen as a rule. */
  tray?: Thing;
  /** After a wrong answer only the wrong pieces come back, or all. */
  returns?: 'wrong' | 'all';
  /** A piece may push out the one that lies in its slot; as a rule a taken slot stays as it is. */
  replaces?: boolean;
  tick?: Tick;
}

export class Slots {
  readonly tick: Tick;
  private readonly tray: Thing;
  private readonly start: ReadonlyMap<Thing, Spot>;
  private readonly laid = new Map<Thing, Thing>();

  /** Each slot with the piece that it is to hold, if any; other pieces belong in the tray. */
  constructor(
    private readonly stage: Stage,
    private readonly pieces: readonly Thing[],
    private readonly slots: ReadonlyMap<Thing, Thing | undefined>,
    private readonly rules: SlotRules = {},
  ) {
    this.tick = rules.tick ?? new Tick(stage);
    this.tray = rules.tray ?? stage.zone(480, 425, 960, 230);
    this.start = new Map(pieces.map(piece => [piece, { x: piece.x, y: piece.y }]));
  }

  /** The child fills the slots. Asked again, what was wrong comes back first. */
  async filled(): Promise<Answer> {
    const { stage, pieces, slots, tick, tray, laid } = this;
    if (this.isFull) await this.giveBack(this.rules.returns === 'all' ? [...laid.keys()] : this.misplaced());
    for (;;) {
      tick.awake = this.isFull;
      const { thing, to } = await stage.move(
        { tap: [tick, ...pieces], drag: pieces, to: [...slots.keys(), tray] },
        () => this.next(),
      );
      if (thing === tick) {
        const wrong = this.misplaced();
        return { right: !wrong.length, things: wrong.length ? wrong : [...laid.keys()] };
      }
      play('snap');
      this.lay(thing, to ?? (laid.has(thing) ? tray : this.free));
    }
  }

  private get isFull() {
    return this.laid.size === Math.min(this.slots.size, this.pieces.length);
  }

  /** A tap sends a piece to the first free slot. */
  private get free() {
    return [...this.slots.keys()].find(slot => !this.on(slot)) ?? this.tray;
  }

  private lay(piece: Thing, slot: Thing) {
    const before = this.on(slot);
    if (slot === this.tray) this.laid.delete(piece);
    else if (!before || this.rules.replaces) this.laid.set(piece, slot);
    if (before && this.rules.replaces) this.lay(before, this.tray);
    const { x, y } = this.placeOf(piece);
    piece.setPosition(x, y);
  }

  private async giveBack(pieces: readonly Thing[]) {
    for (const piece of pieces) this.laid.delete(piece);
    await Promise.all(pieces.map(piece => this.stage.glide(piece, this.placeOf(piece), 400)));
  }

  private on(slot: Thing) {
    return this.pieces.find(piece => this.laid.get(piece) === slot);
  }

  private placeOf(piece: Thing): Spot {
    const slot = this.laid.get(piece);
    return slot ? (this.rules.spot?.(slot, piece) ?? slot) : this.start.get(piece)!;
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
