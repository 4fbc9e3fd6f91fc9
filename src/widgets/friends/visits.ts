// Friends who come when something is finished: out of a thing, or one after another to a place.
import { sound } from '../stage/sounds';
import type { Spot, Stage } from '../stage/stage';
import type { Surface } from '../stage/surface';
import { Eyes } from './eyes';
import { Friend } from './friend';
import { ARMS, eyesOf, FIGURE, FRIENDS, type FriendName } from './kinds';

/** So much of a friend is seen when it looks out of something, from the feet of the drawing on. */
const HIDDEN = 0.26;

/**
 * Lets a friend look over an edge at (x, y), with its paws on it. The friend is glad. With a `stage` it waits instead, and looks
 * at what the child does.
 */
export function peek(on: Surface, name: FriendName, { x, y }: Spot, size: number, stage?: Stage) {
  const unit = size / FIGURE.height;
  const { box } = on.part(x, y);
  const coat = on.picture(`friend-${name}${stage ? '' : '-glad'}`, 0, HIDDEN * size).setOrigin(0.5, 1);
  coat.setScale((coat.scale * unit) / FIGURE.drawn);
  coat.setCrop(0, 0, coat.frame.width, coat.frame.height - (HIDDEN * size) / coat.scale);
  const paws = [-27, 27].map(x =>
    on.scene.add.rectangle(x * unit, 0, 22 * unit, 17 * unit, ARMS[name]).setRounded(8.5 * unit),
  );
  const eyes = stage && new Eyes(stage, HIDDEN * size + (eyesOf(name) - FIGURE.feet) * unit, unit);
  return box.add([coat, ...(eyes ? [eyes] : []), ...paws]);
}

/** Friends come for joy, one after another, each with its feet to a spot: up from below, or down onto what lies there. */
export async function arrive(
  stage: Stage,
  spots: readonly Spot[],
  size: number,
  { names = FRIENDS, falls = false }: { names?: readonly FriendName[]; falls?: boolean } = {},
) {
  for (const [i, spot] of spots.entries()) {
    const friend = new Friend(stage, names[i % names.length], spot, size);
    const { y } = friend;
    friend.isGlad = true;
    sound('pop');
    void stage.tween(friend.setY(falls ? y - 160 : 540 + size), { y }, 350, falls ? 'Bounce.easeOut' : 'Back.easeOut');
    await stage.pause(85);
  }
}
