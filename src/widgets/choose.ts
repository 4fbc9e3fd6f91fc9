// A choice board: the child marks an option, may change its mind, and ticks.
import type { Card } from './card';
import type { Stage, Thing } from './stage';

/** True when the marked option is the right one. */
export async function choose(stage: Stage, options: readonly Card[], tick: Thing, right: Card): Promise<boolean> {
  let marked: Card | undefined;
  for (;;) {
    for (const option of options) option.mood = option === marked ? 'focus' : 'plain';
    const touched = await stage.touch<Thing>(marked ? [...options, tick] : options, () =>
      marked === right ? tick : right,
    );
    if (touched === tick) return marked === right;
    marked = touched as Card;
  }
}

/** Several options may be marked; a second tap takes the mark away. True when just the right ones are marked. */
export async function chooseAll(
  stage: Stage,
  options: readonly Card[],
  tick: Thing,
  right: readonly Card[],
): Promise<boolean> {
  const marked = new Set<Card>();
  const wrong = () => options.find(option => marked.has(option) !== right.includes(option));
  for (;;) {
    for (const option of options) option.mood = marked.has(option) ? 'focus' : 'plain';
    const touched = await stage.touch<Thing>([...options, tick], () => wrong() ?? tick);
    if (touched === tick) return !wrong();
    const option = touched as Card;
    if (!marked.delete(option)) marked.add(option);
  }
}
