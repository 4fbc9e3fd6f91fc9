// Choosing: the child taps the answer at once, or marks options, may change its mind, and ticks. What was tried is grey.
import type { Card } from './card';
import { play } from './sounds';
import type { Answer, Stage, Thing } from './stage';
import type { Tick } from './tick';

/** One tap is the answer. */
export async function pick<Option extends Thing>(stage: Stage, options: readonly Option[], right: Option) {
  const picked = await stage.touch(options, () => right);
  return { picked, right: picked === right, things: [picked] };
}

const fresh = (options: readonly Card[]) => options.filter(({ mood }) => mood !== 'locked');

/** One option is marked at the tick. */
export async function choose(stage: Stage, options: readonly Card[], tick: Tick, right: Card) {
  let picked: Card | undefined;
  for (;;) {
    const open = fresh(options);
    for (const option of open) option.mood = option === picked ? 'focus' : 'plain';
    tick.awake = picked !== undefined;
    const touched = await stage.touch<Thing>([...open, tick], () => (picked === right ? tick : right));
    play('click');
    if (touched === tick) return { picked: picked!, right: picked === right, things: [picked!] };
    picked = touched as Card;
  }
}

/** Several options may be marked; a second tap takes the mark away. Right are just these; sometimes none is. */
export async function chooseAll(
  stage: Stage,
  options: readonly Card[],
  tick: Tick,
  right: readonly Card[],
): Promise<Answer & { picked: readonly Card[] }> {
  const marked = new Set(options.filter(({ mood }) => mood === 'focus'));
  const wrong = () => options.find(option => marked.has(option) !== right.includes(option));
  for (;;) {
    for (const option of options) option.mood = marked.has(option) ? 'focus' : 'plain';
    tick.awake = marked.size > 0 || !right.length;
    const touched = await stage.touch<Thing>([...options, tick], () => wrong() ?? tick);
    play('click');
    if (touched === tick) return { picked: [...marked], right: !wrong(), things: [] };
    const option = touched as Card;
    if (!marked.delete(option)) marked.add(option);
  }
}
