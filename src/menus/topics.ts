// A domain of a grade: a column of topics, each with the numbered tiles of its games.
import type * as Phaser from 'phaser';
import { session } from '../app/session';
import { gamesIn, type Listed } from '../catalogue';
import { TOPICS } from '../catalogue/topics';
import { startGame } from '../levels/demo';
import { PALETTE } from '../widgets/colours';
import { shrink } from '../widgets/letters';
import { withBar } from '../widgets/patience';
import type { Surface } from '../widgets/surface';
import { domainScreenOf, type domainsOf, type Grade } from './domains';
import { Menu } from './menu';
import { Scroll } from './scroll';

const COLORS = [
  { rim: PALETTE.plus, dark: PALETTE.plusDark, pale: PALETTE.plusPale, ink: PALETTE.plusDark },
  { rim: PALETTE.go, dark: PALETTE.goDark, pale: PALETTE.goPale, ink: PALETTE.goDark },
  { rim: 0xf59a3c, dark: 0xbf5b00, pale: 0xffebd2, ink: 0xbf5b00 },
  { rim: PALETTE.blue, dark: PALETTE.bar, pale: 0xe3f1fd, ink: PALETTE.bar },
  { rim: 0xb588dd, dark: 0x7a45ad, pale: 0xf1e8fa, ink: 0x7a45ad },
];

const TOP = 64;
const GAP = 12;
const PER_ROW = 7;
const STEP = 126;
const TITLE = 46;
/** The screen below the bar, and the height of the mark's way beside the column. */
const BOTTOM = 540;
const VIEW = 460;

export class TopicColumn extends Menu {
  private scroll!: Scroll;

  constructor(
    private readonly grade: Grade,
    private readonly domain: ReturnType<typeof domainsOf>[number],
  ) {
    super(domain.screen);
  }

  protected build() {
    session.menu = this.domain.screen;
    this.surface.rect(480, 270, 960, 540, PALETTE.ground);
    const column = this.surface.part();
    const boxes: { box: Phaser.GameObjects.Container; height: number }[] = [];
    const move = (y: number) => {
      // What is out of sight costs no time.
      for (const { box, height } of boxes) box.setVisible(box.y + y < BOTTOM && box.y + y + height > 0);
      mark.y = TOP + (VIEW - mark.height) * (y / this.scroll.lowest || 0);
    };
    this.scroll = new Scroll(this, column.box, move);

    const tiles = gamesIn(this.domain.screen);
    let top = TOP;
    for (const topic of TOPICS) {
      const there = tiles.filter(({ place }) => place.topic === topic);
      if (!there.length) continue;
      const height = TITLE + STEP * Math.ceil(there.length / PER_ROW) + GAP;
      const part = column.part(0, top);
      part.rect(466, height / 2, 908, height, PALETTE.paper, 28);
      this.topic(part, there, COLORS[boxes.length % COLORS.length]);
      boxes.push({ box: part.box, height });
      top += height + GAP;
    }

    this.scroll.lowest = Math.min(0, BOTTOM - top);
    const mark = this.mark(VIEW / (VIEW - this.scroll.lowest));
    move(0);
    this.title(this.words(this.domain.title), domainScreenOf(this.grade));
  }

  /** The title and the tiles of one topic. */
  private topic(part: Surface<'menus'>, tiles: readonly Listed[], { rim, dark, pale, ink }: (typeof COLORS)[number]) {
    const title = part.text(38, 27, this.words(tiles[0].place.topic), { size: 26, color: ink });
    shrink(title.setOrigin(0, 0.5), 840);
    for (const [i, tile] of tiles.entries()) {
      const x = 88 + STEP * (i % PER_ROW);
      const y = TITLE + 66 + STEP * Math.floor(i / PER_ROW);
      const frame = part.rect(x, y, 106, 106, pale, 22).setStrokeStyle(4, rim);
      part.picture(`tile-${tile.game.picture}`, x, y + 2, 82);
      part.disc(x + 42, y - 42, 18, dark).setStrokeStyle(3, PALETTE.paper);
      part.text(x + 42, y - 42, this.words(tile.place.number) || tile.place.number, { size: 21, color: PALETTE.paper });
      this.scroll.onTap(frame, () => void withBar(this, startGame(this, tile)));
    }
  }

  /** Tells beside the column which share of it is in view. */
  private mark(share: number) {
    if (share < 1) this.surface.rect(942, TOP + VIEW / 2, 8, VIEW, PALETTE.shelf, 4);
    const mark = this.surface.rect(942, TOP, 8, VIEW * share, PALETTE.bar, 4).setOrigin(0.5, 0);
    return mark.setVisible(share < 1);
  }
}
