// Laying things into places: a basket, plates, boxes. The child lays, takes back, and ticks.
import { play } from './sounds';
import type { Spot, Stage, Thing } from './stage';

export interface Filling {
  pieces: readonly Thing[];
  /** Where the pieces belong that lie in no place. */
  home: Thing;
  /** How many pieces each place is to hold. */
  places: ReadonlyMap<Thing, number>;
  tick: Thing;
  /** Where the pieces of a place stand, so that each can be taken again. */
  spot?(place: Thing, index: number): Spot;
}

const rows = (place: Thing, index: number): Spot => ({
  x: place.x - 66 + (index % 4) * 44,
  y: place.y - 40 + Math.floor(index / 4) * 40,
});

/** True when every place holds its number at the tick. */
export async function fill(stage: Stage, { pieces, home, places, tick, spot = rows }: Filling): Promise<boolean> {
  const start = new Map(pieces.map(piece => [piece, { x: piece.x, y: piece.y }]));
  const laid = new Map<Thing, Thing>();
  const on = (place: Thing) => pieces.filter(piece => laid.get(piece) === place);
  const find = (wrong: (held: number, wanted: number) => boolean) =>
    [...places].find(([place, wanted]) => wrong(on(place).length, wanted))?.[0];
  const [only] = places.keys();

  for (;;) {
    for (const place of places.keys()) {
      for (const [i, piece] of on(place).entries()) {
        const { x, y } = spot(place, i);
        piece.setPosition(x, y);
      }
    }
    const taps = places.size === 1 ? [tick, ...pieces] : [tick];
    const { thing, to } = await stage.move({ tap: taps, drag: pieces, to: [home, ...places.keys()] }, () => {
      const full = find((held, wanted) => held > wanted);
      const open = find((held, wanted) => held < wanted);
      if (full) return { thing: on(full)[0], to: home };
      return open ? { thing: pieces.find(piece => !laid.has(piece))!, to: open } : tick;
    });
    if (thing === tick) return !find((held, wanted) => held !== wanted);
    play('snap');
    // With a single place a tap is enough: out of it or into it.
    const goal = to ?? (laid.has(thing) ? home : only);
    if (goal !== home) laid.set(thing, goal);
    else {
      laid.delete(thing);
      const { x, y } = start.get(thing)!;
      thing.setPosition(x, y);
    }
  }
}
