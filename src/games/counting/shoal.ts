// Fish that swim to and fro, each in a row of its own, so that none ever hides another.
import { enliven } from '../../widgets/stage/life';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';

interface Water {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

const LARGEST = 220;
const GATHERED = 120;

export class Shoal {
  readonly group: Thing;
  private readonly fish: readonly Thing[];
  private isGathered = false;

  /** Draws one fish for each speed, in pixels a second. `turned` returns its speed after a turn. */
  constructor(
    private readonly stage: Stage<'counting'>,
    picture: PictureName<'counting'>,
    speeds: readonly number[],
    private readonly water: Water,
    private readonly turned: (speed: number) => number,
  ) {
    const part = stage.part();
    this.group = part.box;
    const row = (water.bottom - water.top) / speeds.length;
    const size = Math.min(LARGEST, row * 1.6);
    this.fish = speeds.map((speed, i) => {
      // Neighbours start far from each other: 5 and the number of places have no common divisor.
      const x = water.left + size / 2 + ((water.right - water.left - size) * (1 + ((i * 5) % 9))) / 10;
      const one = part.part(x, water.top + row * (i + 0.5));
      one.picture(picture, 0, 0, size);
      enliven(one.disc(-0.41 * size, 0.075 * size, 0.05 * size, 0x7a2e0e), 'gapes', 130 * i);
      void this.swim(one.box.setSize(size, 0.65 * size), speed);
      return one.box;
    });
  }

  /** Gathers the fish in a ring. They look at its middle. */
  gather({ x, y }: Spot, radius: number) {
    this.isGathered = true;
    for (const [i, fish] of this.fish.entries()) {
      const angle = (2 * Math.PI * i) / this.fish.length + Math.PI;
      const place = { x: x + 1.35 * radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
      const scale = Math.min(1, GATHERED / fish.width);
      fish.setScale(place.x > x ? fish.scaleY : -fish.scaleY, fish.scaleY);
      void this.stage.tween(fish, { ...place, scaleX: place.x > x ? scale : -scale, scaleY: scale }, 600);
    }
  }

  /** Lets a fish swim to and fro. Its picture looks to the left. */
  private async swim(fish: Thing, start: number) {
    const { left, right } = this.water;
    const ends = [right - fish.width / 2, left + fish.width / 2];
    for (let speed = start, way = 0; !this.isGathered; speed = this.turned(speed), way = 1 - way) {
      fish.setScale(way ? 1 : -1, 1);
      await this.stage.tween(fish, { x: ends[way] }, (Math.abs(ends[way] - fish.x) / speed) * 1000, 'Linear');
    }
  }
}
