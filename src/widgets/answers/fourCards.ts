// Four cards beside a picture, to be chosen from.
import type { CardLook } from '../look/card';
import type { Surface } from '../stage/surface';

/** Lays four cards in two rows. `left` is their left edge. */
export const fourCards = (on: Surface, left: number, look: CardLook & { width: number; height: number }) =>
  [0, 1, 2, 3].map(i => {
    const [column, row] = [i % 2, Math.floor(i / 2)];
    const x = left + look.width / 2 + column * (look.width + 12);
    return on.card(x, 60 + look.height / 2 + row * (look.height + 12), '', { holdsPicture: true, ...look });
  });
