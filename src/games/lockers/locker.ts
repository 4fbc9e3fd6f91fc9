// A locker with something in it. Its dial turns and its door opens when the number is right.
import { Eyes } from '../../widgets/friends/eyes';
import { Friend } from '../../widgets/friends/friend';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Digits } from './numbers';
import type { Treasure } from './treasures';

const SIZE = { width: 576, height: 476 };
const EYES = { y: -98, size: 2 };
/** The place of a locker that is as large as the screen allows. All lockers are there when they open. */
const NEAR = { x: 306, y: 294, height: 470 };
/** The middle of the dial beside the strips, from the middle of the locker. */
const ASIDE = { x: -150, y: 120 };
/** The feet and the size of the squirrel beside a locker that is near. */
const SQUIRREL = { x: 680, y: 436, size: 226 };
/** The squirrel at the end, in the open locker. */
const INSIDE = { x: 482, y: 482, size: 230 };
const DOOR = { width: 560, left: -280, rim: 22 };

export class Locker {
  /** The surface of the door. Places on it count from the middle of the locker. */
  readonly on: Surface<'lockers'>;
  private readonly scale: number;
  private readonly door: Thing & { displayWidth: number };
  /** The face of the locker, with the dial as its nose. */
  private readonly face: Thing;
  private readonly dial: Thing;
  private readonly treasure: Phaser.GameObjects.Image;

  constructor(
    private readonly stage: Stage<'lockers'>,
    treasure: Treasure,
    { at: { x, y, height } = NEAR, dial = ASIDE, squirrel: { size, ...feet } = SQUIRREL } = {},
  ) {
    const on = stage.part(x, y) as Surface<'lockers'>;
    const scale = height / SIZE.height;
    this.on = on;
    this.scale = scale;
    on.picture('locker-inside', 0, 0, SIZE.width * scale);
    this.treasure = on.picture(`treasure-${treasure}`, 0, 86 * scale, 250 * scale);
    this.door = on.picture('locker-door', DOOR.left * scale, 0, DOOR.width * scale).setOrigin(0, 0.5);
    const face = on.part(dial.x * scale, dial.y * scale);
    face.add(new Eyes(stage, EYES.y * scale, EYES.size * scale));
    this.dial = face.picture('dial', 0, 0, 124 * scale);
    face.picture('mouth', 0, 86 * scale, 90 * scale);
    this.face = face.box;
    on.box.setSize(SIZE.width * scale, height);
    const friend = new Friend(stage, 'squirrel', feet, size).wish(stage.picture(`treasure-${treasure}`, 0, 0), 'there');
    friend.party = INSIDE;
  }

  get box(): Thing {
    return this.on.box;
  }

  /** Returns the places of the strips, which stand like stairs with their ones below each other. */
  stairs(digits: Digits): { cell: number; ones: Spot[] } {
    const { rim } = DOOR;
    const inside = (SIZE.height - 2 * rim) * this.scale;
    const cell = Math.floor(inside / digits.length);
    const x = (DOOR.width / 2 - rim) * this.scale - cell / 2;
    return { cell, ones: digits.map((_, i) => ({ x, y: (i + 0.5) * cell - inside / 2 })) };
  }

  async turn() {
    const { stage, dial } = this;
    sound('spin');
    await stage.tween(dial, { angle: 70 }, 900);
    await stage.pause(300);
    sound('snap');
    await stage.tween(dial, { angle: -50 }, 700);
  }

  /** Turns the dial a little. It springs back, since the number is wrong. */
  async rattle() {
    const { stage, dial } = this;
    sound('snap');
    await stage.tween(dial, { angle: 25 }, 160);
    await stage.tween(dial, { angle: 0 }, 240, 'Bounce.easeOut');
  }

  /** Brings the locker near, with all that lies on its door. */
  comeNear(onDoor: readonly Thing[]) {
    for (const thing of onDoor) this.on.adopt(thing);
    const { x, y, height } = NEAR;
    return this.stage.tween(this.box, { x, y, scale: height / (SIZE.height * this.scale) }, 400);
  }

  /** Moves the face to the free place beside the strips. */
  makeRoom() {
    return this.stage.glide(this.face, { x: ASIDE.x * this.scale, y: ASIDE.y * this.scale }, 400);
  }

  async open() {
    const { stage, door, treasure, face } = this;
    face.destroy();
    sound('crack');
    await stage.tween(door, { displayWidth: 34 * this.scale }, 450);
    await stage.tween(treasure, { scale: treasure.scaleX * 1.15 }, 250, 'Back.easeOut');
  }
}
