// The menu of a domain: a column of topics, each with the numbered tiles of its games.
import type * as Phaser from 'phaser';
import { session } from '../app/session';
import { picturesHere } from '../app/sheet';
import type { StartData } from '../app/state';
import { gamesIn, type Listed } from '../catalogue';
import { TOPICS } from '../catalogue/topics';
import { PALETTE } from '../colours';
import { startGame } from '../levels/demo';
import { learningTime, logConnection } from '../records';
import type { Friend } from '../widgets/friends/friend';
import { withBar } from '../widgets/stage/patience';
import type { Surface } from '../widgets/stage/surface';
import { type Domain, domainScreenOf, domainsOf, type Grade } from './domains';
import { PAGE, Page, type TopicColours, topicColours } from './page';
import { Scroll } from './scroll';

/** The height of a topic's name above its tiles, and the gap between tiles, in pixels. */
const TITLE = 42;
const GAP = 14;
/** The least width of a topic, so that its name fits. */
const NAME = 230;
/** The height of the scroll bar. */
const TRACK = PAGE.height - GAP;

interface TopicTiles {
  title: string;
  tiles: readonly Listed[];
}

/** A play of a game that the page around the app has brought along. The game hands it over when it returns to the menu. */
interface Returned extends StartData {
  game_id?: string;
  userHasPlayed?: boolean | number | string;
  timeInMinutes?: number | string;
  timeInSeconds?: number | string;
  gradeTopics?: string;
  microConcepts?: string;
}

export class TopicColumn extends Page<Returned> {
  private guide!: Friend;
  private scroll!: Scroll;
  /** How many tiles lie in a row. */
  private inRow = 0;

  constructor(
    private readonly grade: Grade,
    private readonly domain: Domain,
  ) {
    super(domain.screen);
  }

  protected build(play: Returned) {
    const { screen, tree, title } = this.domain;
    this.keepTime(play);
    // After a game the column is still where the child left it.
    if (session.menu !== screen) session.column = 0;
    session.menu = screen;
    this.events.once('shutdown', logConnection());
    this.guide = this.friendUnder(tree, this.grade);
    const column = this.surface.part();
    const boxes: { box: Phaser.GameObjects.Container; height: number }[] = [];
    const move = (y: number) => {
      session.column = y;
      // Topics out of sight are not drawn.
      for (const { box, height } of boxes) box.setVisible(box.y + y < PAGE.low && box.y + y + height > 0);
      mark.y = PAGE.top + (TRACK - mark.height) * (y / this.scroll.lowest || 0);
    };
    this.scroll = new Scroll(this, column.box, move);

    const topics = topicsOf(screen);
    const high = (inRow: number) => linesOf(topics, inRow).reduce((sum, line) => sum + heightOf(line, inRow), 0);
    // The tiles are as large as the page allows, and four in a row if the column is longer than the page.
    this.inRow = [2, 3, 4, 5].find(count => high(count) <= PAGE.height) ?? 4;
    let top = PAGE.top + Math.max(0, PAGE.height - high(this.inRow)) / 2;
    const place = domainsOf(this.grade).findIndex(domain => domain.screen === screen);
    for (const line of linesOf(topics, this.inRow)) {
      const part = column.part(PAGE.left, top);
      let x = 0;
      for (const topic of line) {
        const width = stepOf(this.inRow) * slotsOf(topic, this.inRow);
        this.topic(part, x, width - GAP, topic, topicColours(place + topics.indexOf(topic)));
        x += width;
      }
      const height = heightOf(line, this.inRow);
      boxes.push({ box: part.box, height });
      top += height;
    }

    this.scroll.lowest = Math.min(0, PAGE.low - top);
    const mark = this.scrollBar(PAGE.height / (PAGE.height - this.scroll.lowest));
    column.box.y = session.column;
    move(session.column);
    this.title(this.words(title), domainScreenOf(this.grade));
  }

  /** Adds the time of a play to the child's learning time, which only grades 6 to 8 have. Our own games do this themselves. */
  private keepTime({ game_id, userHasPlayed, timeInMinutes, timeInSeconds, ...place }: Returned) {
    if (this.grade < 6 || !game_id || Number(userHasPlayed) !== 1) return;
    // The framework would hand the play over again at the next start without data.
    this.sys.settings.data = {};
    const { gradeTopics = '', microConcepts: microConcept = '' } = place;
    const [minutes, seconds] = [timeInMinutes, timeInSeconds].map(time =>
      Math.max(0, Number.parseInt(`${time}`, 10) || 0),
    );
    learningTime.seniors.addTime(
      { gameId: game_id, grade: this.grade, microConcept, gradeTopics },
      60 * minutes + seconds,
    );
  }

  /** The title and the tiles of one topic. */
  private topic(
    part: Surface<'menus'>,
    left: number,
    width: number,
    { title, tiles }: TopicTiles,
    { ground, plate }: TopicColours,
  ) {
    this.plate(part, left, 18, title, plate, width);
    const step = stepOf(this.inRow);
    const size = step - GAP;
    const frames = part.part();
    const numbers = part.part();
    for (const [i, tile] of tiles.entries()) {
      const x = left + size / 2 + step * (i % this.inRow);
      const y = TITLE + size / 2 + step * Math.floor(i / this.inRow);
      const rim = 0.036 * size;
      const frame = frames.rect(x, y, size - rim, size - rim, ground, 0.16 * size).setStrokeStyle(rim, PALETTE.paper);
      const draw = () => frames.picture(`tile-${tile.game.picture}`, x, y, size - 1.8 * rim);
      const top = session.column + part.box.y + y - size / 2;
      if (top < PAGE.low && top + size > 0) draw();
      // Tiles out of sight are drawn once the screen is there.
      else void this.here(picturesHere()).then(draw);
      const [right, up] = [x + size / 2 - 14, y - size / 2 + 14];
      numbers.disc(right, up, 18, plate).setStrokeStyle(3, PALETTE.paper);
      const number = this.words(tile.place.number ?? '') || i + 1;
      numbers.text(right, up, number, { size: 21, color: PALETTE.paper });
      this.scroll.onTap(frame, () => {
        this.guide.cheer();
        void withBar(this, startGame(this, tile));
      });
    }
  }

  /** Shows a scroll bar beside the column, and returns its moving part. `share` is how much of the column is in view. */
  private scrollBar(share: number) {
    if (share < 1) this.surface.rect(944, PAGE.top + TRACK / 2, 10, TRACK, PALETTE.paper, 5).setAlpha(0.5);
    const mark = this.surface.rect(944, PAGE.top, 10, TRACK * share, PALETTE.bar, 5).setOrigin(0.5, 0);
    return mark.setVisible(share < 1);
  }
}

/** Returns the distance from one tile to the next. */
const stepOf = (inRow: number) => (PAGE.width + GAP) / inRow;
/** Returns the width of a topic, in tiles. */
const slotsOf = ({ tiles }: TopicTiles, inRow: number) =>
  Math.min(inRow, Math.max(tiles.length, Math.ceil(NAME / stepOf(inRow))));

/** Lays out the topics in lines. Short ones share a line. */
function linesOf(topics: readonly TopicTiles[], inRow: number) {
  const lines: TopicTiles[][] = [];
  let free = 0;
  for (const topic of topics) {
    const slots = slotsOf(topic, inRow);
    if (slots <= free) lines.at(-1)!.push(topic);
    else {
      lines.push([topic]);
      free = inRow;
    }
    free -= slots;
  }
  return lines;
}

const heightOf = ([{ tiles }]: readonly TopicTiles[], inRow: number) =>
  TITLE + stepOf(inRow) * Math.ceil(tiles.length / inRow) + GAP;

const topicsOf = (screen: Domain['screen']): TopicTiles[] => {
  const all = gamesIn(screen);
  const topics = TOPICS.map(title => ({ title, tiles: all.filter(({ place }) => place.topic === title) }));
  return topics.filter(({ tiles }) => tiles.length);
};
