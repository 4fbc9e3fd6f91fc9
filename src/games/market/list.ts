// The shopping list behind its button: what is done is grey, what comes next is marked.
import type { Stage, Thing } from '../../widgets/stage';
import type { Surface } from '../../widgets/surface';
import type { Purchase } from './trip';

const BUTTON = { x: 590, y: 96 };
const CELL = { x: 116, y: 118, width: 192, height: 88 };

export class ShoppingList {
  private readonly paper: Surface<'market'>;
  private readonly button: Thing;

  constructor(
    private readonly stage: Stage<'market'>,
    private readonly list: readonly Purchase[],
  ) {
    this.paper = stage.part() as Surface<'market'>;
    this.isOpen = false;
    const button = stage.picture('list', BUTTON.x, BUTTON.y);
    this.button = button;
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

  putAway() {
    this.paper.box.destroy();
    this.button.destroy();
  }

  /** The child reads it once; then it goes behind its button. */
  async present() {
    const { stage, paper } = this;
    stage.box.bringToTop(paper.box);
    this.isOpen = true;
    await stage.pause(2500);
    await stage.tween(paper.box, { ...BUTTON, scale: 0 }, 400);
    this.isOpen = false;
    paper.box.setPosition(0, 0).setScale(1);
  }

  /** So many of the purchases are done. The first entry is the full wallet. */
  show(done: number) {
    const { paper, list } = this;
    paper.clear();
    paper.rect(308, 204, 592, 292, 0xffffff, 24).setStrokeStyle(4, 0x2f6fb0);
    for (const [i, entry] of [undefined, ...list].entries()) {
      const [x, y] = [CELL.x + (i % 3) * CELL.width, CELL.y + Math.floor(i / 3) * CELL.height];
      const isNext = i === done + 1;
      const cell = paper.rect(x, y, CELL.width - 10, CELL.height - 10, isNext ? 0xfff6d8 : 0xffffff, 14);
      if (isNext) cell.setStrokeStyle(4, 0xe39a12);
      const marks = [
        paper.picture(
          entry ? (entry.bought === 'rickshaw' ? 'rickshaw' : `good-${entry.bought}`) : 'wallet',
          x - 34,
          y,
          64,
        ),
        ...(entry ? [paper.text(x + 38, y, `× ${entry.count}`, 36)] : []),
      ];
      if (i <= done) for (const mark of marks) mark.setAlpha(0.3);
    }
  }
}
