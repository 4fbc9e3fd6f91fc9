// The rules of a balance, without any drawing.

/**
 * Degrees by which the beam turns; above zero the right side is down. The smallest difference shows, and the greatest does
 * not turn the beam over. Equations also have masses below zero.
 */
export function tilt(left: number, right: number): number {
  const more = right - left;
  return more && Math.sign(more) * 2.5 + (4.5 * more) / (Math.abs(left) + Math.abs(right));
}
