// The snake with its numbers.
import { coloursOf } from '../../colours';
import { Eyes } from '../../widgets/friends/eyes';
import { enliven } from '../../widgets/stage/life';
import type { PictureName, Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { drawBody, markScale, SKIN } from './body';
import { isOnTrack, plain, type Size, Track } from './track';

/** The size of the numbers in thick rows, in pixels, and in thin ones, as a fraction of the row's height. */
const WORDS = { thick: 34, thin: 0.68 };
/** In round scales, the size of numbers with a sign and two digits as a fraction of that of the others. */
const LONG = 0.82;

export class Snake {
  readonly size: Size;
  readonly track: Track;
  /** The body, with everything that is on it. */
  readonly body: Surface<'frog'>;
  /** The yellow scales under some of the numbers. */
  private readonly marks: Surface;
  /** The areas that the child touches. */
  private readonly tiles = new Map<number, Thing>();
  private readonly eyes: Eyes;

  /** Draws the snake for a question on these numbers, whose rows are thick. */
  constructor(
    stage: Stage<'frog'>,
    asked: readonly number[],
    { size = 'large', ground = 'sand' }: { size?: Size; ground?: PictureName<'frog'> } = {},
  ) {
    stage.ground(ground);
    if (size === 'small') stage.picture('lily-pond', 784, 296);
    else stage.picture('rock', 862, 468);
    this.size = size;
    this.track = new Track(asked, size);
    const { head, numbers } = this.track;
    const body = stage.part();
    this.body = body;
    drawBody(body, this.track);
    enliven(body.picture('ladybird', 124, head.y), 'drifts');
    this.marks = body.part();
    for (const number of numbers) {
      const { x, y, width, height, isThick } = this.track.tileOf(number);
      this.tiles.set(number, body.zone(x, y, width - 7, height).setName(`tile ${number}`));
      const thick = Math.min(WORDS.thick, 0.57 * width) * (number < -9 ? LONG : 1);
      const look = isThick
        ? { size: thick, color: coloursOf(number).ink }
        : { size: WORDS.thin * height, color: SKIN.farInk };
      body.text(x, y, plain(number), look);
    }
    this.eyes = body.add(new Eyes(stage, head.y - 9, 0.82)).setX(head.x + 5);
    this.look({ x: 960, y: 200 });
  }

  get all(): readonly Thing[] {
    return [...this.tiles.values()];
  }

  tile(number: number): Thing {
    return this.tiles.get(number)!;
  }

  numberOf(tile: Thing) {
    return [...this.tiles].find(([, other]) => other === tile)![0];
  }

  /** Marks these numbers in yellow, and no others. */
  mark(...numbers: readonly number[]) {
    this.marks.clear();
    for (const number of numbers) if (isOnTrack(number)) markScale(this.marks, this.track.tileOf(number));
  }

  look(at: Spot) {
    this.eyes.look(at);
  }
}
