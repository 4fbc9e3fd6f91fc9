// Coins of ten and of one that are shared among some children. With each tap every child gets one.
import { mix, PALETTE } from '../../colours';
import { dreamOf } from '../../widgets/friends/dream';
import { Friend } from '../../widgets/friends/friend';
import { FIGURE, type FriendName } from '../../widgets/friends/kinds';
import { rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

type Worth = 10 | 1;
interface Coin {
  worth: Worth;
  thing: Thing & { alpha: number };
  /** The number of the child that has the coin. */
  owner?: number;
  /** False for ones that were a ten. */
  isOld: boolean;
}

const ROOM = { left: 14, width: 596 };
/** The wish beside the last child. All children wish for the same. */
const DREAM = { y: 212, radius: 36, aside: 106 };
/** The places of the coins that nobody has yet. */
const HEAP = {
  10: { x: 44, y: 94, pitch: 48, row: 5, size: 46 },
  1: { x: 282, y: 94, pitch: 33.5, row: 10, size: 35 },
};
const CHILDREN = ['girl', 'boy', 'schoolgirl', 'schoolboy'] as const;
/** The largest child in pixels, and the height of its neck over the rim of its tray. */
const CHILD = { size: 235, neck: 30 };
/** The colour of each child's tray. */
const TRAYS = [PALETTE.plus, PALETTE.blue, PALETTE.sunDark, PALETTE.go];
/** The greatest width of a tray, its rim, and its upper and lower edge. */
const WIDEST = 172;
const RIM = 8;
const TRAY = { top: 294, low: 432 };
const STEP = 48;
/** The largest ice cream, in pixels. */
const TREAT = 96;
/** The size of a coin that a child has. */
const HELD = 36;

export class Sharing {
  private readonly children: readonly Friend[];
  private coins: Coin[] = [];
  private readonly dream: ReturnType<typeof dreamOf>;
  private readonly pitch: number;
  /** The number of tens for each child. */
  private readonly each: number;
  private readonly ones: Thing;

  constructor(
    private readonly stage: Stage<'written'>,
    amount: number,
    private readonly among: 2 | 3 | 4,
  ) {
    const { left, width } = ROOM;
    this.each = Math.floor(Math.floor(amount / 10) / among);
    // The coins lie on the counter.
    stage.rect(left + width / 2, 114, width, 112, PALETTE.sunPale, 12).setStrokeStyle(5, PALETTE.woodDark);
    for (const x of [left - 4, left + width + 4]) stage.rect(x, 244, 12, 380, PALETTE.woodDark, 4);
    stage.picture('awning', left + width / 2, 58);
    this.ones = stage.zone(438, 114, 344, 112).setName('ones');
    this.pitch = (width - 2 * DREAM.radius) / among;
    this.children = CHILDREN.slice(0, among).map((name, i) => this.seat(name, left + this.pitch * (i + 0.5), i));
    // All children will buy the same.
    const last = this.children[among - 1];
    this.dream = dreamOf(stage.picture('treat', 0, 0), { ...DREAM, x: last.x + DREAM.aside }, last);
    stage.add(this.dream.bubble);
    stage.box.bringToTop(this.dream.gift);
    this.add(10, Math.floor(amount / 10));
    this.add(1, amount % 10);
  }

  /** The width of a tray. */
  private get wide() {
    return Math.min(WIDEST, this.pitch - 26);
  }

  /** Seats a child behind its tray. */
  private seat(name: FriendName, x: number, i: number) {
    const { stage, wide, pitch } = this;
    const { top, low } = TRAY;
    const size = Math.min(CHILD.size, 1.5 * pitch);
    const { feet, height } = FIGURE;
    const child = new Friend(stage, name, { x, y: top - CHILD.neck + (feet * size) / height }, size);
    const colour = TRAYS[i];
    stage
      .rect(x, (top + low) / 2, wide - RIM, low - top - RIM, mix(colour, PALETTE.paper, 0.75), 14)
      .setStrokeStyle(RIM, mix(colour, PALETTE.ink, 0.2));
    return child.holdOn(this.grips(x));
  }

  /** Returns the upper corners of a tray, where the child's hands are. */
  private grips(x: number): readonly Spot[] {
    const aside = this.wide / 2 - 14;
    return [-aside, aside].map(side => ({ x: x + side, y: TRAY.top }));
  }

  /** Lets the child deal: every tap gives one coin to each, as long as there are enough for all. */
  async share(worth: Worth) {
    this.light(worth, 'left');
    // The pointing hand has room between tens and ones. Elsewhere it would cover a face.
    const side = worth === 10 ? 1 : -1;
    const [outer] = this.heap(worth).sort((one, other) => side * (other.thing.x - one.thing.x));
    this.stage.point(outer.thing);
    const dealt: Promise<void>[] = [];
    while (this.heap(worth).length >= this.among) {
      const heap = this.heap(worth);
      const last = heap.at(-1)!.thing;
      await this.stage.touch(
        heap.map(({ thing }) => thing),
        () => last,
      );
      const coins = heap.slice(-this.among).reverse();
      for (const [owner, coin] of coins.entries()) coin.owner = owner;
      dealt.push(this.deal(coins, dealt.length));
    }
    await Promise.all(dealt);
  }

  private async deal(coins: readonly Coin[], round: number) {
    for (const [owner, { worth, thing }] of coins.entries()) {
      sound('coin');
      const scale = (thing.scaleX * HELD) / HEAP[worth].size;
      void this.stage.tween(thing, { ...this.inHand(worth, owner, round), scale }, 350);
      await this.stage.pause(110);
    }
    await this.stage.pause(300);
  }

  /** Lets the child bring the last ten to the ones, where it becomes ten of them. */
  async change() {
    const { stage, ones } = this;
    const [ten] = this.heap(10);
    stage.point(ten.thing);
    await stage.move({ tap: [ten.thing], drag: [ten.thing], to: [ones] }, () => ({ thing: ten.thing, to: ones }));
    const { x, y, pitch } = HEAP[1];
    const middle = { x: x + 4.5 * pitch, y: y + STEP };
    await stage.glide(ten.thing, middle, 400);
    sound('pop');
    ten.thing.destroy();
    this.coins = this.coins.filter(coin => coin !== ten);
    this.add(1, 10, middle);
    await stage.pause(600);
  }

  /** Lights the coins that answer the question. A number stands for the child that has them. */
  light(worth?: Worth, which?: 'shared' | 'left' | 'old' | number) {
    for (const { worth: own, owner, isOld, thing } of this.coins) {
      const isMeant = { shared: owner !== undefined, left: owner === undefined, old: isOld };
      const isLit = typeof which === 'number' ? owner === which : !which || isMeant[which];
      thing.alpha = !worth || (own === worth && isLit) ? 1 : 0.5;
    }
  }

  /** Gives each child an ice cream. The coins stay, to show that all have the same. */
  treat() {
    const { stage, coins, dream, children, pitch } = this;
    sound('cash');
    const size = Math.min(TREAT, 0.4 * pitch);
    for (const child of children) {
      const [left, right] = this.grips(child.x);
      const treat = stage.picture('treat', dream.gift.x, dream.gift.y, size);
      // The hands lie on top of the cone.
      child.holdOn([left, right]);
      void stage.tween(treat, { x: right.x + 12, y: right.y - 0.4 * size }, 400, 'Back.easeOut');
    }
    for (const thing of Object.values(dream)) thing.destroy();
    rejoice(
      stage,
      coins.filter(({ owner }) => owner !== undefined).map(({ thing }) => thing),
    );
  }

  private heap(worth: Worth) {
    return this.coins.filter(coin => coin.worth === worth && coin.owner === undefined);
  }

  /** Lays coins in rows. Changed ones come out of a spot into a row of their own. */
  private add(worth: Worth, count: number, from?: Spot) {
    const { x, y, pitch, row, size } = HEAP[worth];
    for (let i = 0; i < count; i++) {
      const place = { x: x + (i % row) * pitch, y: y + (Math.floor(i / row) + (from ? 1 : 0)) * STEP };
      const start = from ?? place;
      const thing = this.stage.picture(`coin-${worth}`, start.x, start.y, size);
      if (from) void this.stage.glide(thing, place, 400);
      this.coins.push({ worth, thing, isOld: !from });
    }
  }

  private inHand(worth: Worth, owner: number, place: number): Spot {
    const middle = ROOM.left + this.pitch * (owner + 0.5);
    if (worth === 10) return { x: middle + (place - (this.each - 1) / 2) * HELD, y: 318 };
    const row = Math.floor((this.wide - 2 * RIM) / HELD);
    return { x: middle + ((place % row) - (row - 1) / 2) * HELD, y: 354 + Math.floor(place / row) * HELD };
  }
}
