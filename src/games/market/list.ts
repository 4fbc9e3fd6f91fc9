// The shopping list behind its button, from the ride there to the ride home: what comes next is marked, the rest is pale.
import { PALETTE } from '../../colours';
import type { Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Purchase } from './trip';

const BUTTON = { x: 590, y: 96 };
/** The first cell of the list, in pixels. The last column ends beside the button. */
const CELL = { x: 106, y: 118, width: 178, height: 88 };

export class ShoppingList {
  private readonly paper: Surface<'market'>;

  constructor(
    private readonly stage: Stage<'market'>,
    private readonly list: readonly Purchase[],
  ) {
    this.paper = stage.part();
    this.isOpen = false;
    const button = stage.picture('list', BUTTON.x, BUTTON.y);
    stage.meanwhile({ tap: [button] }, () => {
      this.isOpen = !this.isOpen;
      stage.box.bringToTop(this.paper.box);
      stage.box.bringToTop(button);
    });
  }

  get isOpen() {
    return this.paper.box.visible;
  }
  set isOpen(isOpen: boolean) {
    this.paper.box.setVisible(isOpen);
  }

  /** Shows the list for a while. Then it goes behind its button. */
  async present() {
    const { stage, paper } = this;
    stage.box.bringToTop(paper.box);
    this.isOpen = true;
    await stage.pause(2500);
    await stage.tween(paper.box, { ...BUTTON, scale: 0 }, 400);
    this.isOpen = false;
    paper.box.setPosition(0, 0).setScale(1);
  }

  /** Closes the list and marks its entries: the first `done` are paid, and the next `now` stand out. */
  turnTo(done: number, now = 1) {
    this.isOpen = false;
    const { paper, list } = this;
    paper.clear();
    paper.rect(308, 204, 592, 292, PALETTE.paper, 24).setStrokeStyle(4, PALETTE.bar);
    for (const [i, { bought, count }] of list.entries()) {
      const [x, y] = [CELL.x + (i % 3) * CELL.width, CELL.y + Math.floor(i / 3) * CELL.height];
      const isNow = i >= done && i < done + now;
      const cell = paper.rect(x, y, CELL.width - 10, CELL.height - 10, isNow ? PALETTE.sunPale : PALETTE.paper, 14);
      if (isNow) cell.setStrokeStyle(4, PALETTE.sunDark);
      const marks =
        bought === 'km' || bought === 'seat'
          ? [paper.picture('rickshaw', x, y, 72).setFlipX(i > 0)]
          : [paper.picture(`good-${bought}`, x - 34, y, 64), paper.text(x + 38, y, `× ${count}`, 36)];
      if (!isNow) for (const mark of marks) mark.setAlpha(0.5);
      if (i < done) paper.picture('tick', x + 68, y + 24, 30);
    }
  }
}
