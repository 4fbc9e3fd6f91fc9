// The child works at something, and undoes what it has done, until it taps the tick.
import { play } from './sounds';
import type { Answer, Choice, Goal, Move, Stage, Thing } from './stage';
import type { Tick } from './tick';

/** What is the same again and again the child does so often; then it has seen how it goes, and the others follow. */
export const BY_HAND = 3;

interface Work<Tap extends Thing, Drag extends Thing, Place extends Thing> {
  /** What can be touched now. The tick wakes as soon as there is something to judge. */
  choice(): Choice<Tap, Drag, Place> & { isReady: boolean };
  /** Does what the child wants with a touch. It may take its time. */
  use?(move: Move<Tap, Drag, Goal<Place>>): unknown;
  /** The next right touch; none once all is done, and only the tick is left. */
  next(): Thing | Move | undefined;
  /** What shows at the tick whether all was done. */
  things?(): readonly Thing[];
}

/** Ends at the tick: right when all was done. */
export async function untilTick<Tap extends Thing = never, Drag extends Thing = never, Place extends Thing = never>(
  stage: Stage,
  tick: Tick,
  { choice, use = () => {}, next, things = () => [] }: Work<Tap, Drag, Place>,
): Promise<Answer> {
  for (;;) {
    const { isReady, tap = [], ...others } = choice();
    tick.awake = isReady;
    const can = { ...others, tap: [...tap, tick] } as Choice;
    // A tick that sleeps waits for what is still to be heard.
    const move = await stage.move(can, () => next() ?? (tick.awake ? tick : undefined));
    if (move.thing === tick) {
      play('click');
      return { right: !next(), things: things() };
    }
    await use(move as Parameters<typeof use>[0]);
  }
}

/** All is done: only the tick is left. */
export async function confirm(stage: Stage, tick: Tick) {
  tick.awake = true;
  await stage.touch(tick);
  play('click');
}
