// How round solids roll off.
import { type Line, type Point, turned } from '../../maths/space';
import type { Friend } from '../../widgets/friends/friend';
import type { Coat } from '../../widgets/solids/body';
import { facesOf, laySolid } from '../../widgets/solids/lay';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { PAPERS, SOLIDS } from './kinds';

const HEIGHT = 2.4;
const UPRIGHT: Line = [
  [0, 0, 0],
  [0, 1, 0],
];

/** Tells where a point of a rolling solid is. Up to a share of 1 the solid lies down, then it rolls. */
const ROLLS = {
  /** Straight on. */
  cylinder(point: Point, down: number, rolled: number): Point {
    const middle: Point = [0, HEIGHT / 2, 0];
    const lying = turned(point, [middle, [1, HEIGHT / 2, 0]], (down * Math.PI) / 2);
    return turned(lying, [middle, [0, HEIGHT / 2, 1]], -rolled * 2 * Math.PI);
  },
  /** Round its own tip, for it is narrow there. */
  cone(point: Point, down: number, rolled: number): Point {
    const tip: Point = [0, HEIGHT, 0];
    // Its side is 2.6 long, its floor 1 from the middle to the rim.
    const spun = turned(point, UPRIGHT, rolled * 2.6 * 2 * Math.PI);
    const lying = turned(spun, [tip, [0, HEIGHT, 1]], down * 1.18);
    const [x, y, z] = turned(lying, UPRIGHT, rolled * 2 * Math.PI);
    return [x, y - (down * HEIGHT) / 2, z];
  },
};

export async function rollOff(
  stage: Stage<'solids'>,
  cat: Friend,
  name: keyof typeof ROLLS,
  at: Spot,
  size: number,
  coat: Coat = PAPERS[name],
) {
  const solid = SOLIDS[name];
  // Stripes show that it rolls.
  const paint = (face: number) => (face % 6 < 3 ? coat : 'sun');
  const body = laySolid(stage, solid, at, { width: size, height: size }, paint).fix();
  body.show(share => {
    const [down, rolled] = [Math.min(share, 1), Math.max(share - 1, 0)];
    return facesOf({ ...solid, corners: solid.corners.map(point => ROLLS[name](point, down, rolled)) }, paint);
  });
  await stage.tween(body, { share: 1 }, 350);
  if (name === 'cone') return stage.tween(body, { share: 2 }, 1300, 'Sine.easeInOut');
  // The cat keeps it rolling on the spot, as on a log in a river.
  stage.box.bringToTop(cat);
  void cat.come({ x: at.x, y: at.y - 0.16 * size });
  return stage.tween(body, { share: 5 }, 2600, 'Quad.easeIn');
}
