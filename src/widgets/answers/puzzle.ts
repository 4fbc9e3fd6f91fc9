// A picture in nine pieces. Each has a number and belongs on the place with the same number.
import type * as Phaser from 'phaser';
import type { FamilyName } from '../../app/pictures';
import { PALETTE } from '../../colours';
import { hop } from '../amounts/crowd';
import { sound } from '../stage/sounds';
import type { Answer, PictureName, Spot, Stage, Thing } from '../stage/stage';
import type { Surface } from '../stage/surface';
import { bring } from './bring';

const SIDE = 3;
const PIECE = 150;
const FRAME = { x: 480, y: 292 };
/** The width of the wooden frame, in pixels. */
const RIM = 10;
/** The scale of the pieces beside the frame. */
const ASIDE = 0.74;

const placeAt = (i: number): Spot => ({
  x: FRAME.x + ((i % SIDE) - 1) * PIECE,
  y: FRAME.y + (Math.floor(i / SIDE) - 1) * PIECE,
});

/** Returns the spot of a piece beside the frame. Five lie to the left and four to the right, in two columns. */
function asideAt(i: number): Spot {
  const isLeft = i < 5;
  const place = isLeft ? i : i - 5;
  return { x: (isLeft ? 68 : 774) + (place % 2) * 118, y: FRAME.y + (Math.floor(place / 2) - 1) * PIECE };
}

/** Crops a picture to one ninth. */
function cut(image: Phaser.GameObjects.Image, place: number) {
  const { texture, frame } = image;
  const name = `${frame.name}, piece ${place + 1}`;
  const [width, height] = [frame.cutWidth / SIDE, frame.cutHeight / SIDE];
  if (!texture.has(name)) {
    const x = frame.cutX + (place % SIDE) * width;
    const y = frame.cutY + Math.floor(place / SIDE) * height;
    texture.add(name, frame.sourceIndex, x, y, width, height);
  }
  return image.setFrame(name).setDisplaySize(PIECE, PIECE);
}

/** Puts a rim and a number on a piece. They vanish when the piece is in its place. */
function mark(piece: Surface, number: number) {
  const rim = piece
    .rect(0, 0, PIECE - 5, PIECE - 5, PALETTE.paper)
    .setFillStyle()
    .setStrokeStyle(5, PALETTE.bar);
  const sign = piece.card(0, 0, number, { width: 96, height: 62, size: 42, radius: 14 });
  const box: Thing = piece.box.setSize(PIECE, PIECE).setScale(ASIDE).setName(`piece ${number}`);
  return { marks: [rim, sign], box };
}

/**
 * Lets the child put the picture together. `numbers` are those of the places, row by row; `lying` is the order of the pieces
 * beside the frame.
 */
export async function puzzle<Family extends FamilyName>(
  stage: Stage<Family>,
  numbers: readonly number[],
  picture: PictureName<Family>,
  lying: readonly number[],
): Promise<Answer> {
  const side = SIDE * PIECE + RIM;
  stage.rect(FRAME.x, FRAME.y, side, side, PALETTE.wood, 8).setStrokeStyle(RIM, PALETTE.woodDark);
  const places = numbers.map((number, i) => {
    const { x, y } = placeAt(i);
    const place = stage
      .rect(x, y, PIECE, PIECE, PALETTE.paper)
      .setStrokeStyle(3, PALETTE.lockedDark)
      .setName(`place ${number}`);
    stage.text(x, y, number, { size: 52, color: PALETTE.lockedDark });
    return place;
  });
  const pieces = lying.map((place, i) => {
    const { x, y } = asideAt(i);
    const piece = stage.part(x, y);
    cut(piece.picture(picture, 0, 0), place);
    return { place, ...mark(piece, numbers[place]) };
  });
  stage.point(pieces[0].box);
  const laid: Promise<void>[] = [];
  for (let loose = pieces; loose.length; ) {
    const boxes = loose.map(({ box }) => box);
    const placeOf = (box: Thing) => places[loose[boxes.indexOf(box)].place];
    const next = { thing: boxes[0], to: placeOf(boxes[0]) };
    const thing = await bring(stage, { drag: boxes, to: places }, next, (box, to) => to === placeOf(box));
    const { place, marks } = loose[boxes.indexOf(thing)];
    sound('snap');
    for (const part of marks) part.destroy();
    laid.push(stage.tween(thing, { ...placeAt(place), scale: 1 }, 160));
    loose = loose.filter(other => other.place !== place);
  }
  await Promise.all(laid);
  // The finished picture hops as a whole.
  void hop(
    stage,
    pieces.map(({ box }) => box),
  );
  return { right: true };
}
