// An equation on a balance: tiles on the pans, and the terms written below them.
import { PALETTE } from '../../colours';
import { sum } from '../../maths/numbers';
import { Balance } from '../../widgets/comparing/balance';
import type { Card } from '../../widgets/look/card';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Hero } from './hero';
import { polynomial, textOf } from './polynomial';
import {
  boxOf,
  countTo,
  type Linear,
  type Load,
  placesOn,
  Scales,
  SIDES_OF_BALANCE,
  type Side,
  type Stand,
  standFor,
  standOn,
  type Weight,
} from './scales';
import { LaidTile } from './tiles';

/** The middle of the balance, to the right of the palette, and the width of its plates. */
const BALANCE = { x: 560, plate: 292 };
/** The height of the tiles above the words, in pixels. */
const PLATE = -54;
const ROOM = { width: 272, height: 172 };
const KINDS = ['x', '1'] as const;
/** The alpha of tiles that belong to other groups after sharing. */
const SHARED = 0.16;

class TilePan {
  readonly words: Card;
  private readonly tiles: Record<keyof Load, LaidTile<keyof Load>[]> = { x: [], 1: [] };
  private readonly floor: Surface;
  /** Shows what belongs on the pan while it is empty. */
  readonly sign: Card;
  private stand!: Stand;
  private places!: Load;

  constructor(
    private readonly stage: Stage,
    readonly surface: Surface,
    asked: string,
  ) {
    this.words = surface.card(0, 0, '', { width: BALANCE.plate - 24, height: 54, size: 36 });
    this.floor = surface.part(0, PLATE);
    this.sign = this.floor.card(0, -76, asked, { width: 60 + 22 * asked.length, height: 76, size: 44 });
  }

  get steps() {
    return this.floor.box.list.filter((thing): thing is LaidTile => thing instanceof LaidTile && thing.alpha === 1);
  }

  /** Removes everything except the tiles of the first group. */
  tidy() {
    const { steps, floor } = this;
    for (const thing of [...floor.box.list]) if (!steps.includes(thing as LaidTile)) thing.destroy();
  }

  get all() {
    return [...this.tiles.x, ...this.tiles[1]];
  }

  /** Places the tiles for this many of each kind, as large as both pans allow. */
  layOut(stand: Stand, places: Load) {
    this.stand = standOn(stand, places);
    this.places = places;
    for (const kind of KINDS) this.arrange(kind);
  }

  private arrange(kind: keyof Load) {
    for (const [i, tile] of this.tiles[kind].entries()) tile.put(boxOf(this.stand, kind, i));
  }

  /** The place of the last of so many tiles, on the stage. */
  spot(kind: keyof Load, count: number): Spot {
    const { x, y } = boxOf(this.stand, kind, Math.max(0, count - 1));
    const { box } = this.surface;
    return { x: x + box.x, y: y + box.y + PLATE };
  }

  countTo(kind: keyof Load, { x, y }: Spot) {
    const { box } = this.surface;
    return countTo(this.stand, kind, this.places[kind], { x: x - box.x, y: y - box.y - PLATE });
  }

  /** Adds or removes tiles without any movement until the pan shows this load. */
  show(load: Load) {
    for (const kind of KINDS) {
      const tiles = this.tiles[kind];
      const times = load[kind] < 0 ? -1 : 1;
      const count = Math.abs(load[kind]);
      for (const tile of tiles.splice(tiles[0]?.times === times ? count : 0)) tile.destroy();
      while (tiles.length < count) tiles.push(this.lay({ kind, times }, tiles.length));
      this.arrange(kind);
    }
    const waits = this.sign.active && !this.all.length;
    this.words.words = waits ? '' : textOf(polynomial(load));
    if (this.sign.active) this.sign.setVisible(waits);
  }

  private lay(tile: Weight, i: number) {
    return this.floor.add(new LaidTile(this.stage.scene, tile, boxOf(this.stand, tile.kind, i)));
  }

  /** Lets a tile fly in. If the last of its kind has the opposite sign, both vanish as a zero pair. */
  async add(tile: Weight, from: Spot) {
    const row = this.tiles[tile.kind];
    const partner = row.at(-1)?.times === -tile.times ? row.pop() : undefined;
    const flying = this.lay(tile, row.length);
    const to = partner ?? { x: flying.x, y: flying.y };
    const { box } = this.surface;
    flying.setPosition(from.x - box.x, from.y - box.y - PLATE);
    if (!partner) row.push(flying);
    await this.stage.glide(flying, { x: to.x, y: to.y }, 320);
    if (!partner) return sound('snap');
    for (const one of [flying, partner]) one.mark();
    await this.stage.pause(140);
    sound('pop');
    await Promise.all([flying, partner].map(one => this.stage.tween(one, { alpha: 0, scale: 0.3 }, 220)));
    for (const one of [flying, partner]) one.destroy();
  }

  /** Turns all tiles over, which changes their signs. */
  async turn() {
    await Promise.all(this.all.map(tile => tile.turn(this.stage, 600)));
  }

  /** Arranges the tiles in equal groups side by side, then fades out all but the first group. */
  async share(groups: number) {
    const { stage, all, floor } = this;
    const wide = ROOM.width / groups;
    const high = this.tiles.x.length ? 1 : all.length / groups;
    const tall = Math.max(3, high);
    // A group can have more tiles than a column had before, and then they get smaller.
    const unit = Math.min(1.6 * this.stand.unit, 46, wide - 6, ROOM.height / tall);
    const scale = unit / this.stand.unit;
    const move = (tile: LaidTile, i: number) => {
      const level = this.tiles.x.length ? 1.5 : Math.floor(i / groups) + 0.5;
      const place = { x: ((i % groups) - (groups - 1) / 2) * wide, y: -level * unit };
      return stage.tween(tile, { ...place, scaleX: tile.scaleX * scale, scaleY: tile.scaleY * scale }, 600);
    };
    await Promise.all(all.map(move));
    for (let i = 1; i < groups; i++) {
      floor.rect((i - groups / 2) * wide, (-tall * unit) / 2, 4, tall * unit, PALETTE.bar, 2).setAlpha(0.5);
    }
    await stage.pause(900);
    const others = all.filter((_, i) => i % groups);
    await Promise.all(others.map(tile => stage.tween(tile, { alpha: SHARED }, 500)));
  }

  /** Turns the strip into the units on the other pan, which are what it is worth. */
  async becomes({ tiles }: TilePan) {
    const { stage, floor } = this;
    const [strip] = this.tiles.x;
    const units = tiles[1].filter(({ alpha }) => alpha === 1);
    const middle = sum(units.map(({ x }) => x)) / units.length;
    await stage.tween(strip, { scaleX: 0 }, 240);
    for (const { kind, times, x, y, displayWidth: width, displayHeight: height } of units) {
      const unit = new LaidTile(stage.scene, { kind, times }, { x: strip.x + x - middle, y, width, height });
      void stage.tween(floor.add(unit.setScale(0)), { scale: 1 }, 320, 'Back.easeOut');
    }
    sound('pop');
  }
}

/** The balance with its equation. Each move changes the numbers, tiles, words and the beam together. */
export class Weighing {
  readonly scales: Scales;
  readonly pans: Record<Side, TilePan>;
  private readonly balance: Balance;

  constructor(
    private readonly stage: Stage,
    readonly equation: Linear,
  ) {
    this.scales = new Scales(equation);
    this.balance = new Balance(stage, undefined, BALANCE);
    const pan = (side: Side) => new TilePan(stage, this.balance[side].surface, textOf(polynomial(equation[side])));
    this.pans = { left: pan('left'), right: pan('right') };
    this.fit();
    for (const side of SIDES_OF_BALANCE) this.pans[side].show(this.scales[side]);
  }

  /** Makes the tiles smaller if there are more than places. */
  fit() {
    const [left, right] = SIDES_OF_BALANCE.map(side => placesOn(this.scales, side));
    const stand = standFor({ x: Math.max(left.x, right.x), 1: Math.max(left[1], right[1]) }, ROOM);
    this.pans.left.layOut(stand, left);
    this.pans.right.layOut(stand, right);
  }

  /** Tilts the beam to the heavier side. */
  tilt() {
    const [left, right] = SIDES_OF_BALANCE.map(side => this.scales.weightOf(side));
    void this.stage.box.getByName<Hero>('hero')?.lean(Math.sign(right - left));
    return this.balance.weigh(left, right);
  }

  /** Shows this many tiles of a kind on a pan. The pans don't tilt yet, as the child may still be dragging. */
  show(side: Side, kind: keyof Load, number: number) {
    const { scales, pans } = this;
    if (scales[side][kind] === number) return;
    scales[side][kind] = number;
    pans[side].show(scales[side]);
  }

  async add(tile: Weight, from: Spot, ...sides: readonly Side[]) {
    this.scales.add(tile, ...sides);
    for (const side of sides) this.pans[side].words.words = textOf(polynomial(this.scales[side]));
    await Promise.all([...sides.map(side => this.pans[side].add(tile, from)), this.tilt()]);
    this.fit();
  }

  async turn() {
    this.scales.turn();
    await Promise.all(SIDES_OF_BALANCE.map(side => this.pans[side].turn()));
    for (const side of SIDES_OF_BALANCE) this.pans[side].words.words = textOf(polynomial(this.scales[side]));
  }

  async share() {
    const { scales, pans } = this;
    const groups = scales[scales.home].x;
    if (groups > 1) await Promise.all(SIDES_OF_BALANCE.map(side => pans[side].share(groups)));
    pans[scales.home].words.words = 'x';
  }

  /** Shows the solution: both pans hold the same units. */
  async open() {
    const { home } = this.scales;
    for (const side of SIDES_OF_BALANCE) this.pans[side].tidy();
    await this.pans[home].becomes(this.pans[home === 'left' ? 'right' : 'left']);
  }

  /** The tiles that the hero walks over. */
  get bridge() {
    return SIDES_OF_BALANCE.flatMap(side => this.pans[side].steps);
  }
}
