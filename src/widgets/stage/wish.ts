// Shows what a ground wishes for beside the task, and lets it come with the right answer.
import { type FamilyName, textureOf } from '../../app/pictures';
import type { LiveSurface } from './liveSurface';
import type { PictureName } from './surface';
import { WISHES } from './wishes';

/** Returns a function that lets the wish come true. Later calls do nothing. */
export function layWish(stage: LiveSurface, family: FamilyName, ground: keyof typeof WISHES): () => void {
  // An older pack may lack a picture.
  const acts = (WISHES[ground] ?? []).filter(({ picture }) => textureOf(family, picture));
  const come = acts.map(({ picture, from, to: { size, ...spot }, after, ms, ease }) => {
    const thing = stage.picture(picture as PictureName, from.x, from.y);
    const { scale } = thing;
    thing.setScale(scale * from.size);
    return async () => {
      await stage.pause(after);
      await stage.tween(thing, { ...spot, scale: scale * size }, ms, ease);
    };
  });
  return () => {
    for (const start of come.splice(0)) void start();
  };
}
