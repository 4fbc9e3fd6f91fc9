// A cat as a magician, with a friend in its top hat. The friend comes out after a right answer.
import { Friend } from '../../widgets/friends/friend';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import { TRICKS } from './tricks';

const PLACE = { x: 760, y: 526 };
const SIZE = 330;
/** The brim of the hat, measured from the cat's middle. The hat stands upside down beside the cat. */
const BRIM = { x: -122, y: 26 };
/** The wand in the cat's paw, and when the cat raises it. */
const WAND = { x: 88, y: 74, angle: 28 };
const RAISED = { x: 122, y: -18, angle: 8 };
const TRICK = { x: 612, y: 206, size: 150, hidden: 104 };

export class Magician {
  private readonly cat: Friend;
  private readonly name: (typeof TRICKS)[number];
  private readonly trick: Phaser.GameObjects.Image;
  private readonly wand: Phaser.GameObjects.Image;

  /** Draws the cat. `turn` decides which friend already looks out of the hat. */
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
    stage.adopt(trick);
    stage.repaint(trick, `trick-${name}-glad`);
    cat.isGlad = true;
    void stage.tween(wand, RAISED, 200);
    sound('pop');
    const scale = (trick.scale * TRICK.size) / TRICK.hidden;
    await stage.tween(trick, { x: TRICK.x, y: TRICK.y, scale }, 420, 'Back.easeOut');
  }
}
