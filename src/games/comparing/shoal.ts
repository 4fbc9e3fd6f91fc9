// A box beside the crocodile, with fish, with their number, or with both. Fish find partners on the other side; the fish without
// a partner are what one side has more.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { hop, inRows } from '../../widgets/amounts/crowd';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';

/** The colours of a tank. */
const TANK = {
  plain: { fill: 0xd3effc, rim: PALETTE.waterDark, ink: PALETTE.ink },
  focus: { fill: 0xd3effc, rim: PALETTE.sunDark, ink: PALETTE.ink },
  right: { fill: PALETTE.goPale, rim: PALETTE.go, ink: PALETTE.ink },
  locked: { fill: PALETTE.locked, rim: PALETTE.lockedDark, ink: PALETTE.ink },
};
/** The room for fish, above the sand. */
const ROOM = { x: 0, y: -16, width: 270, height: 290 };
/** The height of the number above the fish, and the place and scale of the fish below it. */
const TOP = -132;
const BELOW = { y: 28, scale: 0.77 };

export type Fish = Phaser.GameObjects.Image;

export class Shoal {
  readonly box: Card;
  readonly fish: Fish[] = [];
  private readonly water: Surface<'comparing'>;
  private number?: Thing;

  constructor(
    private readonly stage: Stage<'comparing'>,
    x: number,
    private readonly count: number,
    /** Both boxes have the same places, so that partners face each other. */
    private readonly places: number,
  ) {
    this.box = stage.card(x, 240, '', { width: 290, height: 344, moods: TANK });
    this.box.add(stage.picture('tank-floor', 0, 0));
    this.water = stage.part();
    this.box.add(this.water.box);
  }

  showFish() {
    const { size, spots } = inRows(this.places, this.places > 12 ? 4 : 3, ROOM, 96);
    this.fish.push(...spots.slice(0, this.count).map(({ x, y }) => this.water.picture('fish', x, y, size * 0.94)));
  }

  showNumber() {
    this.number = this.stage.text(0, 0, this.count, { size: 150, color: PALETTE.ink });
    this.box.add(this.number);
  }

  /** Turns a fish pale that has found its partner. */
  pale(place: number) {
    this.stage.repaint(this.fish[place], 'fish-pale');
  }

  /** Gives all fish their colour back. */
  colour() {
    for (const fish of this.fish) this.stage.repaint(fish, 'fish');
  }

  /** Adds what is missing: the fish or their number. */
  async showBoth() {
    const { stage, fish, water } = this;
    if (this.number && fish.length) return;
    if (!this.number) this.showNumber();
    void stage.tween(water.box, BELOW, 300);
    await stage.tween(this.number!, { y: TOP, scale: 0.46 }, 300);
    if (fish.length) return;
    this.showFish();
    sound('splash');
    await hop(stage, fish);
  }
}

/** The milliseconds for all pairs together. Many pairs are faster. */
const PAIRING = 800;

/** Lets fish with a partner turn pale. Returns the fish that one side has more. */
export async function pairOff(stage: Stage, [left, right]: readonly Shoal[]) {
  const partners = Math.min(left.fish.length, right.fish.length);
  for (let i = 0; i < partners; i++) {
    for (const shoal of [left, right]) shoal.pale(i);
    sound('key');
    await stage.pause(Math.min(120, PAIRING / partners));
  }
  return [...left.fish.slice(partners), ...right.fish.slice(partners)];
}

export function partAgain(shoals: readonly Shoal[]) {
  for (const shoal of shoals) shoal.colour();
}
