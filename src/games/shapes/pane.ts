// A window in which a friend appears. Only what is inside the frame is seen.
import * as Phaser from 'phaser';
import type { Spot } from '../../maths/plane';
import { boxOf } from '../../maths/polygons';
import type { Draw } from '../../widgets/fractions/piece';
import type { FriendName } from '../../widgets/friends/kinds';
import type { Stage } from '../../widgets/stage/stage';

type DrawPane = Draw<Phaser.GameObjects.Container>;
const { renderCanvas: drawAll } = Phaser.GameObjects.Container.prototype as unknown as { renderCanvas: DrawPane };

const ROOM = 0x463a6e;
/** The height of a friend, as a multiple of the way from the middle of the window to its frame. */
const FACE = 3;

export class Pane extends Phaser.GameObjects.Container {
  private readonly frame: Path2D;

  constructor(
    scene: Phaser.Scene,
    private readonly outline: readonly Spot[],
  ) {
    super(scene);
    this.frame = new Path2D(`M${outline.map(({ x, y }) => `${x} ${y}`).join('L')}Z`);
  }

  readonly renderCanvas: DrawPane = (renderer, pane, camera, parent) => {
    const pen = renderer.currentContext;
    pen.save();
    Phaser.GameObjects.GetCalcMatrix(this, camera, parent).calc.setToContext(pen);
    pen.clip(this.frame);
    drawAll(renderer, pane, camera, parent);
    pen.restore();
  };

  /** Lets a friend come up until its whole face is seen in the window. */
  open(stage: Stage, name: FriendName) {
    const { x, y, width, height } = boxOf(this.outline);
    const room = Math.min(...this.outline.map(({ x, y }) => Math.hypot(x, y)));
    const size = FACE * room;
    const friend = stage.picture(`friend-${name}-glad`, 0, size, size);
    this.add([stage.scene.add.rectangle(x, y, width, height, ROOM), friend]);
    return stage.tween(friend, { y: 0.12 * size }, 350, 'Back.easeOut');
  }
}
