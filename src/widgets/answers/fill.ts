// Places that take several pieces each: a basket, plates, boxes. The child lays pieces, takes them back, and taps the tick.
import { isTried } from '../look/card';
import { sound } from '../stage/sounds';
import type { Answer, Spot, Stage, Thing } from '../stage/stage';
import { homesOf, spotOf } from '../stage/thing';
import type { Tick } from '../stage/tick';

interface Filling {
  pieces: readonly Thing[];
  /** The home of the pieces that lie in no place. */
  home: Thing;
  /** The right number of pieces for each place. */
  places: ReadonlyMap<Thing, number>;
  tick: Tick;
  /** With 'all', all pieces go home after a wrong answer. By default they stay and the child corrects them. */
  returns?: 'all';
  /** The spot of a piece within its place. By default they are in rows of four, so that each can be touched. */
  spot?(place: Thing, index: number): Spot;
}

const inRows = ({ x, y }: Spot, index: number): Spot => ({
  x: x - 66 + (index % 4) * 44,
  y: y - 40 + Math.floor(index / 4) * 40,
});

export class Fill {
  private readonly start: ReadonlyMap<Thing, Spot>;
  private readonly laid = new Map<Thing, Thing>();

  constructor(
    private readonly stage: Stage,
    private readonly filling: Filling,
  ) {
    this.start = homesOf(filling.pieces);
  }

  /**
   * Waits until the child taps the tick, which wakes with the first piece. The answer is right if every place holds its number.
   */
  async filled(): Promise<Answer> {
    const { stage, laid } = this;
    const { pieces, home, places, tick } = this.filling;
    const find = (wrong: (held: number, wanted: number) => boolean) =>
      [...places].find(([place, wanted]) => wrong(this.on(place).length, wanted))?.[0];
    const only = places.size === 1 ? [...places.keys()][0] : undefined;
    await stage.untilTick(tick, {
      choice: () => ({
        // A tap takes a piece back. If there is only one place, a tap also lays a piece there.
        tap: pieces.filter(piece => only || laid.has(piece)),
        drag: pieces,
        to: [...places.keys(), home],
        isReady: laid.size > 0,
      }),
      use: ({ thing, to }) => {
        sound('snap');
        const goal = to ?? (laid.has(thing) ? home : only);
        if (!goal || goal === home) laid.delete(thing);
        else laid.set(thing, goal);
        this.stand();
      },
      next: () => {
        const full = find((held, wanted) => held > wanted);
        const open = find((held, wanted) => held < wanted);
        if (full) return this.on(full)[0];
        return open && { thing: pieces.find(piece => !laid.has(piece))!, to: open };
      },
    });
    const wrong = find((held, wanted) => held !== wanted);
    return { right: !wrong, things: wrong ? [wrong] : [], giveBack: () => this.giveBack() };
  }

  private async giveBack() {
    // A place with a wrong number can be used again.
    for (const place of this.filling.places.keys()) if (isTried(place)) place.mood = 'plain';
    if (!this.filling.returns) return;
    this.laid.clear();
    await Promise.all([...this.start].map(([piece, spot]) => this.stage.glide(piece, spot, 400)));
  }

  /** The pieces that lie in a place. */
  on(place: Thing) {
    return this.filling.pieces.filter(piece => this.laid.get(piece) === place);
  }

  private stand() {
    const { spot } = this.filling;
    for (const [piece, home] of this.start) {
      const place = this.laid.get(piece);
      const index = place ? this.on(place).indexOf(piece) : 0;
      const { x, y } = place ? (spot?.(place, index) ?? inRows(spotOf(place, piece), index)) : home;
      piece.setPosition(x, y);
    }
  }
}
