// Long multiplication: both factors are split into tens and ones, which cuts a field into four parts to be added.
import { PALETTE } from '../../colours';
import { note } from '../../widgets/answers/note';
import { NumberPad } from '../../widgets/answers/pad';
import { Friend } from '../../widgets/friends/friend';
import type { Rect } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { some } from '../chance';
import { digitsOf, Paper } from './paper';

interface Product {
  across: number;
  down: number;
}

/** The products of the game, the smallest first. No ones are below 3, so that each part of the field can be seen. */
const PRODUCTS: readonly Product[] = [
  { across: 23, down: 14 },
  { across: 26, down: 15 },
  { across: 34, down: 13 },
  { across: 28, down: 17 },
  { across: 36, down: 23 },
  { across: 35, down: 24 },
  { across: 44, down: 25 },
  { across: 43, down: 26 },
];

const split = (factor: number) => [factor - (factor % 10), factor % 10];

const FIELD = { left: 118, top: 186, width: 404, height: 246 };
/** The plants of each part of the field, their soil, and the animal that waits for them. */
const CROPS = [
  { plant: 'corn', soil: 0xa8703c, guest: 'cow', x: 672, y: 256 },
  { plant: 'berries', soil: 0x8cc866, guest: 'rooster', x: 860, y: 256 },
  { plant: 'greens', soil: 0x8a5634, guest: 'sheep', x: 672, y: 440 },
  { plant: 'tulips', soil: 0xf3b6d3, guest: 'pig', x: 860, y: 440 },
] as const;
type Crop = Pick<(typeof CROPS)[number], 'plant' | 'soil'> | typeof SEEDLINGS;
const SEEDLINGS = { plant: 'seedling', soil: 0x8f5f3a } as const;
/** The room of a plant in pixels. */
const PLANT = 44;
/** The size of an animal in pixels, while it waits and in a wagon. */
const GUEST = { waits: 190, rides: 78 };
/** The wish beside a waiting animal's head, in units of its drawing. */
const DREAM = { x: -68, y: -120, radius: 27 };
const GARAGE = { x: 70, y: 108 };
/** The places of the tractor and its wagons, where the number pad was. `way` is the length of the ride. */
const ROAD = { tractor: { x: 822, y: 462 }, wagon: { x: 664, y: 504, width: 134, height: 40 }, every: 148, way: 900 };
const LAST = 3;

/** Lays a field with a side for each factor. Returns the places of its four parts. */
function layField(stage: Stage<'written'>, { across, down }: Product) {
  const unit = Math.min(FIELD.width / across, FIELD.height / down);
  const [columns, rows] = [across, down].map((factor, i) => {
    const [tens, ones] = split(factor).map(part => part * unit);
    const start = i ? FIELD.top : FIELD.left;
    return [
      { middle: start + tens / 2, long: tens },
      { middle: start + tens + ones / 2, long: ones },
    ];
  });
  const beds = rows.flatMap(row =>
    columns.map(column => ({ x: column.middle, y: row.middle, width: column.long - 4, height: row.long - 4 })),
  );
  for (const bed of beds) fillBed(stage, bed, SEEDLINGS);
  return { columns, rows, beds };
}

/** Fills a bed with rows of whole plants. */
function fillBed(on: Surface<'written'>, { x, y, width, height }: Rect, { plant, soil }: Crop) {
  const bed = on.part(x, y);
  bed.rect(0, 0, width, height, soil, 8);
  const [columns, rows] = [width, height].map(size => Math.max(1, Math.floor(size / PLANT)));
  // In a narrow bed the leaves reach over its edge.
  const size = Math.min(PLANT, 1.4 * width, 1.4 * height);
  for (let i = 0; i < columns * rows; i++) {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    bed.picture(plant, ((column + 0.5) / columns - 0.5) * width, ((row + 0.5) / rows - 0.5) * height, size);
  }
  return bed.box;
}

/** Lets the child write tens and ones of both factors at the sides of the field. */
async function splitFactors(stage: Stage<'written'>, { across, down }: Product, field: ReturnType<typeof layField>) {
  const size = { height: 56, size: 40, radius: 12 };
  const boxes = [
    ...field.columns.map(({ middle }, i) => stage.card(middle, FIELD.top - 38, '', { ...size, width: i ? 52 : 84 })),
    ...field.rows.map(({ middle }, i) => stage.card(FIELD.left - 54, middle, '', { ...size, width: i ? 52 : 84 })),
  ];
  stage.ask('splitFactors');
  const turned = String([...split(down), ...split(across)]);
  await note(stage, boxes, [...split(across), ...split(down)], {
    most: 'exact',
    fits: typed => String(typed) === turned,
  });
  if (String(boxes.map(({ words }) => words)) !== turned) return;
  // The factors are split rightly, but written at the wrong sides.
  const places = boxes.map(({ x, y }) => ({ x, y }));
  await Promise.all(boxes.map((box, i) => stage.glide(box, places[(i + 2) % 4], 500)));
}

/** Lets the tractor drive over a bed, behind which the crop grows. */
async function sow(stage: Stage<'written'>, tractor: Thing, bed: Rect, crop: Crop) {
  const { x, y, width } = bed;
  void stage.tween(fillBed(stage, bed, crop).setAlpha(0), { alpha: 1 }, 320);
  stage.box.bringToTop(tractor);
  tractor.setPosition(x + width / 2, y);
  await stage.tween(tractor, { x: x - width / 2 }, 320, 'Linear');
}

/** Lays the paper, on which each part of the field has its row. */
function layPaper(stage: Stage<'written'>) {
  stage.panel({ x: 747, y: 226, width: 398, height: 336 });
  const paper = new Paper(stage, { x: 660, y: 100 });
  for (const [row, crop] of CROPS.entries()) {
    const { y } = paper.at({ row, column: 0 });
    stage.rect(765, y, 292, 54, stage.look.hollow, 12);
    fillBed(stage, { x: 590, y, width: 46, height: 46 }, crop);
  }
  return paper;
}

/** Lets the tractor sow one bed after another. The product of each flies to its row on the paper. */
async function sowField(
  stage: Stage<'written'>,
  { across, down }: Product,
  beds: readonly Rect[],
  tractor: Thing,
  paper: Paper,
) {
  const products = split(down).flatMap(high => split(across).map(wide => wide * high));
  for (const [row, product] of products.entries()) {
    const bed = beds[row];
    await sow(stage, tractor, bed, CROPS[row]);
    const { length } = String(product);
    const number = stage.card(bed.x, bed.y, product, { width: 30 + 26 * length, height: 50, size: 38 });
    sound('snap');
    const end = paper.at({ row, column: LAST });
    await stage.glide(number, { x: end.x - 32 * (length - 1), y: end.y }, 450);
    number.destroy();
    paper.print(digitsOf(product, row, LAST));
  }
  void stage.glide(tractor, GARAGE);
}

/** Lets the child write the sum below the four products. */
async function addUp(stage: Stage<'written'>, sum: number, paper: Paper) {
  const row = CROPS.length;
  paper.under(row - 1, 0, LAST);
  stage.ask('addParts');
  // A box for each digit would tell how many there are.
  const [first, last] = [0, LAST].map(column => paper.at({ row, column }));
  const box = stage.card((first.x + last.x) / 2, last.y, '', { width: 292, height: 58, size: 46, radius: 12 });
  const pad = new NumberPad(stage, [box], { most: 4, marks: true });
  await stage.solve(() => pad.typed(sum));
  pad.putAway();
  // The digits of the sum belong below the others.
  box.words = '';
  paper.print(digitsOf(sum, row, LAST));
}

/** Lets the animals ride home with the harvest. */
async function harvest(stage: Stage<'written'>, tractor: Phaser.GameObjects.Image, guests: readonly Friend[]) {
  const { wagon, every, way } = ROAD;
  const train = stage.part(-way);
  // The tractor may still be on its way to the garage.
  stage.halt(tractor);
  train.add(tractor.setFlipX(true).setDisplaySize(150, 150).setPosition(ROAD.tractor.x, ROAD.tractor.y));
  for (const [i, crop] of CROPS.entries()) {
    const room = { ...wagon, x: wagon.x - i * every };
    const scale = GUEST.rides / GUEST.waits;
    train.add(
      guests[i]
        .setVisible(true)
        .setScale(scale)
        .setPosition(room.x, 498 - GUEST.rides / 2),
    );
    void guests[i].receive();
    train.rect(room.x + every / 2, wagon.y + 10, 20, 6, PALETTE.ink);
    train.rect(room.x, room.y, room.width + 8, room.height + 8, PALETTE.woodDark, 6);
    fillBed(train, room, crop);
    for (const side of [-40, 40]) train.disc(room.x + side, 527, 9, PALETTE.ink);
  }
  sound('pop');
  await stage.tween(train.box, { x: 0 }, 1000, 'Quad.easeOut');
}

export const multiplication: Activity<'written', Product> = {
  family: 'written',
  questions: (random, rounds) => {
    const places = some(random, [...PRODUCTS.keys()], rounds);
    return places.sort((one, other) => one - other).map(place => PRODUCTS[place]);
  },
  number: product => PRODUCTS.indexOf(product) + 1,

  async play(stage, question) {
    const { across, down } = question;
    stage.ground('fields');
    const field = layField(stage, question);
    const tractor = stage.picture('tractor', GARAGE.x, GARAGE.y, 96);
    const guests = CROPS.map(({ guest, plant, ...feet }) =>
      new Friend(stage, guest, feet, GUEST.waits).dream(stage.picture(plant, 0, 0), 'belly', DREAM),
    );
    const task = stage.card(320, 85, `${across} × ${down}`, { width: 344, height: 58, size: 46 });
    await splitFactors(stage, question, field);

    for (const guest of guests) guest.setVisible(false);
    const paper = layPaper(stage);
    await sowField(stage, question, field.beds, tractor, paper);
    await addUp(stage, across * down, paper);
    task.words = `${across} × ${down} = ${across * down}`;
    task.mood = 'right';
    void harvest(stage, tractor, guests);
  },
};
