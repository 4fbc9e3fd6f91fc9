// Lets a cylinder or a cone lie down and roll.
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

/**
 * Functions that return the place of a point while its solid rolls. `down` goes from 0 to 1 while the solid lies down; `rolled`
 * counts its turns after that.
 */
const ROLLS = {
  /** A cylinder rolls straight. */
  cylinder(point: Point, down: number, rolled: number): Point {
    const middle: Point = [0, HEIGHT / 2, 0];
    const lying = turned(point, [middle, [1, HEIGHT / 2, 0]], (down * Math.PI) / 2);
    return turned(lying, [middle, [0, HEIGHT / 2, 1]], -rolled * 2 * Math.PI);
  },
  /** A cone rolls round its own tip, where it is narrow. */
  cone(point: Point, down: number, rolled: number): Point {
    const tip: Point = [0, HEIGHT, 0];
    // The slanting side is 2.6 units long, and the radius of the floor is 1. The cone lies on that side after 1.18 radians.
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
  // Stripes make the rolling visible. A can has its white label.
  const paint = (face: number) => (face % 6 < 3 ? coat : coat === 'can' ? 'label' : 'sun');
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
