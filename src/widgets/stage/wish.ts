// Shows what a ground wishes for beside the task, and lets it come with the right answer.
import type * as Phaser from 'phaser';
import { type FamilyName, textureOf } from '../../app/pictures';
import { lookOn } from '../look/looks';
import type { LiveSurface } from './liveSurface';
import type { PictureName } from './surface';
import { type Act, type Pose, WISHES, wakes } from './wishes';

export interface Wish {
  /** Called with the right answer. Later calls do nothing. */
  come(): void;
}

export function layWish(stage: LiveSurface, family: FamilyName, ground: string): Wish {
  const { cat } = lookOn(ground);
  const wishes = [...(cat ? [wakes(`cat-${cat.fur}-awake`, [cat.x, cat.y])] : []), ...(WISHES[ground] ?? [])];
  // An older pack may lack a picture.
  const acts = wishes.filter(({ picture }) => textureOf(family, picture));
  const actors = acts.map(act => new Actor(stage.picture(act.picture as PictureName, 0, 0), act));
  return {
    come() {
      for (const actor of actors.splice(0)) void actor.come(stage);
    },
  };
}

class Actor {
  private done = 0;
  private readonly scale: number;

  constructor(
    private readonly picture: Phaser.GameObjects.Image,
    private readonly act: Act,
  ) {
    this.scale = picture.scale;
    this.way = 0;
  }

  /** How far the picture has come, from 0 to 1. */
  get way() {
    return this.done;
  }
  set way(way: number) {
    this.done = way;
    const { from, to, leap } = this.act;
    const between = (part: keyof Pose) => from[part] + (to[part] - from[part]) * way;
    this.picture.setPosition(between('x'), between('y') - 4 * leap * way * (1 - way));
    this.picture
      .setAngle(between('turn'))
      .setScale(this.scale * between('size'))
      .setAlpha(between('alpha'));
  }

  async come(stage: LiveSurface) {
    const { after, ms, ease } = this.act;
    await stage.pause(after);
    await stage.tween(this as never, { way: 1 }, ms, ease);
  }
}
