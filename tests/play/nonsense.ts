// Plays like a child who does not understand the question.
import type * as Phaser from 'phaser';
import type { Move, Thing } from '../../src/widgets/stage/stage';
import type { Child } from './child';
import { nameOf } from './names';

/** Returns a random touch. Things are also dragged to the very edges, and to where nothing is. */
export function nonsense(child: Child, random: Phaser.Math.RandomDataGenerator): Move | undefined {
  const things = child.touchable();
  if (!things.length) return;
  const thing = random.pick(things);
  if (!thing.input!.draggable || random.frac() < 0.3) return { thing };
  const anywhere = { x: random.between(0, 960), y: random.between(60, 540) };
  const edge = random.pick([{ x: 1 }, { x: 959 }, { y: 1 }, { y: 539 }]);
  const others = (child.level!.stage!.box.list as Thing[]).filter(other => 'getBounds' in other && other.visible);
  return { thing, to: random.weightedPick([random.pick(others), anywhere, { ...anywhere, ...edge }]) };
}

/** What children type on a number pad to see what happens. */
const TYPED = ['0', '00', '.', '−', '+'];

/** Types such a number into the boxes of a number pad, if there is one, and taps the tick. */
export async function typeNonsense(child: Child, random: Phaser.Math.RandomDataGenerator) {
  const find = (name: string) => child.touchable().find(thing => nameOf(thing) === name);
  const words = random.pick(TYPED);
  for (const name of ['erase', ...words, 'box', ...words, 'tick']) {
    const thing = find(name);
    if (thing && find('erase')) await child.tap(thing);
  }
}
