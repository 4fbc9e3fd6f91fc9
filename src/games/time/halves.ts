// AM or PM beside a clock with hands, which does not tell morning from evening.
import { PALETTE } from '../../colours';
import type { Spot } from '../../maths/plane';
import { type Card, untried } from '../../widgets/look/card';
import type { Surface } from '../../widgets/stage/surface';
import { isAfterNoon, type Time } from './time';

export const halfOf = (time: Time) => (isAfterNoon(time) ? 'PM' : 'AM');

export class Halves {
  private readonly cards: readonly Card[];
  private chosen?: Card;

  constructor(
    on: Surface,
    { x, y }: Spot,
    private readonly time: Time,
  ) {
    this.cards = ['AM', 'PM'].map((half, i) =>
      on.card(x, y + 84 * (i - 0.5), half, { width: 112, height: 76, size: 40 }),
    );
  }

  /** The cards that have not been tried yet. */
  get open() {
    return untried(this.cards);
  }

  get isChosen() {
    return this.open.some(card => card === this.chosen);
  }

  private get right() {
    return this.cards.find(({ words }) => words === halfOf(this.time))!;
  }

  get wrong() {
    return this.chosen && this.chosen !== this.right ? [this.chosen] : [];
  }

  choose(chosen: Card) {
    this.chosen = chosen;
    for (const card of this.open) card.mood = 'plain';
    chosen.mood = 'focus';
  }

  next() {
    return this.chosen === this.right ? undefined : this.right;
  }

  /** Marks the right card. */
  settle() {
    this.right.mood = 'right';
  }
}

/** Writes AM or PM below a clock that is read. */
export function badge(on: Surface, { x, y }: Spot, time: Time, size = 30) {
  const label = on.part(x, y);
  label.rect(0, 0, size * 2.7, size * 1.5, PALETTE.sun, size * 0.75).setStrokeStyle(3, PALETTE.sunDark);
  const words = label.text(0, 0, halfOf(time), { size, color: PALETTE.sunInk });
  return { box: label.box, words };
}
