// The child shares a cake fairly, then types how much of it one or several guests get: in pieces, and in lowest terms.
import { PALETTE } from '../../colours';
import { direction, distance, ray } from '../../maths/plane';
import { centroidOf, cut, equal, type Outline } from '../../maths/polygons';
import { NumberPad } from '../../widgets/answers/pad';
import type { Grain } from '../../widgets/fractions/grain';
import { COATS, lay, type Piece } from '../../widgets/fractions/piece';
import { Friend } from '../../widgets/friends/friend';
import type { FriendName } from '../../widgets/friends/kinds';
import { TaskCard } from '../../widgets/look/task';
import { BOX, fraction, stacked } from '../../widgets/look/writing';
import { leaveOnly } from '../../widgets/stage/joy';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { easyFirst } from './easyFirst';

interface Sharing {
  /** The number of pieces in the cake, and the number of plates. */
  parts: number;
  plates: number;
  /** The number of guests whose parts are added. */
  asked: number;
}

/** The last three questions are about two or three guests. */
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

const GUESTS = {
  'bakery-wall': ['rabbit', 'cat', 'bear', 'dog'],
  'pizza-table': ['raccoon', 'panda', 'dog', 'mouse'],
} as const;

/** A game on sharing. `without` leaves out the first questions, which are too easy for older children. */
export const sharing = (ground: keyof typeof GUESTS, made: Grain, without = 0): Activity<'fractions', Sharing> => ({
  family: 'fractions',
  questions: (random, rounds) => easyFirst(SHARINGS.slice(without), random, rounds),

  async play(stage, { parts, plates, asked }) {
    stage.ground(ground);
    const names = GUESTS[ground];
    const guests = names.slice(0, asked);
    const icons = () => guests.map(guest => stage.picture(`friend-${guest}-glad`, 0, 0, 66));
    const task = new TaskCard(stage, [...icons(), '=', fraction(BOX, BOX), '=', fraction(BOX, BOX)], {
      size: 'senior',
    });
    const table = new Table(stage, parts, names.slice(0, plates), made);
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
    task.complete([...icons(), '=', stacked([asked * each, parts]), '=', stacked([asked, plates])]);
    for (const piece of eaten.flat()) piece.coat = 'yellow';
    leaveOnly(stage, task, [...table.guests, ...table.pieces]);
    await table.feast();
  },
});

const [TOP, BOTTOM] = [212, SCREEN.table];
/** The radius of a guest's plate, behind which the guest can still be seen. */
const PLATE = 54;
/** The rims of the guests' plates. */
const RIMS = [COATS.blue, COATS.pink, COATS.violet, COATS.orange];
const [GUEST, FEET] = [190, 393];
/**
 * The guests at the end: together on a rug, with their pieces in their paws. `mouth` and `piece` are fractions of their height.
 */
const NEAR = { floor: 516, size: 290, pitch: 236, mouth: 0.242, piece: 0.22, rug: 84 };

/** The cake on its plate, and the guests with their plates. */
class Table {
  readonly pieces: readonly Piece[];
  private readonly outlines: readonly Outline[];
  /** The plate of the cake, then those of the guests. */
  private readonly plates: readonly Thing[];
  readonly guests: readonly Friend[];
  private readonly radius: number;
  /** The scale of the pieces on the guests' plates. */
  private readonly small: number;
  private readonly each: number;
  /** The plate of each piece, and its place there. */
  private readonly laid = new Map<Piece, readonly [plate: number, place: number]>();

  constructor(
    private readonly stage: Stage<'fractions'>,
    parts: number,
    names: readonly FriendName[],
    made: Grain,
  ) {
    const guests = names.length;
    this.each = parts / guests;
    const pitch = Math.min(236, 926 / (guests + 1));
    const radius = Math.min((BOTTOM - TOP) / 2, pitch / 2 - 3);
    const middles = Array.from({ length: guests + 1 }, (_, i) => 480 + pitch * (i - guests / 2));
    this.guests = middles.slice(1).map((x, i) => new Friend(stage, names[i], { x, y: FEET }, GUEST));
    this.plates = middles.map((x, i) => {
      const size = i ? PLATE : radius;
      const { fill, rim } = i ? RIMS[i - 1] : { fill: PALETTE.paper, rim: PALETTE.sunDark };
      const plate = stage.disc(x, BOTTOM - size + (i ? 20 : 0), size, fill).setStrokeStyle(4, rim);
      stage.disc(x, plate.y, size * 0.78, i ? PALETTE.paper : PALETTE.ground);
      if (!i) stage.rect(x, BOTTOM - 8, 1.1 * size, 26, PALETTE.woodDark, 10);
      if (i) this.guests[i - 1].holdOn([-1, 1].map(side => ({ x: x + 0.94 * side * size, y: plate.y - 0.34 * size })));
      return plate.setName(i ? `plate of ${names[i - 1]}` : 'cake plate');
    });
    this.small = PLATE / radius;
    this.radius = radius - 13;
    this.outlines = cut('circle', 2 * this.radius, equal(parts));
    this.pieces = lay(stage, this.plates[0], this.outlines, 'yellow', made);
    for (const piece of this.pieces) piece.setName('piece');
  }

  /** Waits until all pieces are on the guests' plates. A plate takes no more than its share. */
  async share() {
    const { stage, pieces, plates, laid } = this;
    stage.point(pieces[0]);
    while (laid.size < pieces.length) {
      const loose = () => pieces.find(piece => !laid.has(piece))!;
      const { thing: piece, to } = await stage.move({ tap: pieces, drag: pieces, to: plates }, () => ({
        thing: loose(),
        to: plates[this.open],
      }));
      const before = laid.get(piece);
      const plate = to ? plates.indexOf(to) : before ? 0 : this.open;
      if (plate !== before?.[0]) this.lay(piece, plate);
      sound('snap');
      this.stand(piece);
    }
  }

  /** The pieces on this plate. */
  on(plate: number): readonly Piece[] {
    return this.pieces.filter(piece => this.laid.get(piece)![0] === plate);
  }

  private held(plate: number) {
    return [...this.laid.values()].filter(([other]) => other === plate).map(([, place]) => place);
  }

  /** The plate for the next piece: the one with the fewest. */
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

  /** Moves a piece to its place. On a plate, pieces are side by side as in the cake, so that they show their part of it. */
  private stand(piece: Piece) {
    const own = this.pieces.indexOf(piece);
    const [plate, place] = this.laid.get(piece) ?? [0, own];
    const { x, y }: Spot = centroidOf(this.outlines[place]);
    const middle = this.plates[plate];
    const scale = plate ? this.small : 1;
    piece
      .setPosition(middle.x + scale * x, middle.y + scale * y)
      .setAngle((360 * (place - own)) / this.pieces.length)
      .setScale(scale);
  }

  /** Lets the guests come forward, hold their pieces and bite into them. */
  async feast() {
    const { stage, guests } = this;
    const { floor, size, pitch, mouth, rug } = NEAR;
    const under = stage.picture('rug', 480, floor - 20).setDisplaySize(guests.length * pitch, rug);
    stage.box.moveBelow<Thing>(under, guests[0]);
    await Promise.all(
      guests.map(async (guest, i) => {
        const to = { x: 480 + pitch * (i - (guests.length - 1) / 2), y: floor - size / 2 };
        const pieces = this.on(i + 1);
        await Promise.all([
          stage.tween(guest, { ...to, scale: size / GUEST }, 300),
          this.hold(pieces, { x: to.x, y: floor - mouth * size }),
        ]);
        guest.embrace(pieces);
        guest.cheer();
        await stage.pause(1520);
      }),
    );
  }

  /** Moves the pieces in front of a guest, still side by side, with their tip at the top. */
  private async hold(pieces: readonly Piece[], tip: Spot) {
    const scale = (NEAR.piece * NEAR.size) / this.radius;
    const turn = 180 - 180 / this.guests.length;
    await Promise.all(
      pieces.map(piece => {
        const [, place] = this.laid.get(piece)!;
        const hub = { x: 0, y: 0 };
        const heart = centroidOf(this.outlines[place]);
        const { x, y } = ray(tip, direction(hub, heart) - turn, scale * distance(hub, heart));
        this.stage.box.bringToTop(piece);
        return this.stage.tween(piece, { x, y, angle: piece.angle + turn, scale }, 220);
      }),
    );
  }
}
