// A cake is shared out fairly on small plates; then the child writes how much of it somebody gets: in pieces, and in short.
import { cut, equal, heartOf, type Outline } from '../../maths/polygons';
import { PALETTE } from '../../widgets/colours';
import { written } from '../../widgets/fractionCard';
import type { Grain } from '../../widgets/grain';
import { eat } from '../../widgets/joy';
import { NumberPad } from '../../widgets/pad';
import { lay, type Piece } from '../../widgets/piece';
import { play } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';
import { BOX, fraction } from '../../widgets/writing';
import type { Activity } from '../activity';
import { easyFirst } from './easyFirst';

interface Sharing {
  /** The cake has so many pieces, for so many plates. */
  parts: number;
  plates: number;
  /** How much have so many of the guests together? */
  asked: number;
}

/** The last three ask for two or three guests. */
const SHARINGS = [
  [4, 2, 1],
  [6, 2, 1],
  [6, 3, 1],
  [8, 2, 1],
  [9, 3, 1],
  [8, 4, 1],
  [6, 3, 2],
  [9, 3, 2],
  [8, 4, 3],
].map(([parts, plates, asked]): Sharing => ({ parts, plates, asked }));

const GUESTS = ['guest-rabbit', 'guest-cat', 'guest-bear', 'guest-dog'] as const;

/** Older children do without so many of the first questions. */
export const sharing = (
  ground: 'bakery-wall' | 'pizza-table',
  made: Grain,
  without = 0,
): Activity<'fractions', Sharing> => ({
  family: 'fractions',
  questions: (random, rounds) => easyFirst(SHARINGS.slice(without), random, rounds),

  async play(stage, { parts, plates, asked }) {
    stage.ground(ground);
    const guests = GUESTS.slice(0, asked);
    const icons = () => guests.map(guest => stage.picture(guest, 0, 0, 52));
    const task = new TaskCard(stage, [...icons(), '=', fraction(BOX, BOX), '=', fraction(BOX, BOX)], {
      size: 'senior',
    });
    const table = new Table(stage, parts, plates, made);
    stage.ask('shareCake');
    await table.share();

    const each = parts / plates;
    const eaten = guests.map((_, i) => table.on(i + 1));
    stage.ask('writeShare');
    const pad = new NumberPad(stage, task.boxes, { most: 1 });
    const { right } = await stage.solve(() => pad.typed(asked * each, parts, asked, plates), {
      act() {
        for (const piece of eaten.flat()) piece.coat = 'orange';
      },
    });
    if (!right) return;
    task.complete([...icons(), '=', written([asked * each, parts]), '=', written([asked, plates])]);
    await Promise.all(table.guests.map((guest, i) => eat(stage, guest, table.on(i + 1))));
  },
});

const [TOP, BOTTOM] = [212, 434];

/** The cake on its plate, and the small plates with their guests. */
class Table {
  private readonly pieces: readonly Piece[];
  private readonly outlines: readonly Outline[];
  /** The first plate is that of the cake. */
  private readonly plates: readonly Thing[];
  readonly guests: readonly Thing[];
  private readonly each: number;
  /** On which plate a piece lies, and in which place there. */
  private readonly laid = new Map<Piece, readonly [plate: number, place: number]>();

  constructor(
    private readonly stage: Stage<'fractions'>,
    parts: number,
    guests: number,
    made: Grain,
  ) {
    this.each = parts / guests;
    const pitch = Math.min(236, 926 / (guests + 1));
    const radius = Math.min((BOTTOM - TOP) / 2, pitch / 2 - 3);
    const y = BOTTOM - radius;
    this.plates = Array.from({ length: guests + 1 }, (_, i) => {
      const x = 480 + pitch * (i - guests / 2);
      const plate = stage.disc(x, y, radius, PALETTE.paper).setStrokeStyle(4, i ? PALETTE.bar : PALETTE.sunDark);
      stage.disc(x, y, radius * 0.78, PALETTE.ground);
      return plate.setName(i ? `plate of ${GUESTS[i - 1]}` : 'cake plate');
    });
    // Their pieces lie beside them, from the right on.
    this.guests = this.plates
      .slice(1)
      .map(({ x, y }, i) => stage.picture(GUESTS[i], x - radius * 0.46, y - radius * 0.1, radius));
    this.outlines = cut('circle', 2 * radius - 26, equal(parts));
    this.pieces = lay(stage, this.plates[0], this.outlines, 'yellow', made);
    for (const piece of this.pieces) piece.setName('piece');
  }

  /** Until every piece has its guest; a plate takes no more than its share. */
  async share() {
    const { stage, pieces, plates, laid } = this;
    while (laid.size < pieces.length) {
      const loose = () => pieces.find(piece => !laid.has(piece))!;
      const { thing: piece, to } = await stage.move({ tap: pieces, drag: pieces, to: plates }, () => ({
        thing: loose(),
        to: plates[this.open],
      }));
      const before = laid.get(piece);
      const plate = to ? plates.indexOf(to) : before ? 0 : this.open;
      if (plate !== before?.[0]) this.lay(piece, plate);
      play('snap');
      this.stand(piece);
    }
  }

  /** The pieces on a plate. */
  on(plate: number): readonly Piece[] {
    return this.pieces.filter(piece => this.laid.get(piece)![0] === plate);
  }

  private held(plate: number) {
    return [...this.laid.values()].filter(([other]) => other === plate).map(([, place]) => place);
  }

  /** The plate that gets the next piece: the emptiest one. */
  private get open() {
    const counts = this.plates.slice(1).map((_, i) => this.held(i + 1).length);
    return 1 + counts.indexOf(Math.min(...counts));
  }

  private lay(piece: Piece, plate: number) {
    if (!plate) {
      this.laid.delete(piece);
      return;
    }
    const held = this.held(plate);
    const free = equal(this.each).findIndex((_, place) => !held.includes(place));
    if (free >= 0) this.laid.set(piece, [plate, free]);
  }

  /** The pieces of a plate lie side by side, as in the cake: together they show how much of it they are. */
  private stand(piece: Piece) {
    const own = this.pieces.indexOf(piece);
    const [plate, place] = this.laid.get(piece) ?? [0, own];
    const { x, y }: Spot = heartOf(this.outlines[place]);
    const middle = this.plates[plate];
    piece.setPosition(middle.x + x, middle.y + y).setAngle((360 * (place - own)) / this.pieces.length);
  }
}
