// Division: some rabbits share the carrots equally. A tap deals one to each; write how many each gets.
import { PALETTE } from '../../widgets/colours';
import { countTo, inRows, uncount } from '../../widgets/crowd';
import { rejoice } from '../../widgets/joy';
import { NumberPad } from '../../widgets/pad';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';
import { BOX } from '../../widgets/writing';
import { type Activity, draw } from '../activity';
import { type Garden, plant, Rabbit } from './garden';

type Division = readonly [carrots: number, rabbits: number];

// biome-ignore format: sums side by side
const DIVISIONS: readonly Division[] = [[4, 2], [6, 2], [8, 2], [10, 2], [6, 3], [9, 3], [8, 4]];

const BOXES = { x: 250, y: 246, width: 110, height: 166 };

/** Carrots go round and round; a tap on one that was dealt takes a round back. */
class Round {
  private dealt = 0;

  constructor(
    private readonly stage: Stage,
    private readonly carrots: readonly Thing[],
    /** For each carrot where it goes, one rabbit after another. */
    private readonly places: readonly Spot[],
    private readonly rabbits: number,
  ) {
    const start = carrots.map(({ x, y }) => ({ x, y }));
    stage.meanwhile(
      { tap: carrots },
      ({ thing }) => (carrots.indexOf(thing) < this.dealt ? this.takeBack(start) : this.deal()),
      () => carrots[this.dealt],
    );
    stage.point(carrots[0]);
  }

  private async deal(ms = 260) {
    const { stage, carrots, places, rabbits } = this;
    const first = this.dealt;
    this.dealt += rabbits;
    play('pop');
    await Promise.all(carrots.slice(first, this.dealt).map((one, i) => stage.glide(one, places[first + i], ms)));
  }

  private async takeBack(start: readonly Spot[]) {
    const { stage, carrots, rabbits } = this;
    this.dealt -= rabbits;
    const last = this.dealt;
    play('snap');
    await Promise.all(carrots.slice(last, last + rabbits).map((one, i) => stage.glide(one, start[last + i], 260)));
  }

  async finish() {
    while (this.dealt < this.carrots.length) await this.deal(140);
  }
}

export const dealing = (garden: Garden): Activity<'rabbits', Division> => ({
  family: 'rabbits',
  questions: (random, rounds) => draw({ questions: DIVISIONS }, random, rounds).sort(([a], [b]) => a - b),

  async play(stage, [count, eaters]) {
    const { carrots } = plant(stage, garden, count);
    const each = count / eaters;
    const columns = Array.from({ length: eaters }, (_, i) => BOXES.x + (i - (eaters - 1) / 2) * (BOXES.width + 8));
    const plates = columns.map(x => {
      // A wooden plate.
      const { y, width, height } = BOXES;
      stage.rect(x, y, width, height, 0xffe2ad, 20).setStrokeStyle(5, PALETTE.woodDark);
      return inRows(each, 2, { ...BOXES, x }, 54).spots;
    });
    const rabbits = columns.map(x => new Rabbit(stage, x, 388, 106));
    for (const carrot of carrots) stage.box.bringToTop(carrot);
    const task = new TaskCard(stage, [count, '÷', eaters, '=', BOX]);
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    stage.ask('dealOut');
    const places = carrots.map((_, i) => plates[i % eaters][Math.floor(i / eaters)]);
    const round = new Round(stage, carrots, places, eaters);

    /** What the first rabbit gets: the others get as many. */
    const share = carrots.filter((_, i) => i % eaters === 0);
    const { right } = await stage.solve(() => pad.typed(each), {
      async act({ typed: [number] }) {
        await round.finish();
        await countTo(stage, share, Number(number));
      },
      giveBack: () => uncount(share),
      reveal() {
        pad.tell();
        return countTo(stage, share, each);
      },
    });
    if (!right) return;
    task.complete();
    for (const rabbit of rabbits) rabbit.smile();
    rejoice(
      stage,
      rabbits.map(({ thing }) => thing),
    );
  },
});
