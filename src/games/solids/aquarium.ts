// Draws a solid as an aquarium, on which the child counts faces, edges and vertices. The fish swims behind all edges, so that
// it hides none.
import type { Solid } from '../../maths/solid';
import { middleOf } from '../../maths/space';
import { laySolid, stand } from '../../widgets/solids/lay';
import { popUp } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import { openUp } from './lid';

const paint = (face: number) => (face ? 'water' : 'sand');
/** Height in pixels of the fish that comes out. */
const FISH = 110;

export function layAquarium(stage: Stage<'solids'>, solid: Solid, middle: Spot) {
  const body = stand(laySolid(stage, solid, middle, { width: 400, height: 320 }, paint)).setName('solid');
  const floor = solid.faces[0].map(corner => solid.corners[corner]);
  // The coral is in a corner, where the fish does not hide it.
  const corner = middleOf([floor[0], middleOf(floor)]);
  body.sendToBack(body.hold(corner, stage.picture('coral', 0, 0).setOrigin(0.5, 0.9)));
  const fish = enliven(stage.picture('fish', 0, 0), 'swims');
  const centre = middleOf(solid.faces.map(face => middleOf(face.map(corner => solid.corners[corner]))));
  body.sendToBack(body.hold(centre, stage.scene.add.container(0, 0, [fish])));

  /** Lets the fish leap out of the aquarium, which shrinks to this fraction of its size. */
  const leap = async (smaller: number) => {
    const { x, y, size } = body;
    sound('splash');
    stage.repaint(fish, 'fish-glad');
    const to = { x, y: y + 0.45 * FISH, size: smaller * size, high: FISH };
    const diver = stage.add(stage.scene.add.container(x, body.spot(centre).y, [fish]));
    const out = await openUp(stage, { body, solid, paint }, diver, to);
    void popUp(stage, stage.picture('splash', out.x, out.y));
  };
  return { body, leap };
}
