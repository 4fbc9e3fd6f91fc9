// Opens a solid: its upper part comes off as a lid, and the thing inside looks out.
import { isRound, type Solid } from '../../maths/solid';
import { type Point, plus } from '../../maths/space';
import { Body, type Face } from '../../widgets/solids/body';
import { facesOf } from '../../widgets/solids/lay';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

interface Opened {
  body: Body;
  solid: Solid;
  paint: Parameters<typeof facesOf>[1];
}

/** Opens a solid and moves it `to` a place. `high` pixels of the thing inside come out. Returns where the thing is then. */
export async function openUp(
  stage: Stage,
  { body, solid, paint }: Opened,
  thing: Thing,
  { high, ...to }: Spot & { size: number; high: number },
) {
  const top = Math.max(...solid.corners.map(([, y]) => y));
  const isPointed = solid.corners.filter(([, y]) => y === top).length === 1;
  const cut = top * (isPointed ? 0.6 : 0.86);
  const faces = facesOf(solid, paint);
  stage.box.bringToTop(body);
  const { turn, tilt } = body;
  const lid = stage.add(new Body(stage.scene, body.x, body.y, body.size, () => faces, { turn, tilt }));
  for (const [half, above] of [
    [body, false],
    [lid, true],
  ] as const) {
    const seen = part(faces, cut, above, isRound(solid));
    half.fix().show(() => seen);
  }
  // A pointed lid becomes the hat of the thing. A flat lid is behind it.
  stage.box.bringToTop(thing);
  if (isPointed) stage.box.bringToTop(lid);
  const opening = body.spot([0, cut, 0]);
  const larger = to.size / body.size;
  const out = { x: to.x + larger * (opening.x - body.x), y: to.y + larger * (opening.y - body.y) - 0.45 * high };
  await Promise.all([
    stage.tween(body, to, 500, 'Back.easeOut'),
    stage.tween(thing, out, 500, 'Back.easeOut'),
    stage.tween(lid, { ...to, y: to.y - high }, 500, 'Back.easeOut'),
  ]);
  return out;
}

/** Returns the part of the faces that is above a height, or below it. */
const part = (faces: readonly Face[], height: number, above: boolean, isCurved: boolean) =>
  faces.flatMap((face): Face[] => {
    const corners = face.corners.flatMap((corner, i): Point[] => {
      const next = face.corners[(i + 1) % face.corners.length];
      const [isHere, isNext] = [corner, next].map(([, y]) => y > height === above);
      const way = plus(next, corner, -1);
      const cut = isHere === isNext ? [] : [plus(corner, way, (height - corner[1]) / way[1])];
      return isHere ? [corner, ...cut] : cut;
    });
    // On a round wall only the rims are drawn as edges.
    const isUpright = (i: number) => Math.abs(corners[i][1] - corners[(i + 1) % corners.length][1]) > 0.01;
    return corners.length ? [{ ...face, corners, smooth: isCurved ? isUpright : undefined }] : [];
  });
