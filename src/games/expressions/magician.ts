// A cat has something in its top hat, and asks for a card. When it is the right one, it comes out.
import { Friend } from '../../widgets/friends/friend';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import { TRICKS } from './tricks';

const PLACE = { x: 760, y: 526 };
const SIZE = 330;
/** The hat stands beside the cat on its head; its brim is seen from the cat's middle. */
const BRIM = { x: -122, y: 26 };
/** In its paw, and when that is up. */
const WAND = { x: 88, y: 74, angle: 28 };
const RAISED = { x: 122, y: -18, angle: 8 };
const TRICK = { x: 612, y: 206, size: 150, hidden: 104 };

export class Magician {
  private readonly cat: Friend;
  private readonly name: (typeof TRICKS)[number];
  private readonly trick: Phaser.GameObjects.Image;
  private readonly wand: Phaser.GameObjects.Image;

  /** Each time it is something else that looks out already. */
  constructor(
    private readonly stage: Stage<'expressions'>,
    turn: number,
  ) {
    this.cat = new Friend(stage, 'cat', PLACE, SIZE);
    this.name = TRICKS[turn % TRICKS.length];
    this.trick = stage.picture(`trick-${this.name}`, BRIM.x, BRIM.y - 14, TRICK.hidden);
    const hat = stage.picture('hat', BRIM.x, BRIM.y).setOrigin(0.5, 1).setAngle(180);
    this.wand = stage.picture('star-wand', WAND.x, WAND.y).setAngle(WAND.angle);
    this.cat.add([this.wand, stage.picture('bow-tie', 0, 88, 72), enliven(this.trick, 'bobs'), hat]);
  }

  async conjure() {
    const { stage, cat, name, trick, wand } = this;
    stage.scene.tweens.killTweensOf(trick);
    stage.adopt(trick);
    stage.repaint(trick, `trick-${name}-glad`);
    cat.isGlad = true;
    void stage.tween(wand, RAISED, 200);
    sound('pop');
    const scale = (trick.scale * TRICK.size) / TRICK.hidden;
    await stage.tween(trick, { x: TRICK.x, y: TRICK.y, scale }, 420, 'Back.easeOut');
  }
}
