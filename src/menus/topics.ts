// A domain of a grade: a column of topics, each with the numbered tiles of its games.
import type * as Phaser from 'phaser';
import { session } from '../app/session';
import { picturesHere } from '../app/sheet';
import { gamesIn, type Listed } from '../catalogue';
import { TOPICS } from '../catalogue/topics';
import { startGame } from '../levels/demo';
import { PALETTE } from '../widgets/colours';
import { withBar } from '../widgets/patience';
import type { Surface } from '../widgets/surface';
import { type Domain, domainScreenOf, domainsOf, type Grade } from './domains';
import { type Coat, coatOf, Menu, PAGE } from './menu';
import { Scroll } from './scroll';

const WIDE = PAGE.right - PAGE.left;
const HIGH = PAGE.low - PAGE.top;
const TITLE = 44;
const GAP = 14;
/** How many tiles lie in a row: as few as find room on the page. Of many games more than five would be too small. */
const IN_ROW = [2, 3, 4, 5];

interface Topic {
  title: string;
  tiles: readonly Listed[];
}

export class TopicColumn extends Menu {
  private scroll!: Scroll;
  private inRow = 0;
  /** From one tile to the next. */
  private step = 0;

  constructor(
    private readonly grade: Grade,
    private readonly domain: Domain,
  ) {
    super(domain.screen);
  }

  protected build() {
    const { screen, tree, title } = this.domain;
    session.menu = screen;
    this.under(tree, this.grade);
    const column = this.surface.part();
    const boxes: { box: Phaser.GameObjects.Container; height: number }[] = [];
    const move = (y: number) => {
      // What is out of sight costs no time.
      for (const { box, height } of boxes) box.setVisible(box.y + y < PAGE.low && box.y + y + height > 0);
      mark.y = PAGE.top + (HIGH - GAP - mark.height) * (y / this.scroll.lowest || 0);
    };
    this.scroll = new Scroll(this, column.box, move);

    const topics = topicsOf(screen);
    let top = PAGE.top + Math.max(0, HIGH - this.divide(topics)) / 2;
    const place = domainsOf(this.grade).findIndex(domain => domain.screen === screen);
    for (const [i, topic] of topics.entries()) {
      const part = column.part(PAGE.left, top);
      this.topic(part, topic, coatOf(place + i));
      const height = this.heightOf(topic);
      boxes.push({ box: part.box, height });
      top += height;
    }

    this.scroll.lowest = Math.min(0, PAGE.low - top);
    const mark = this.mark(HIGH / (HIGH - this.scroll.lowest));
    move(0);
    this.title(this.words(title), domainScreenOf(this.grade));
  }

  /** Makes the tiles as large as the page allows, and tells how high the column is then. */
  private divide(topics: readonly Topic[]): number {
    let high = 0;
    for (this.inRow of IN_ROW) {
      this.step = (WIDE + GAP) / this.inRow;
      high = topics.reduce((sum, topic) => sum + this.heightOf(topic), 0);
      if (high <= HIGH) break;
    }
    return high;
  }

  private heightOf({ tiles }: Topic) {
    return TITLE + this.step * Math.ceil(tiles.length / this.inRow) + GAP;
  }

  /** The title and the tiles of one topic. */
  private topic(part: Surface<'menus'>, { title, tiles }: Topic, { wall, dark }: Coat) {
    this.plate(part, 18, title, dark, WIDE);
    const size = this.step - GAP;
    for (const [i, { game, place }] of tiles.entries()) {
      const x = size / 2 + this.step * (i % this.inRow);
      const y = TITLE + size / 2 + this.step * Math.floor(i / this.inRow);
      const frame = part.rect(x, y, size - 6, size - 6, wall, 0.1 * size + 10).setStrokeStyle(6, PALETTE.paper);
      const draw = () => part.picture(`tile-${game.picture}`, x, y + 2, 0.82 * size);
      if (part.box.y + y - size / 2 < PAGE.low) draw();
      // The screen opens without what is further down.
      else void this.here(picturesHere()).then(draw);
      const [right, up] = [x + size / 2 - 14, y - size / 2 + 14];
      part.disc(right, up, 18, dark).setStrokeStyle(3, PALETTE.paper);
      part.text(right, up, this.words(place.number) || place.number, { size: 21, color: PALETTE.paper });
      this.scroll.onTap(frame, () => void withBar(this, startGame(this, tiles[i])));
    }
  }

  /** Tells beside the column which share of it is in view. */
  private mark(share: number) {
    const high = HIGH - GAP;
    if (share < 1) this.surface.rect(944, PAGE.top + high / 2, 10, high, PALETTE.paper, 5).setAlpha(0.5);
    const mark = this.surface.rect(944, PAGE.top, 10, high * share, PALETTE.bar, 5).setOrigin(0.5, 0);
    return mark.setVisible(share < 1);
  }
}

const topicsOf = (screen: Domain['screen']): Topic[] => {
  const all = gamesIn(screen);
  return TOPICS.map(title => ({ title, tiles: all.filter(({ place }) => place.topic === title) })).filter(
    ({ tiles }) => tiles.length,
  );
};
