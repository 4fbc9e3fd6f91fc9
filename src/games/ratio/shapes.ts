// The child finds the copy that has the same shape as a photo, then the ratio of a photo's sides.
import { PALETTE } from '../../colours';
import { choose } from '../../widgets/answers/choose';
import { Friend } from '../../widgets/friends/friend';
import type { Card } from '../../widgets/look/card';
import { TaskCard } from '../../widgets/look/task';
import { largest } from '../../widgets/stage/screen';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { Tick } from '../../widgets/stage/tick';
import { type Activity, inTurn } from '../activity';
import { type Copies, inOrder, type Photo, photoCopies, photoSides, type Sides, type Size, withRatio } from './photos';

/** Pixels per centimetre. */
const UNIT = 17;
/** The y of the photo's lower edge, where its owner holds it. */
const HELD = 378;
const FRIEND = { x: 172, y: 534, size: 200 };
/** The middle of the photo. */
const original = ([, height]: Size): Spot => ({ x: FRIEND.x, y: HELD - (height * UNIT) / 2 });
const placeAt = (i: number): Spot => ({ x: 440 + i * 206, y: 258 });
/** The space for the upper one of the wrong copies at the end. The other one is below it. */
const FUNNY = { x: 848, y: 146, width: 212, height: 180 };
const RED = PALETTE.plusDark;

const PLACES: Record<Photo, readonly [sky: number, land: number]> = {
  cat: [0xd8f3ff, 0x9bd48a],
  monkey: [0xfff1cc, 0x9bd48a],
  dog: [0xfbe3ec, 0xd9a9be],
  frog: [0xd8f3ff, 0x4fb7e8],
  tiger: [0xe9f8df, 0x9bd48a],
  lion: [0xe2ecf7, 0xe3c58a],
  panda: [0x5874b4, 0x3c5590],
  monster: [0xe9e0fb, 0xb9a2e8],
};

/** Draws a photo on white paper. If `copy` has another shape than `size`, the whole picture is stretched to it. */
function show(on: Surface<'ratio'>, photo: Photo, size: Size, copy = size, { x, y }: Spot = { x: 0, y: 0 }) {
  const [width, height] = size.map(side => side * UNIT);
  const paper = on.rect(x, y, copy[0] * UNIT + 14, copy[1] * UNIT + 14, PALETTE.paper, 4);
  const scene = on.part(x, y);
  const [sky, land] = PLACES[photo];
  scene.rect(0, 0, width, height, sky);
  scene.rect(0, 0.35 * height, width, 0.3 * height, land);
  const near = Math.min(width, height);
  scene.disc(width / 2 - 0.15 * near, 0.15 * near - height / 2, 0.09 * near, PALETTE.sun);
  scene.picture(`photo-${photo}`, 0, height / 2 - 0.43 * near, 0.86 * near);
  scene.box.setScale(copy[0] / size[0], copy[1] / size[1]);
  return [paper.setStrokeStyle(3, PALETTE.line), scene.box] as const;
}

const findCopy: Activity<'ratio', Copies> = {
  family: 'ratio',
  questions: photoCopies,
  fitting: ({ size, copies }) => withRatio(size, copies),

  async play(stage, { photo, size, copies }) {
    stage.ground('photo-table');
    const friend = new Friend(stage, photo, FRIEND, FRIEND.size);
    const [paper] = show(stage, photo, size, size, original(size));
    friend.holdOn(paper);
    const height = 46 + UNIT * Math.max(...copies.map(([, high]) => high));
    const same = copies.indexOf(withRatio(size, copies)[0]);
    const cards = copies.map((copy, i) => {
      const { x, y } = placeAt(i);
      const name = i === same ? 'same shape' : `other shape ${i + 1}`;
      const card = stage.card(x, y, '', { width: 196, height }).setName(name);
      card.add([...show(stage, photo, size, copy)]);
      return card;
    });
    const task = new TaskCard(stage, [stage.picture('grow-alike', 0, 0, 78), '?'], { size: 'senior' });
    stage.ask('sameShape');
    const tick = new Tick(stage);
    const ghost = stage.part();
    const { right } = await stage.solve(() => choose(stage, cards, tick, cards[same]), {
      act: ({ picked }) => layOver(stage, ghost, picked, photo, size, copies[cards.indexOf(picked)]),
      async giveBack() {
        ghost.clear();
        await shuffled(stage, cards, nextPlace);
      },
    });
    if (!right) return;
    ghost.clear();
    task.destroy();
    present(stage, cards, same, photo, size, copies);
  },
};

/** Shows the copy with the same shape as large as the photo beside it. The others become funny mirrors. */
function present(
  stage: Stage<'ratio'>,
  cards: readonly Card[],
  same: number,
  photo: Photo,
  size: Size,
  copies: readonly Size[],
) {
  const right = cards[same];
  right.setVisible(false);
  const near = stage.part(right.x, right.y);
  const [width, height] = size.map(side => side * UNIT + 44);
  near.rect(0, 0, width, height, PALETTE.goPale, 20).setStrokeStyle(6, PALETTE.go);
  show(near, photo, size);
  near.box.setScale(copies[same][0] / size[0]);
  void stage.tween(near.box, { ...original(size), x: 554, scale: 1 }, 450, 'Back.easeOut');
  const wrong = copies.toSpliced(same, 1);
  for (const [i, card] of cards.toSpliced(same, 1).entries()) {
    card.setVisible(false);
    const funny = stage.part(card.x, card.y);
    const [frame] = show(funny, photo, size, wrong[i]);
    frame.setStrokeStyle(10, PALETTE.sun);
    const [width, height] = wrong[i].map(side => side * UNIT + 14);
    const scale = largest({ width, height }, FUNNY);
    void stage.tween(funny.box, { x: FUNNY.x, y: FUNNY.y + 168 * i, scale, angle: i ? 4 : -4 }, 450, 'Back.easeOut');
  }
}

/** Moves the cards to other places after a wrong answer, so that the child looks again. */
async function shuffled(stage: Stage, cards: readonly Card[], next: (card: Card) => Spot) {
  for (const card of cards) card.mood = 'plain';
  await Promise.all(cards.map(card => stage.glide(card, next(card), 400)));
}
const nextPlace = ({ x }: Card) => placeAt((Math.round((x - placeAt(0).x) / 206) + 1) % 3);

/** Lays the chosen copy over the photo and enlarges it to the same width: only the right copy covers the photo exactly. */
async function layOver(
  stage: Stage<'ratio'>,
  ghost: Surface<'ratio'>,
  { x, y }: Card,
  photo: Photo,
  size: Size,
  copy: Size,
) {
  show(ghost, photo, size, copy);
  stage.box.bringToTop(ghost.box);
  ghost.box.setPosition(x, y).setScale(1).setAlpha(0.9);
  await stage.tween(ghost.box, { ...original(size) }, 600);
  await stage.tween(ghost.box, { scale: size[0] / copy[0] }, 700);
  await stage.pause(500);
}

const sides: Activity<'ratio', Sides> = {
  family: 'ratio',
  questions: photoSides,
  fitting: ({ size, asked, ratios }) => withRatio(inOrder({ size, asked }), ratios),

  async play(stage, { photo, size, asked, ratios }) {
    stage.ground('photo-table');
    const task = new TaskCard(stage, [`${asked} =`, '?'], { size: 'senior', place: 'wide' });
    const scale = 18 / Math.max(...size);
    new Friend(stage, photo, { ...FRIEND, x: 122 }, 250);
    measure(stage, photo, size, scale, { x: 350, y: 226 });
    const cards = ratios.map((ratio, i) =>
      stage.card(789, rowAt(i), ratio.join(' : '), { width: 220, height: 74, size: 40 }),
    );
    stage.ask('ratioOfSides');
    const tick = new Tick(stage);
    const lengths = inOrder({ size, asked });
    const [right] = withRatio(lengths, ratios);
    await stage.solve(() => choose(stage, cards, tick, cards[ratios.indexOf(right)]), {
      giveBack: () => shuffled(stage, cards, nextRow),
    });
    task.complete([`${asked} = ${lengths.join(' : ')} = ${right.join(' : ')}`]);
  },
};

const rowAt = (row: number) => 182 + row * 86;
const nextRow = ({ x, y }: Card) => ({ x, y: rowAt((Math.round((y - rowAt(0)) / 86) + 1) % 3) });

/** Draws a photo with the lengths of its sides. */
function measure(stage: Stage<'ratio'>, photo: Photo, [width, height]: Size, scale: number, { x, y }: Spot) {
  const shown: Size = [width * scale, height * scale];
  show(stage, photo, shown, shown, { x, y });
  const [right, bottom] = [x + (width * scale * UNIT) / 2, y + (height * scale * UNIT) / 2];
  const [left, top] = [2 * x - right, 2 * y - bottom];
  const look = { size: 30, color: PALETTE.plusDark };
  const [below, beside] = [bottom + 24, right + 24];
  stage.line({ x: left, y: below }, { x: right, y: below }, RED, 4);
  stage.line({ x: beside, y: top }, { x: beside, y: bottom }, RED, 4);
  for (const end of [left, right]) stage.line({ x: end, y: below - 9 }, { x: end, y: below + 9 }, RED, 4);
  for (const end of [top, bottom]) stage.line({ x: beside - 9, y: end }, { x: beside + 9, y: end }, RED, 4);
  stage.text(x, below + 24, `x = ${width} cm`, look);
  stage.text(beside + 78, y, `y = ${height} cm`, look);
}

export const photoGame = inTurn(findCopy, findCopy, findCopy, findCopy, sides, sides);
