// Finding the weights that balance a thing, without any drawing. Masses are in grams.
import { sum } from '../../maths/numbers';

/**
 * Returns for each weight whether it belongs on the pan. Of several ways it chooses the one with the fewest changes to what is
 * `laid`.
 */
export function balanced(mass: number, weights: readonly number[], laid: readonly boolean[]): boolean[] | undefined {
  let best: boolean[] | undefined;
  let fewest = Number.POSITIVE_INFINITY;
  for (let way = 0; way < 2 ** weights.length; way++) {
    const on = weights.map((_, i) => (way & (2 ** i)) > 0);
    if (sum(weights.filter((_, i) => on[i])) !== mass) continue;
    const changes = on.filter((isOn, i) => isOn !== laid[i]).length;
    if (changes < fewest) [best, fewest] = [on, changes];
  }
  return best;
}

/** Returns whether these weights can balance the mass. */
export const canWeigh = (mass: number, weights: readonly number[]) =>
  balanced(
    mass,
    weights,
    weights.map(() => false),
  ) !== undefined;
