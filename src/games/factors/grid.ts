// The child finds four missing factors in a table of products. Then it puts a picture together from nine pieces, one for each
// product.
import { PALETTE } from '../../colours';
import { note } from '../../widgets/answers/note';
import { puzzle } from '../../widgets/answers/puzzle';
import { Friend } from '../../widgets/friends/friend';
import { cropTo } from '../../widgets/look/crop';
import { SCREEN } from '../../widgets/stage/screen';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { find, type Random, shuffle, some } from '../chance';
import { HERO, SCENES, type Scene } from './scenes';

interface Grid {
  /** The factors above the table and beside it. The first one of each is given. */
  across: readonly number[];
  down: readonly number[];
  picture: Scene;
  /** The order in which the pieces lie beside their frame. */
  lying: readonly number[];
}

/** The largest factor of each question. */
const LARGEST = [7, 8, 9, 10, 11, 12];
const SIDE = 3;

/** Returns the products, row by row. */
export const productsOf = ({ across, down }: Pick<Grid, 'across' | 'down'>) =>
  down.flatMap(one => across.map(other => one * other));

export function grids(random: Random): Grid[] {
  const pictures = shuffle(random, SCENES);
  return LARGEST.map((largest, i) => {
    const factors = Array.from({ length: largest - 1 }, (_, i) => i + 2);
    const sides = find(() => {
      const [across, down] = [0, 1].map(() => some(random, factors, SIDE));
      const products = new Set(productsOf({ across, down }));
      return products.size === SIDE ** 2 ? { across, down } : undefined;
    });
    return { ...sides, picture: pictures[i], lying: shuffle(random, [...Array(SIDE ** 2).keys()]) };
  });
}

const CELL = { width: 148, height: 84 };
const at = (column: number, row: number) => ({ x: 416 + (column - 1.5) * 158, y: 110 + row * 94 });
/** The middle of the finished picture. */
const PICTURE = { x: 480, y: 292 };

/** Draws the table of products. Returns the boxes for the missing factors, and the empty cards with their products. */
function layTable(table: Surface<'factors'>, question: Grid) {
  const { across, down, picture } = question;
  // The picture of the puzzle shines through where products are missing.
  const [wide, high] = [3 * 158, 3 * 94];
  const { x: middle, y: centre } = at(2, 2);
  cropTo(table.picture(picture, middle, centre, wide), high);
  const card = (column: number, row: number, words: number | string) => {
    const { x, y } = at(column, row);
    return table.card(x, y, words, { ...CELL, size: 44 });
  };
  const { x, y } = at(0, 0);
  table.text(x, y, '×', 56);
  // The factors stand outside, the products inside.
  table.line({ x: x + 79, y: 70 }, { x: x + 79, y: 436 }, PALETTE.ink, 5);
  table.line({ x: x - 74, y: y + 47 }, { x: x + 548, y: y + 47 }, PALETTE.ink, 5);
  card(1, 0, across[0]);
  card(0, 1, down[0]);
  const boxes = [card(2, 0, ''), card(3, 0, ''), card(0, 2, ''), card(0, 3, '')];
  const missing = productsOf(question).flatMap((product, i) => {
    const [column, row] = [i % SIDE, Math.floor(i / SIDE)];
    const isGiven = !column || !row;
    const place = card(column + 1, row + 1, isGiven ? product : '');
    return isGiven ? [] : [{ product, card: place.setAlpha(0.4) }];
  });
  return { boxes, missing };
}

/** Lets the child find the missing factors. Then the missing products appear. */
async function findFactors(stage: Stage<'factors'>, question: Grid) {
  const { across, down, picture } = question;
  const table = stage.part();
  const { boxes, missing } = layTable(table, question);
  // The friend from the picture waits for it, with a hand on the table.
  const friend = new Friend(stage, picture, { x: 844, y: SCREEN.table }, 254).holdOn([
    { x: 742, y: 330 },
    { x: 912, y: 392 },
  ]);
  stage.askAnew('findFactors');
  await note(stage, boxes, [...across.slice(1), ...down.slice(1)], {
    most: [2, 2, 2, 3],
    waits: 'always',
    empties: 'all',
  });
  for (const { product, card } of missing) {
    card.setAlpha(1).words = String(product);
    card.mood = 'right';
    sound('snap');
    await stage.pause(260);
  }
  await stage.pause(900);
  table.box.destroy();
  friend.destroy();
}

export const factorPuzzle: Activity<'factors', Grid> = {
  family: 'factors',
  questions: grids,

  async play(stage, question) {
    stage.ground('puzzle-table');
    await findFactors(stage, question);
    stage.ask('layPieces');
    stage.star = PICTURE;
    await stage.solve(() => puzzle(stage, productsOf(question), question.picture, question.lying), {
      // The friend in the middle of the picture comes to life, and nearer.
      act() {
        const { x, y } = PICTURE;
        stage.picture(`${question.picture}-home`, x, y);
        const friend = new Friend(stage, question.picture, { x, y: y + HERO.feet }, HERO.size);
        friend.party = { x, y: y + HERO.feet + 10, size: 1.25 * HERO.size, star: { x: 760, y } };
      },
    });
  },
};
