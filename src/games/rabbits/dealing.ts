// Division: some rabbits share the carrots equally. A tap gives one to each, and the child writes how many each rabbit gets.
import { mix, PALETTE } from '../../colours';
import { countTo, inRows, uncount } from '../../widgets/amounts/crowd';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { TaskCard } from '../../widgets/look/task';
import { BOX } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { type Division, divisions } from './divisions';
import { type Garden, plant } from './garden';

// biome-ignore format: sums side by side
const DIVISIONS: readonly Division[] = [
  [4, 2], [6, 2], [8, 2], [10, 2], [12, 2], [6, 3], [9, 3], [12, 3], [8, 4], [12, 4],
];

/** The room of all plates, in pixels. */
const PLATES = { x: 252, y: 366, width: 472, height: 132 };
/** The colours of the plates, one for each rabbit. */
const COLOURS = [PALETTE.blue, PALETTE.sun, 0xf590b4, 0xab8fe8];
const SEAT = 324;

interface Lying extends Spot {
  scale: number;
}

/** Deals the carrots, one to each rabbit with every tap. A tap on a dealt carrot takes the last round back. */
class Round {
  private dealt = 0;

  constructor(
    private readonly stage: Stage,
    private readonly carrots: readonly Thing[],
    /** The goal of each carrot, one rabbit after another. */
    private readonly places: readonly Lying[],
    private readonly rabbits: readonly Friend[],
  ) {
    const start = carrots.map(({ x, y, scaleY: scale }) => ({ x, y, scale }));
    stage.meanwhile(
      { tap: carrots },
      ({ thing }) => (carrots.indexOf(thing) < this.dealt ? this.takeBack(start) : this.deal()),
      () => carrots[this.dealt],
    );
    stage.point(carrots[0]);
  }

  private async deal() {
    const { stage, carrots, places, rabbits } = this;
    const first = this.dealt;
    this.dealt += rabbits.length;
    sound('pop');
    await Promise.all(
      carrots.slice(first, this.dealt).map((one, i) => stage.tween(one, { ...places[first + i] }, 120)),
    );
    for (const rabbit of rabbits) void rabbit.munch();
  }

  private async takeBack(start: readonly Lying[]) {
    const { stage, carrots, rabbits } = this;
    this.dealt -= rabbits.length;
    const last = this.dealt;
    sound('snap');
    await Promise.all(
      carrots.slice(last, last + rabbits.length).map((one, i) => stage.tween(one, { ...start[last + i] }, 120)),
    );
  }

  async finish() {
    while (this.dealt < this.carrots.length) await this.deal();
  }
}

/** Lets each rabbit sit behind a plate of its own. */
function seat(stage: Stage, eaters: number) {
  const width = Math.min(PLATES.width / eaters, 214);
  const seats = Array.from({ length: eaters }, (_, i) => PLATES.x + (i - (eaters - 1) / 2) * width);
  const rabbits = seats.map(x => new Friend(stage, 'rabbit', { x, y: SEAT }, 166));
  const plates = seats.map((x, i) => {
    const plate = stage.part(x, PLATES.y);
    plate.rect(0, 0, width - 8, PLATES.height, COLOURS[i], 44);
    plate.rect(0, 0, width - 32, PLATES.height - 24, mix(COLOURS[i], PALETTE.paper, 0.75), 34);
    return plate.box;
  });
  for (const [i, rabbit] of rabbits.entries()) rabbit.holdOn(plates[i]);
  return { rabbits, plates, width };
}

/** Returns where each carrot comes to lie on the plates, one rabbit after another. */
function placesOn(plates: readonly Spot[], width: number, carrots: readonly Thing[]): Lying[] {
  const each = carrots.length / plates.length;
  const row = each > 4 ? 3 : each;
  const rows = plates.map(({ x }) => inRows(each, row, { ...PLATES, x, width: width - 34, height: 108 }, 64));
  return carrots.map(({ height }, i) => {
    const { size, spots } = rows[i % plates.length];
    // Carrots are slim: in one row they can be higher than their place is wide.
    const high = each > row ? size : Math.min(84, 1.7 * size);
    return { ...spots[Math.floor(i / plates.length)], scale: high / height };
  });
}

export const dealing = (garden: Garden): Activity<'rabbits', Division> => ({
  family: 'rabbits',
  questions: (random, rounds) => divisions(DIVISIONS, random, rounds),

  async play(stage, [count, eaters]) {
    const { carrots } = plant(stage, garden, count);
    const each = count / eaters;
    const { rabbits, plates, width } = seat(stage, eaters);
    for (const carrot of carrots) stage.box.bringToTop(carrot);
    const task = new TaskCard(stage, [count, '÷', eaters, '=', BOX]);
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    stage.ask('dealOut');
    const round = new Round(stage, carrots, placesOn(plates, width, carrots), rabbits);

    const shares = rabbits.map((_, eater) => carrots.filter((_, i) => i % eaters === eater));
    // Only the first share is counted, because all are equal.
    const [share] = shares;
    const { right } = await stage.solve(() => pad.typed(each), {
      async act({ typed: [number] }) {
        await round.finish();
        await countTo(stage, share, Number(number));
      },
      giveBack: () => uncount(share),
      reveal: () => countTo(stage, share, each),
    });
    if (!right) return;
    task.complete();
    uncount(share);
    // The shares stay on their plates, where they can be counted.
    for (const [i, rabbit] of rabbits.entries()) {
      rabbit.cheer();
      void stage
        .tween(rabbit, { y: rabbit.y + 8, scale: 1.16 }, 250, 'Back.easeOut')
        .then(() => rabbit.holdOn(plates[i]));
    }
  },
});
