// Draws an angle as a slice of a circle, in the pen's colour.
import type * as Phaser from 'phaser';
import type { Angle } from '../../maths/angle';
import type { Spot } from '../stage/stage';

const RADIAN = Math.PI / 180;

export function slice(pen: Phaser.GameObjects.Graphics, { x, y }: Spot, radius: number, { first, sense, turn }: Angle) {
  pen.slice(x, y, radius, -first * RADIAN, -(first + sense * turn) * RADIAN, sense > 0).fillPath();
}
