// A domain of a grade: a column of topics, each with the numbered tiles of its games.
import type * as Phaser from 'phaser';
import { session } from '../app/session';
import { type Tile, tilesOf } from '../catalogue';
import { TOPICS } from '../catalogue/topics';
import type { Surface } from '../widgets/surface';
import { domainScreenOf, type domainsOf, type Grade } from './domains';
import { Menu, shrink } from './menu';
import { Scroll } from './scroll';
import { startGame } from './start';

const COLORS = [
  { rim: 0xe5508f, dark: 0xb93470, pale: 0xfce4ee, ink: '#B93470' },
  { rim: 0x3fb34f, dark: 0x2c8a3b, pale: 0xdff5e0, ink: '#2C8A3B' },
  { rim: 0xf59a3c, dark: 0xbf5b00, pale: 0xffebd2, ink: '#BF5B00' },
  { rim: 0x6fb6f2, dark: 0x2f6fb0, pale: 0xe3f1fd, ink: '#2F6FB0' },
  { rim: 0xb588dd, dark: 0x7a45ad, pale: 0xf1e8fa, ink: '#7A45AD' },
];

const TOP = 64;
const GAP = 12;
const PER_ROW = 7;
const STEP = 126;
const TITLE = 46;

export class TopicColumn extends Menu {
  constructor(
    private readonly grade: Grade,
    private readonly domain: ReturnType<typeof domainsOf>[number],
  ) {
    super(domain.screen);
  }

  protected build() {
    session.menu = this.domain.screen;
    this.surface.rect(480, 270, 960, 540, 0xeef5fc);
    const column = this.surface.part();
    const tiles = tilesOf(this.domain.screen, ({ number }) => this.words(number) || number);
    const topics = TOPICS.map(topic => tiles.filter(({ place }) => place.topic === topic)).filter(
      ({ length }) => length,
    );

    const boxes: { box: Phaser.GameObjects.Container; top: number; bottom: number }[] = [];
    const taps: [frame: Phaser.GameObjects.Rectangle, tile: Tile][] = [];
    let top = TOP;
    for (const [i, topic] of topics.entries()) {
      const part = column.part();
      const height = TITLE + STEP * Math.ceil(topic.length / PER_ROW) + GAP;
      part.rect(466, top + height / 2, 908, height, 0xffffff, 28);
      taps.push(...this.topic(part, topic, top, COLORS[i % COLORS.length]));
      boxes.push({ box: part.box, top, bottom: top + height });
      top += height + GAP;
    }

    const show = (y: number) => {
      // What is out of sight costs no time.
      for (const { box, top, bottom } of boxes) box.setVisible(bottom + y > 0 && top + y < 540);
    };
    const lowest = Math.min(0, 540 - top);
    const rail = this.rail(lowest);
    const scroll = new Scroll(this, column.box, lowest, y => {
      show(y);
      rail(y);
    });
    show(0);
    for (const [frame, tile] of taps) scroll.onTap(frame, () => startGame(this, tile));
    this.title(this.words(this.domain.title), domainScreenOf(this.grade));
  }

  /** The title and the tiles of one topic. */
  private topic(part: Surface, tiles: readonly Tile[], top: number, { rim, dark, pale, ink }: (typeof COLORS)[number]) {
    const title = part.text(38, top + 27, this.words(tiles[0].place.topic).toUpperCase(), { size: 26, color: ink });
    shrink(title.setOrigin(0, 0.5), 840);
    return tiles.map((tile, i): [Phaser.GameObjects.Rectangle, Tile] => {
      const x = 88 + STEP * (i % PER_ROW);
      const y = top + TITLE + 66 + STEP * Math.floor(i / PER_ROW);
      const frame = part.rect(x, y, 106, 106, pale, 22).setStrokeStyle(4, rim);
      part.picture(`tile-${tile.game.picture}`, x, y + 2, 82);
      part.disc(x + 42, y - 42, 18, dark).setStrokeStyle(3, 0xffffff);
      part.text(x + 42, y - 42, this.words(tile.place.number) || tile.place.number, { size: 21, color: '#FFFFFF' });
      return [frame, tile];
    });
  }

  /** Tells how far the column goes on; returns how to move its mark. */
  private rail(lowest: number) {
    if (lowest === 0) return () => {};
    const view = 460;
    const length = (view * view) / (view - lowest);
    this.surface.rect(942, 295, 8, view, 0xd6e4f2, 4);
    const mark = this.surface.rect(942, 65 + length / 2, 8, length, 0x2f6fb0, 4);
    const from = mark.y;
    return (y: number) => void mark.setY(from + ((view - length) * y) / lowest);
  }
}
