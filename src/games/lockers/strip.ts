// A strip shows the worth of one digit: 4 and three zeros are 4000. Strips on one another make a number.
import { PALETTE } from '../../colours';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Wheel } from './wheel';

/** The colours of the places, from the ones up. */
export const COATS = [
  { fill: 0xffd766, pale: 0xfff0c2, rim: PALETTE.sunDark },
  { fill: 0x9fd0f8, pale: 0xd9ecfc, rim: PALETTE.bar },
  { fill: 0xa5e09f, pale: 0xdcf4d9, rim: PALETTE.goDark },
  { fill: 0xffb0b1, pale: 0xffe0e0, rim: 0xc23a3e },
  { fill: 0xcdb0f7, pale: 0xeee3fd, rim: 0x7a4fc4 },
];

export class Strip {
  readonly box: Thing;
  /** The wheels of the strip. The first one is for the digit, the others are for its zeros. */
  readonly wheels: readonly Wheel[] = [];

  /** Draws a strip with `zeros` places after its digit. Without a digit, each place is a wheel. */
  constructor(
    on: Surface,
    readonly zeros: number,
    private readonly cell: number,
    digit?: number,
  ) {
    const part = on.part();
    const { fill, pale, rim } = COATS[zeros];
    const places = Array.from({ length: zeros + 1 }, (_, i) => ({ x: (i - zeros / 2) * cell, y: 0 }));
    for (const [i, { x, y }] of places.entries()) {
      const face = part.rect(x, y, cell - 4, cell - 4, i ? pale : fill, 12).setStrokeStyle(i ? 3 : 5, rim);
      if (digit !== undefined) part.text(face.x, y, i ? 0 : digit, cell * 0.6);
    }
    if (digit === undefined) {
      const value = 10 ** zeros;
      this.wheels = places.map((spot, i) => new Wheel(part, spot, cell - 4, `wheel ${i + 1} of ${value}`, i === 0));
    }
    this.box = part.box.setSize((zeros + 1) * cell, cell).setName(digit ? String(digit * 10 ** zeros) : 'strip');
  }

  /** Returns the place of the strip when its ones are at this spot. */
  endingAt({ x, y }: Spot): Spot {
    return { x: x - (this.zeros / 2) * this.cell, y };
  }

  stand(ones: Spot) {
    const { x, y } = this.endingAt(ones);
    this.box.setPosition(x, y);
  }
}

/**
 * Lays the strips on one another, from the longest on, so that each digit is in its place. A strip with the whole number covers
 * the others.
 */
export async function merge(stage: Stage, strips: readonly Strip[], ones: Spot, whole?: Strip) {
  for (const strip of strips) {
    for (const { box } of whole ? [strip, whole] : [strip]) box.parentContainer.bringToTop(box);
    await stage.glide(strip.box, strip.endingAt(ones), 260);
  }
}
