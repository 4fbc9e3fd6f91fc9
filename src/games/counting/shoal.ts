// Fish that swim to and fro, each in a row of its own: however fast they are, none ever hides another.
import type { PictureName, Stage } from '../../widgets/stage';

export interface Water {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** One fish for each speed, in pixels a second; `turned` is its speed after a turn. */
export function shoal(
  stage: Stage<'counting'>,
  picture: PictureName<'counting'>,
  speeds: readonly number[],
  water: Water,
  turned: (speed: number) => number,
) {
  const part = stage.part();
  const row = (water.bottom - water.top) / speeds.length;
  const size = Math.min(96, row * 1.35);
  const swim = async (fish: ReturnType<Stage<'counting'>['picture']>, start: number) => {
    const ends = [water.right - size / 2, water.left + size / 2];
    for (let speed = start, way = 0; ; speed = turned(speed), way = 1 - way) {
      fish.setFlipX(way === 0);
      await stage.tween(fish, { x: ends[way] }, (Math.abs(ends[way] - fish.x) / speed) * 1000, 'Linear');
    }
  };
  const fish = speeds.map((speed, i) => {
    // Neighbours start far from each other: 5 and the number of places have no common divisor.
    const x = water.left + ((water.right - water.left) * (1 + ((i * 5) % 9))) / 10;
    const one = part.picture(picture, x, water.top + row * (i + 0.5), size);
    void swim(one, speed);
    return one;
  });
  return { group: part.box, fish };
}
