// The sheep of a meadow. It waits beside the figure until the fence is closed, or grazes there while the child draws the fence.
import { distance } from '../../maths/plane';
import { SHORT_PAPER } from '../../widgets/look/paper';
import { enliven } from '../../widgets/stage/life';
import type { Spot, Stage } from '../../widgets/stage/stage';

/** The least room for a sheep beside the figure, in pixels. */
const ROOM = { width: 192, height: 154 };
/** The scale of a sheep that grazes where the child draws a fence round it, as a multiple of its usual one. */
const GRAZING = 1.7;
/** How far away from it the lambs graze, in squares, more or less. */
const LAMBS = { away: 1.85, about: 0.6 };

/** The figure on the screen, in pixels. */
interface Figure {
  width: number;
  height: number;
  /** The side of a square. */
  unit: number;
  /** The middles of the squares, and the one that stays free for a number. */
  squares: readonly Spot[];
  centre: Spot;
}

export class Sheep {
  readonly picture: Phaser.GameObjects.Image;
  private readonly scale: number;
  private readonly lambs: Phaser.GameObjects.Image[] = [];

  constructor(
    private readonly stage: Stage<'area'>,
    private readonly figure: Figure,
  ) {
    this.picture = enliven(stage.picture('sheep', 0, 0, Math.min(112, figure.unit * 1.1)), 'sways');
    this.scale = this.picture.scale;
  }

  /** The spot beside the figure, if there is room. */
  private get outside(): Spot | undefined {
    const { x, y, width, height } = SHORT_PAPER;
    const { width: wide, height: high } = this.figure;
    if (width - wide > ROOM.width) return { x: x - (width + wide) / 4, y };
    if (height - high > ROOM.height) return { x, y: y + (height + high) / 4 };
    return undefined;
  }

  /** Grazes in the middle of the paper, with its lambs around it. */
  graze() {
    const { figure, picture, stage } = this;
    const { squares, unit } = figure;
    picture.setPosition(SHORT_PAPER.x, SHORT_PAPER.y).setScale(GRAZING * this.scale);
    const near = squares.filter(spot => Math.abs(distance(spot, SHORT_PAPER) / unit - LAMBS.away) < LAMBS.about);
    for (const { x, y } of new Set([0, 0.5, 1].flatMap(part => near[Math.floor(part * (near.length - 1))] ?? []))) {
      const lamb = stage.picture('sheep', x, y, 0.8 * unit).setFlipX(x > SHORT_PAPER.x);
      this.lambs.push(enliven(lamb, 'sways'));
    }
  }

  /** The lambs run away while the fence is still open. */
  private scatter() {
    for (const lamb of this.lambs.splice(0)) {
      void this.stage.tween(lamb.setFlipX(true), { x: -60 }, 600, 'Quad.easeIn').then(() => lamb.destroy());
    }
  }

  /** Goes out of the figure, whose squares are counted. Without room beside it, the sheep leaves. */
  goOut(ms = 500) {
    this.scatter();
    const { outside, picture } = this;
    picture.setScale(this.scale).setVisible(!!outside);
    if (ms && outside) void this.stage.glide(picture, outside, ms);
    else picture.setPosition(outside?.x, outside?.y);
  }

  /** Runs in before the fence is closed, and leaves the middle free. Where four squares are free, the sheep is larger. */
  goIn(ms = 700) {
    this.scatter();
    const { stage, picture } = this;
    const { squares, centre, unit } = this.figure;
    const off = (spot: Spot) => distance(spot, centre);
    const farthest = (spots: readonly Spot[]): Spot | undefined =>
      [...spots].sort((one, other) => off(other) - off(one))[0];
    const isFree = ({ x, y }: Spot) => squares.some(spot => distance(spot, { x, y }) < 1) && off({ x, y }) > 1;
    const wide = farthest(
      squares
        .filter(({ x, y }) => [0, unit].every(dx => [0, unit].every(dy => isFree({ x: x + dx, y: y + dy }))))
        .map(({ x, y }) => ({ x: x + unit / 2, y: y + unit / 2 })),
    );
    const to = wide ?? farthest(squares) ?? { x: centre.x + unit, y: centre.y + 1.15 * unit };
    picture.setScale((wide ? 1.5 : 1) * this.scale);
    if (ms && picture.visible) void stage.glide(picture, to, ms);
    else picture.setPosition(to.x, to.y).setVisible(true);
  }
}
