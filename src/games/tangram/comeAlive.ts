// The pieces are one thing now: it opens its eyes and hops, rises or swims away.
import { PALETTE } from '../../widgets/colours';
import type { Spot, Stage, Thing } from '../../widgets/stage';

export async function comeAlive(
  stage: Stage,
  pieces: readonly Thing[],
  eyes: readonly Spot[],
  joy: 'hop' | 'rise' | 'swim',
) {
  const open = eyes.map(({ x, y }): Thing => {
    const eye = stage.part(x, y);
    eye.disc(0, 0, 13, PALETTE.paper).setStrokeStyle(2, PALETTE.ink);
    eye.disc(-2, 1, 7, PALETTE.black);
    return eye.box;
  });
  const all = [...pieces, ...open];
  const go = (x: number, y: number, ms: number, ease?: string) =>
    Promise.all(all.map(thing => stage.tween(thing, { x: thing.x + x, y: thing.y + y }, ms, ease)));
  await stage.pause(350);
  if (joy === 'rise') {
    await go(0, -30, 400, 'Sine.easeOut');
    await go(0, 30, 400);
  }
  if (joy === 'swim') {
    await go(-30, 10, 350);
    await go(60, -14, 500);
    await go(-30, 4, 350);
  }
  if (joy === 'hop') {
    for (const high of [44, 22]) {
      await go(0, -high, 190, 'Sine.easeOut');
      await go(0, high, 230, 'Bounce.easeOut');
    }
  }
}
