// How a balance tilts.

/**
 * Returns by how many degrees the beam turns; above zero the right side is down. The smallest difference can be seen, and the
 * largest does not turn the beam over. In equations masses can be negative.
 */
export function tilt(left: number, right: number): number {
  const more = right - left;
  return more && Math.sign(more) * 2.5 + (4.5 * more) / (Math.abs(left) + Math.abs(right));
}
