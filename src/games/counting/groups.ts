// Counting: three boxes of things, and one holds the asked number. A tap on a thing counts it aloud.

import { rejoice } from '../../widgets/joy';
import type { Stage } from '../../widgets/stage';
import type { Activity } from '../activity';
import { type Random, shuffle } from '../chance';

type Kind = 'ice-cream' | 'flower' | 'ball';

interface Groups {
  kind: Kind;
  asked: number;
  sizes: readonly number[];
}

const PROMPTS = { 'ice-cream': 'whichIceCreams', flower: 'whichFlowers', ball: 'whichBalls' } as const;

/** Each number from 1 to 9 once at most, beside two close ones, so that looking does not replace counting. */
const draw = (random: Random, rounds: number, kinds: readonly Kind[]): Groups[] =>
  shuffle([1, 2, 3, 4, 5, 6, 7, 8, 9], random)
    .slice(0, rounds)
    .map((asked, i) => {
      const close = [asked - 2, asked - 1, asked + 1, asked + 2].filter(size => size >= 1 && size <= 9);
      const sizes = shuffle([asked, ...shuffle(close, random).slice(0, 2)], random);
      return { kind: kinds[i % kinds.length], asked, sizes };
    });

/** The asked number is said, or a card shows it. */
export const groups = (shown: 'voice' | 'card', ...kinds: Kind[]): Activity<'counting', Groups> => ({
  family: 'counting',
  questions: (random, rounds) => draw(random, rounds, kinds),

  async play(stage, { kind, asked, sizes }) {
    stage.ground('meadow');
    if (shown === 'card') {
      stage.card(480, 106, asked, { width: 100, height: 88 });
      stage.ask('whichAsShown');
    } else stage.ask(PROMPTS[kind], { asked });

    const top = shown === 'card' ? 160 : 118;
    const boxes = sizes.map((size, i) => box(stage, 172 + i * 308, top, kind, size));
    const right = boxes[sizes.indexOf(asked)];
    const ticks = boxes.map(({ tick }) => tick);
    for (const box of boxes) {
      const { things, count, uncounted } = box;
      // The hand counts first, so that a child sees how it goes.
      stage.meanwhile(
        { tap: things },
        ({ thing }) => count(thing),
        () => (box === right ? uncounted() : undefined),
      );
    }
    const { right: solved } = await stage.solve(async () => {
      const ticked = await stage.touch(ticks, () => right.tick);
      return { right: ticked === right.tick, things: [boxes[ticks.indexOf(ticked)].group] };
    });
    if (solved) rejoice(stage, right.things);
  },
});

/** A white box with things in rows of three and a tick below. */
function box(stage: Stage<'counting'>, x: number, top: number, kind: Kind, size: number) {
  const part = stage.part(x, top + 130);
  part.rect(0, 0, 262, 260, 0xffffff, 24);
  const rows = Math.ceil(size / 3);
  const things = Array.from({ length: size }, (_, i) => {
    const row = Math.floor(i / 3);
    const inRow = Math.min(3, size - row * 3);
    return part.picture(kind, ((i % 3) - (inRow - 1) / 2) * 80, (row - (rows - 1) / 2) * 80, 70);
  });
  const { scale } = things[0];
  let counted = 0;
  return {
    group: part.box,
    things,
    tick: stage.picture('tick', x, top + 316, 84),
    uncounted: () => (counted < size ? things[counted] : undefined),
    /** The count goes with the taps; after the last thing it begins anew. */
    count(thing: (typeof things)[number]) {
      counted = (counted % size) + 1;
      void stage.say('count', { number: counted });
      thing.setScale(scale * 1.25);
      void stage.tween(thing, { scale }, 300);
    },
  };
}
