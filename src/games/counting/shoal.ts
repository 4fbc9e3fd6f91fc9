// Fish that swim to and fro, each in a row of its own: however fast they are, none ever hides another.
import type { PictureName, Stage, Thing } from '../../levels/stage';

export interface Water {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** One fish for each speed, in pixels a second; a turn takes a fifth of it. */
export function shoal(stage: Stage, picture: PictureName, speeds: readonly number[], water: Water): Thing {
  const part = stage.part();
  const row = (water.bottom - water.top) / speeds.length;
  const size = Math.min(96, row * 1.35);
  speeds.forEach((speed, i) => {
    // Neighbours start far from each other: 5 and the number of places have no common divisor.
    const x = water.left + ((water.right - water.left) * (1 + ((i * 5) % 9))) / 10;
    const fish = part.picture(picture, x, water.top + row * (i + 0.5), size);
    void swim(stage, fish, speed, water);
  });
  return part.box;
}

async function swim(stage: Stage, fish: ReturnType<Stage['picture']>, speed: number, { left, right }: Water) {
  const margin = fish.displayWidth / 2;
  for (let goal = right - margin; ; goal = left + right - goal) {
    fish.setFlipX(goal > fish.x);
    await stage.tween(fish, { x: goal }, (Math.abs(goal - fish.x) / speed) * 1000, 'Linear');
    speed *= 0.8;
  }
}
