// Laying things into places: a basket, plates, boxes. The child lays, takes back, and ticks.
import { play } from './sounds';
import type { Answer, Spot, Stage, Thing } from './stage';
import type { Tick } from './tick';

export interface Filling {
  pieces: readonly Thing[];
  /** Where the pieces belong that lie in no place. */
  home: Thing;
  /** How many pieces each place is to hold. */
  places: ReadonlyMap<Thing, number>;
  tick: Tick;
  /** Where the pieces of a place stand, so that each can be taken again. */
  spot?(place: Thing, index: number): Spot;
}

const rows = (place: Thing, index: number): Spot => ({
  x: place.x - 66 + (index % 4) * 44,
  y: place.y - 40 + Math.floor(index / 4) * 40,
});

export class Fill {
  private readonly start: ReadonlyMap<Thing, Spot>;
  private readonly laid = new Map<Thing, Thing>();

  constructor(
    private readonly stage: Stage,
    private readonly filling: Filling,
  ) {
    this.start = new Map(filling.pieces.map(piece => [piece, { x: piece.x, y: piece.y }]));
  }

  /** Right when every place holds its number at the tick, which wakes with the first piece. */
  async filled(): Promise<Answer> {
    const { stage, laid } = this;
    const { pieces, home, places, tick } = this.filling;
    const find = (wrong: (held: number, wanted: number) => boolean) =>
      [...places].find(([place, wanted]) => wrong(this.on(place).length, wanted))?.[0];
    const [only] = places.keys();
    for (;;) {
      tick.awake = laid.size > 0;
      // With a single place a tap is enough: out of it or into it.
      const taps = places.size === 1 ? [tick, ...pieces] : [tick];
      const { thing, to } = await stage.move({ tap: taps, drag: pieces, to: [home, ...places.keys()] }, () => {
        const full = find((held, wanted) => held > wanted);
        const open = find((held, wanted) => held < wanted);
        if (full) return { thing: this.on(full)[0], to: home };
        return open ? { thing: pieces.find(piece => !laid.has(piece))!, to: open } : tick;
      });
      if (thing === tick) {
        const wrong = find((held, wanted) => held !== wanted);
        return { right: !wrong, things: wrong ? [wrong] : [] };
      }
      play('snap');
      const goal = to ?? (laid.has(thing) ? home : only);
      if (goal === home) laid.delete(thing);
      else laid.set(thing, goal);
      this.stand();
    }
  }

  /** All pieces go back to where they were at first. */
  async giveBack() {
    this.laid.clear();
    await Promise.all([...this.start].map(([piece, spot]) => this.stage.glide(piece, spot, 400)));
  }

  private on(place: Thing) {
    return this.filling.pieces.filter(piece => this.laid.get(piece) === place);
  }

  private stand() {
    const { pieces, spot = rows } = this.filling;
    for (const piece of pieces) {
      const place = this.laid.get(piece);
      const { x, y } = place ? spot(place, this.on(place).indexOf(piece)) : this.start.get(piece)!;
      piece.setPosition(x, y);
    }
  }
}
