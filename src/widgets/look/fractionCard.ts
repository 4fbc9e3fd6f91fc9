// A card with a fraction on it.
import { PALETTE } from '../../colours';
import type { Fraction } from '../../maths/fraction';
import type { Surface } from '../stage/surface';
import { Card, type CardLook, type Mood } from './card';
import { type Line, stacked, write } from './writing';

const INKS: Partial<Record<Mood, number>> = { right: PALETTE.goDark, locked: PALETTE.inkSoft };

export class FractionCard extends Card {
  private readonly line: Line;

  constructor(
    on: Surface,
    x: number,
    y: number,
    readonly fraction: Fraction,
    look: CardLook = { width: 124, height: 112 },
  ) {
    super(on.scene, x, y, '', look);
    on.add(this);
    this.line = write(on, { x: 0, y: 0 }, [stacked(fraction)]);
    this.line.setScale(Math.min(1, (this.height - 16) / this.line.height));
    this.add(this.line).setName(fraction.join('/'));
  }

  override get mood() {
    return super.mood;
  }
  override set mood(mood: Mood) {
    super.mood = mood;
    // The base class sets a mood before the fraction is written.
    this.line?.dye(INKS[mood] ?? PALETTE.ink);
  }
}
