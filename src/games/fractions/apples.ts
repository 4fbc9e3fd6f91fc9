// The child deals apples out into baskets, one for each at a time. Then it types how many apples one basket holds, and several.
import { PALETTE } from '../../colours';
import type { Fraction } from '../../maths/fraction';
import { counted } from '../../widgets/amounts/counted';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import { FRIENDS } from '../../widgets/friends/kinds';
import { TaskCard } from '../../widgets/look/task';
import { BOX, stacked } from '../../widgets/look/writing';
import { leaveOnly } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { easyFirst } from './easyFirst';

type Image = ReturnType<Stage['picture']>;

interface Harvest {
  apples: number;
  asked: Fraction;
}

const HARVESTS = [
  [15, 2, 3],
  [16, 2, 4],
  [18, 2, 3],
  [16, 3, 4],
  [15, 2, 5],
  [20, 3, 4],
  [15, 3, 5],
  [20, 2, 5],
  [15, 4, 5],
  [20, 3, 5],
  [20, 4, 5],
  [18, 5, 6],
].map(([apples, over, under]): Harvest => ({ apples, asked: [over, under] }));

export const apples: Activity<'fractions', Harvest> = {
  family: 'fractions',
  // The same number of apples is dealt into the same number of baskets only once.
  questions: (random, rounds) =>
    easyFirst(HARVESTS, random, rounds, ({ apples, asked: [, baskets] }) => `${apples} ÷ ${baskets}`),

  async play(stage, { apples: count, asked }) {
    const [over, under] = asked;
    stage.ground('orchard-rows');
    const icon = () => stage.picture('apple', 0, 0, 46);
    const sentence = (one: number | typeof BOX, some: number | typeof BOX) =>
      [stacked([1, under]), '=', one, icon(), '  ', stacked(asked), '=', some, icon()] as const;
    const task = new TaskCard(stage, sentence(BOX, BOX));
    const { heap, baskets } = layOut(stage, count, under);
    stage.ask('dealApples');
    await deal(stage, heap, baskets);

    const share = count / under;
    stage.ask('howManyApples');
    const pad = new NumberPad(stage, task.boxes, { most: 2 });
    const asking = baskets.slice(0, over).map(({ part }) => part.box);
    const { right } = await stage.solve(() => pad.typed(share, share * over), {
      act() {
        for (const basket of asking) counted(basket);
      },
    });
    if (!right) return;
    task.complete(sentence(share, share * over));
    for (const basket of asking) counted(basket, false);
    leaveOnly(
      stage,
      task,
      baskets.map(({ part }) => part.box),
    );
    bringNear(stage, baskets, over);
  },
};

/** Friends behind their baskets at the end: their feet and height, and the height and the floor of the baskets. */
const SHARED = { floor: 424, size: 214, table: 534, basket: 152, most: 300 };

/** Brings the baskets near. The first `over` get a friend; the others stay pale, to show how many parts there are. */
function bringNear(stage: Stage, baskets: readonly Basket[], over: number) {
  const wide = Math.min(960 / baskets.length, SHARED.most);
  for (const [i, { part, size }] of baskets.entries()) {
    const x = 480 + wide * (i - (baskets.length - 1) / 2);
    if (i < over) {
      const friend = new Friend(stage, FRIENDS[i], { x, y: SHARED.floor }, SHARED.size);
      friend.isGlad = true;
      void stage.tween(friend.setScale(0), { scale: 1 }, 300, 'Back.easeOut');
    } else part.box.setAlpha(0.4);
    stage.box.bringToTop(part.box);
    const near = { x, y: SHARED.table - SHARED.basket / 2, scale: SHARED.basket / size };
    void stage.tween(part.box, near, 400, 'Back.easeOut');
  }
}

const FLOOR = 430;
/** The crate on the left. Its rows show how the apples can be dealt out. */
const CRATE = { left: 14, width: 330, height: 228 };
/** The friend who will get the first basket looks over the crate. */
const HOST = { x: 112, y: 254, size: 200 };
const BASKETS = { left: 352, right: 950, most: 230 };

interface Basket {
  part: Surface;
  size: number;
}

function layOut(stage: Stage<'fractions'>, count: number, under: number) {
  const columns = Math.max(under, count / under);
  const rows = count / columns;
  const { left, width, height } = CRATE;
  const middle = left + width / 2;
  const pitch = Math.min(72, (width - 16) / columns, (height - 16) / rows);
  const host = new Friend(stage, FRIENDS[0], HOST, HOST.size);
  const crate = stage.rect(middle, FLOOR - height / 2, width, height, PALETTE.wood, 16);
  host.holdOn(crate.setStrokeStyle(5, PALETTE.woodDark));
  const heap = Array.from({ length: count }, (_, i) => {
    const x = middle + pitch * ((i % columns) - (columns - 1) / 2);
    const y = FLOOR - height / 2 + pitch * (Math.floor(i / columns) - (rows - 1) / 2);
    return stage.picture('apple', x, y, pitch - 2);
  });
  const between = (BASKETS.right - BASKETS.left) / under;
  const size = Math.min(BASKETS.most, between - 4);
  const baskets = Array.from({ length: under }, (_, i): Basket => {
    const part = stage.part(BASKETS.left + between * (i + 0.5), FLOOR - size / 2);
    part.picture('apple-basket', 0, 0, size);
    part.box.setSize(size, size).setName('basket');
    return { part, size };
  });
  return { heap, baskets };
}

/** The places of the apples in a basket, heaped up three, two and one, as fractions of its width. */
const HEAP = [3, 2, 1].flatMap((wide, row) =>
  Array.from({ length: wide }, (_, i): Spot => ({ x: 0.22 * (i - (wide - 1) / 2), y: -0.18 - 0.15 * row })),
);

/** Deals out the apples in rounds, one for each basket. The child starts each round by taking any apple. */
async function deal(stage: Stage<'fractions'>, heap: readonly Image[], baskets: readonly Basket[]) {
  const left = [...heap];
  const places = baskets.map(({ part }) => part.box);
  stage.point(left[0]);
  for (let round = 0; left.length; round++) {
    const { thing } = await stage.move({ tap: left, drag: left, to: places }, () => ({
      thing: left[0],
      to: places[0],
    }));
    // The apple that the child holds is dealt first.
    left.sort((one, other) => Number(other === thing) - Number(one === thing));
    for (const basket of baskets) {
      sound('pop');
      void drop(stage, left.shift()!, basket, round);
      await stage.pause(110);
    }
    await stage.pause(260);
  }
}

async function drop(stage: Stage<'fractions'>, apple: Image, { part, size }: Basket, round: number) {
  const [x, y] = [HEAP[round].x * size, HEAP[round].y * size];
  const { box } = part;
  await stage.glide(apple, { x: box.x + x, y: box.y + y }, 260);
  box.addAt(apple.setPosition(x, y).setDisplaySize(size * 0.25, size * 0.25), 0);
}
