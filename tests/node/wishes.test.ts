// Things that appear on a ground with the right answer are drawn by the family that plays there, and lie on the screen.
import { expect, test } from 'vitest';
import { families } from '../../content/families';
import type { Drawing } from '../../drawing/kit';
import { WISHES } from '../../src/widgets/stage/wishes';

const packs: readonly Record<string, Drawing>[] = Object.values(families).map(({ pictures }) => pictures);

test.each(Object.entries(WISHES))(
  'the pictures that the wish of "%s" needs are drawn, and never cut off',
  (ground, acts) => {
    const own = packs.filter(pictures => ground in pictures);
    expect(own).toHaveLength(1);
    for (const { picture, from, to } of acts) {
      const drawing = own[0][picture] ?? families.shared.pictures[picture as keyof typeof families.shared.pictures];
      expect(drawing, picture).toBeDefined();
      for (const { x, y, size } of [from, to]) {
        const [wide, high] = [drawing.width, drawing.height].map(side => (side * size) / 2);
        // The bar hides what is above it.
        const isInside = x - wide >= 0 && x + wide <= 960 && y - high >= 30 && y + high <= 540;
        expect(isInside, `${picture} at ${x}, ${y}`).toBe(true);
      }
    }
  },
);
