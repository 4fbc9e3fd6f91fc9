// The long animal that sleeps on a board with many places, below their first line. It looks up at the first counter, and leaves
// when its places are needed.
import { enliven } from '../../widgets/stage/life';
import type { Stage } from '../../widgets/stage/stage';
import type { Carried } from './who';

const LODGERS: Partial<Record<Carried, 'cat' | 'fox' | 'otter' | 'black-dog'>> = {
  'bakery-shelf': 'cat',
  'pepper-shelf': 'fox',
  'ice-parlour': 'otter',
  'popcorn-shelf': 'black-dog',
};
/** Its length, and how far it lies to the right of the middle, beside the written number. */
const LONG = { width: 700, aside: 40 };

/** Lets the animal of this ground sleep on the places, which appear when it leaves. */
export function lodge(stage: Stage<'integers'>, places: readonly Phaser.GameObjects.Image[]) {
  const name = LODGERS[stage.place as Carried] ?? 'cat';
  const [first, last] = [places[0], places[places.length - 1]];
  for (const place of places) place.setAlpha(0);
  const middle = { x: (first.x + last.x) / 2 + LONG.aside, y: (first.y + last.y) / 2 };
  const animal = enliven(stage.picture(`${name}-asleep`, middle.x, middle.y, LONG.width), 'breathes');
  stage.prepare(`${name}-awake`);
  let isHere = true;
  return {
    wake() {
      if (isHere) stage.repaint(animal, `${name}-awake`);
    },
    async leave() {
      if (!isHere) return;
      isHere = false;
      for (const place of places) if (place.active) void stage.tween(place, { alpha: 1 }, 400);
      await stage.tween(animal, { y: middle.y - 24 }, 140, 'Quad.easeOut');
      await stage.tween(animal, { y: middle.y + 60, alpha: 0 }, 240, 'Quad.easeIn');
      animal.destroy();
    },
  };
}
