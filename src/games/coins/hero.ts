// The animal or robot that has the coins in its belly. It wishes for something that they buy. When the child has counted them, it
// is slim again and has its wish in its arms.
import type * as Phaser from 'phaser';
import { mix, PALETTE } from '../../colours';
import { dreamOf } from '../../widgets/friends/dream';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Column } from './column';
import { Face } from './face';
import { type Seat, type Shop, type Way, wayOf } from './wishes';

/** The colours of its body and of its feet. */
const COATS = {
  robot: [0x7fb2e8, PALETTE.barDark],
  pig: [0xf9a8c4, 0xe0719b],
  monster: [0xa077e0, 0x6f45b5],
  dog: [0xd2935a, 0x8a5a34],
  dragon: [0x62be73, 0x2d7a45],
  player: [0x9b7be0, 0x4d3191],
  singer: [0x66738f, 0x2c3449],
  elephant: [0x9db7dc, 0x6c8ab6],
  cow: [0xc98262, 0x8c4f38],
  hippo: [0x8c96e0, 0x4a5299],
} as const;
export type HeroName = keyof typeof COATS;

/** The hero of each place. */
const HEROES: Readonly<Record<Shop, HeroName>> = {
  'coin-workshop': 'robot',
  'coin-toyshop': 'pig',
  'coin-sweets': 'monster',
  'coin-post': 'dog',
  'coin-museum': 'dragon',
  'coin-arcade': 'player',
  'coin-studio': 'singer',
  station: 'elephant',
  farm: 'cow',
  workshop: 'robot',
  kitchen: 'hippo',
  'harbour-sea': 'hippo',
};
export const heroOf = ({ place }: Stage) => HEROES[place as Shop];

interface Body {
  left: number;
  right: number;
  top: number;
  floor: number;
  /** Whether there is room for a tail. */
  hasTail?: boolean;
}

/** The outline of a belly, in percent of its size: round, with room for columns in its corners. */
const ROUND = Array.from({ length: 64 }, (_, i) => {
  const turn = (i * Math.PI) / 32;
  const bend = (way: number) => 50 + 50 * Math.sign(way) * Math.abs(way) ** 0.56;
  return { x: bend(Math.cos(turn)), y: bend(Math.sin(turn)) };
});
/** The width of the belly round its columns, in pixels. */
const FAT = 10;

/** The belly of the slim hero, in pixels. */
const BELLY = { width: 220, height: 210 };
/** Places, sizes and scales from the middle of the hero's feet. `turn` is the angle of the arm on the left. */
interface Stand {
  body: Spot & { scale: number };
  face: Spot & { size: number };
  gift: Spot & { size: number };
  arm: Spot & { turn?: number };
}

/** The slim hero with its gift, by what it does with it. */
const STANDS: Record<'held' | 'boarded' | 'worn', Stand> = {
  held: {
    body: { x: 0, y: 0, scale: 1.1 },
    face: { x: 0, y: -284, size: 236 },
    gift: { x: 0, y: -100, size: 196 },
    arm: { x: -96, y: -112 },
  },
  boarded: {
    body: { x: 32, y: -68, scale: 0.62 },
    face: { x: 32, y: -254, size: 184 },
    gift: { x: 0, y: -126, size: 290 },
    arm: { x: -40, y: -166 },
  },
  worn: {
    body: { x: 0, y: 0, scale: 0.84 },
    face: { x: 0, y: -214, size: 220 },
    gift: { x: 0, y: -318, size: 164 },
    arm: { x: -96, y: -180 },
  },
};

/** The largest size of a ridden gift, and the greatest height of its seat, in pixels. */
const RIDDEN = { size: 290, seat: 144 };

/** Seats the hero on a gift. One hand reaches for the handlebar, the steam dome or the neck. */
function ride({ aside, high }: Seat): Stand {
  const size = Math.min(RIDDEN.size, RIDDEN.seat / high);
  const [x, y] = [aside * size, -high * size];
  return {
    body: { x, y, scale: 0.56 },
    face: { x, y: y - 163, size: 160 },
    gift: { x: 0, y: -0.425 * size, size },
    arm: { x: x - 56, y: y - 68, turn: -60 },
  };
}

const standOf = (way: Way) => (typeof way === 'string' ? STANDS[way] : ride(way));

/** The slim hero that has given all its coins away. */
const ALONE: Omit<Stand, 'gift'> = {
  body: { x: 0, y: 0, scale: 0.9 },
  face: { x: 0, y: -238, size: 196 },
  arm: { x: -98, y: -176 },
};

const WAVE = { y: -26, width: 300 };

type Gift = Parameters<typeof dreamOf>[0];

export class Hero {
  private readonly fat: readonly Phaser.GameObjects.GameObject[];
  private readonly belly: Phaser.GameObjects.Polygon;
  readonly face: Face;
  private wished?: ReturnType<typeof dreamOf>;

  constructor(
    private readonly stage: Stage<'coins'>,
    private readonly name: HeroName,
    { left, right, top, floor, hasTail = false }: Body,
    head: Spot & { size: number },
  ) {
    stage.still();
    const [skin, shade] = COATS[name];
    const legs = stage.add(stage.scene.add.graphics());
    for (const [i, x] of [left + 46, left + 116, right - 116, right - 46].entries())
      legs.fillStyle(i % 3 ? shade : skin).fillRoundedRect(x - 25, floor - 22, 50, 44, 16);
    const tail = stage
      .oval(left + 2, top + 62, 92, 20, shade)
      .setAngle(52)
      .setVisible(hasTail);
    this.belly = stage
      .add(stage.scene.add.polygon((left + right) / 2, (top + floor) / 2, ROUND, skin))
      .setDisplaySize(right - left + 2 * FAT, floor - top + 2 * FAT);
    // The neck, between the back and a head beside it.
    const neck = stage
      .oval((right + head.x) / 2, head.y - 0.08 * head.size, 1.05 * head.size, 0.72 * head.size, skin)
      .setAngle(18)
      .setVisible(head.x > right);
    this.fat = [legs, tail, this.belly, neck];
    this.face = new Face(stage, `face-${name}`, head, head.size);
  }

  look(at: Spot) {
    this.face.look(at);
  }

  get mouth(): Spot {
    const { x, y, displayWidth } = this.face;
    return { x, y: y + 0.25 * displayWidth };
  }

  /** Bites a coin that is too large for the payment into ten. */
  async bite(coin: Thing, column: Column, lower: Column) {
    this.look(coin);
    await column.change(coin, lower, this.mouth);
    this.look(lower.well);
  }

  cheer() {
    this.face.cheer();
  }

  wish(gift: Gift, bubble: Spot & { radius: number }) {
    this.wished = dreamOf(gift, bubble, { x: bubble.x, y: this.face.y });
    this.stage.add(this.wished.bubble);
    this.stage.box.bringToTop(gift);
  }

  /** Enlarges the wish and moves it to where there is room now. */
  dream({ x, y }: Spot) {
    const { bubble, gift } = this.wished!;
    for (const thing of [bubble, gift])
      void this.stage.tween(thing, { x, y, scale: 2.4 * thing.scale }, 400, 'Back.easeOut');
  }

  /** Gives the hero what it wished for. It keeps its coins and holds the gift beside its head. */
  holdGift() {
    const { stage, name, face, belly } = this;
    const { gift, bubble } = this.wished!;
    const [skin, shade] = COATS[name];
    bubble.destroy();
    const width = belly.displayWidth;
    const size = Math.min(116, 0.5 * width);
    const [x, y] = [belly.x - 0.25 * width, belly.y - belly.displayHeight / 2 + 14];
    stage.box.bringToTop(gift);
    void stage.tween(face, { x: belly.x + 0.16 * width }, 380, 'Back.easeOut');
    void stage.tween(gift, { x, y: y - 0.46 * size, displayWidth: size, displayHeight: size }, 380, 'Back.easeOut');
    // The arm round the gift.
    const arm = stage.oval(x + 0.3 * size, y - 0.24 * size, 0.62 * size, 0.24 * size, mix(skin, shade, 0.35));
    void stage.tween(arm.setAngle(14).setScale(0), { scale: 1 }, 380, 'Back.easeOut');
    face.cheer();
  }

  /** Puts the hero on a spot, slim and without its coins. */
  stand({ x, y }: Spot) {
    const { stage, name, fat, belly, face, wished } = this;
    const [skin, shade] = COATS[name];
    const way = wished && wayOf(wished.gift.name);
    const at = way ? standOf(way) : ALONE;
    const on = stage.part(x, y);
    const slim = on.part(belly.x - x, belly.y + belly.displayHeight / 2 - y);
    const { width, height } = BELLY;
    for (const side of [-1, 1]) slim.oval(side * 56, -12, 84, 34, shade);
    slim.oval(0, -height / 2 - 8, width, height, skin);
    slim.oval(0, -height / 2 + 6, 0.66 * width, 0.7 * height, mix(skin, PALETTE.paper, 0.4));
    slim.box.setScale(belly.displayWidth / width, belly.displayHeight / height);
    for (const thing of fat) thing.destroy();
    if (way) this.receive(on, way);
    on.adopt(face);
    sound('pop');
    void stage.tween(slim.box, at.body, 380, 'Back.easeOut');
    // One arm holds the gift, the other one waves.
    const { x: armX, y: armY, turn = 24 } = at.arm;
    for (const side of [1, -1]) {
      const arm = on
        .oval(at.body.x + side * (armX - at.body.x), armY, 108, 40, mix(skin, shade, 0.35))
        .setAngle(side > 0 ? turn : -24);
      void stage.tween(arm.setScale(0), { scale: 1 }, 380, 'Back.easeOut');
    }
    void face.come(at.face, at.face.size);
  }

  private receive(on: Surface<'coins'>, way: Way) {
    const { gift, bubble } = this.wished!;
    bubble.destroy();
    // The gift may still be growing.
    this.stage.halt(gift);
    on.adopt(gift);
    const { x, y, size } = standOf(way).gift;
    const isRidden = typeof way !== 'string';
    if (isRidden && !way.isInside) on.box.sendToBack(gift);
    // A boat lies in the sea, behind a wave.
    if (this.stage.place === 'harbour-sea' && way === 'boarded') {
      on.oval(0, WAVE.y, WAVE.width, 30, PALETTE.paper);
      on.oval(0, WAVE.y + 7, WAVE.width + 8, 36, PALETTE.water);
    }
    void this.stage
      .tween(gift, { x, y, displayWidth: size, displayHeight: size }, 380, 'Back.easeOut')
      .then(() => enliven(isRidden || way === 'boarded' ? on.box : gift, 'rocks'));
  }
}
