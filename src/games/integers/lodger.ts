// The long animal that sleeps on a board with many places, below their first line, until the first counter lies there.
import { enliven } from '../../widgets/stage/life';
import type { Stage } from '../../widgets/stage/stage';
import type { Carried } from './who';

const LODGERS: Partial<Record<Carried, 'cat' | 'fox' | 'otter' | 'black-dog'>> = {
  'bakery-shelf': 'cat',
  'pepper-shelf': 'fox',
  'ice-parlour': 'otter',
  'popcorn-shelf': 'black-dog',
};
const WIDTH = 800;

/** Lets the animal of this ground sleep on the places. Returns what wakes it: then it leaves, and the places appear. */
export function lodge(stage: Stage<'integers'>, places: readonly Phaser.GameObjects.Image[]) {
  const name = LODGERS[stage.place as Carried] ?? 'cat';
  const [first, last] = [places[0], places[places.length - 1]];
  for (const place of places) place.setAlpha(0);
  const animal = stage.picture(`${name}-asleep`, (first.x + last.x) / 2, (first.y + last.y) / 2, WIDTH);
  enliven(animal, 'breathes');
  stage.prepare(`${name}-awake`);
  let sleeps = true;
  return async () => {
    if (!sleeps) return;
    sleeps = false;
    stage.repaint(animal, `${name}-awake`);
    for (const place of places) void stage.tween(place, { alpha: 1 }, 500);
    await stage.tween(animal, { y: animal.y - 24 }, 160, 'Quad.easeOut');
    await stage.tween(animal, { y: animal.y + 60, alpha: 0 }, 260, 'Quad.easeIn');
    animal.destroy();
  };
}
