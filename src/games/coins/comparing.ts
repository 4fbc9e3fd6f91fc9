// Comparing two numbers of coins: the child chooses the crocodile that belongs between them. Coins that both numbers have can be
// lifted off in pairs.
import { PALETTE } from '../../colours';
import { type Columns, columnsOf, tellingColumn } from '../../maths/columns';
import { Crocodile, FEET } from '../../widgets/comparing/crocodile';
import { SIGNS, signOf } from '../../widgets/comparing/sign';
import { grow, rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { Column, heightOf, kindsOf, widthOf } from './column';

type NumberPair = readonly [left: number, right: number];

const PAIRS: readonly NumberPair[] = [
  [777, 777],
  [666, 666],
  [333, 333],
  [777, 775],
  [774, 776],
  [756, 776],
  [776, 746],
  [746, 646],
  [446, 646],
  [646, 659],
  [687, 656],
];

/** The columns of coins on a boat, smallest value first. */
type Boat = readonly Column[];

/** The x of the two boats on the river, one for each number. */
const BOATS = [187, 773];
/** The deck of a boat, and the lower end of the columns on it. */
const DECK = 344;
const FOOT = 330;
/** The columns on a boat. They fill its deck. */
const SOCKETS = { wide: 2, high: 5, across: 50, up: 50 };
/** The place between the boats where the chosen crocodile is shown. */
const MIDDLE = { x: 480, y: 214 };
/** The y of the crocodile's feet on its plank. */
const PLANK = 383;
/** The size of a crocodile to choose from. */
const SIZE = 142;
/** The opacity of a coin that has been lifted off or eaten. */
const LIFTED = 0.25;

/** Draws a boat with the coins of a number on its deck. */
function loadBoat(stage: Stage<'coins'>, x: number, digits: Columns): Boat {
  const apart = widthOf(SOCKETS) + 6;
  const columns = kindsOf(digits.length).map((kind, value) => {
    const spot = { x: x + ((digits.length - 1) / 2 - value) * apart, y: FOOT - heightOf(SOCKETS) / 2 };
    return new Column(stage, kind, { ...SOCKETS, ...spot }, digits[value]);
  });
  stage.picture('boat', x, DECK + 24);
  return columns;
}
const coinsOf = (boat: Boat) => boat.flatMap(({ coins }) => coins);

/**
 * Lets the child lift a coin off together with its twin on the other boat, and lay both back with another tap. A coin without a
 * twin cannot be lifted.
 */
function liftInPairs(stage: Stage, [left, right]: readonly Boat[]) {
  const lifted = new Set<Thing>();
  stage.meanwhile({ tap: [...coinsOf(left), ...coinsOf(right)] }, ({ thing }) => {
    const value = left.findIndex((_, i) => [left, right].some(columns => columns[i].coins.includes(thing)));
    const [own, others] = [left, right].map(columns => columns[value].coins);
    const isBack = lifted.has(thing);
    const twin = (own.includes(thing) ? others : own).findLast(coin => lifted.has(coin) === isBack);
    if (!twin) return grow(stage, thing);
    sound('snap');
    for (const coin of [thing, twin]) {
      if (isBack) lifted.delete(coin);
      else lifted.add(coin);
      void stage.tween(coin, { alpha: isBack ? 1 : LIFTED }, 200);
    }
  });
}

/**
 * Lets the crocodile eat the coins of the larger number. It stands between the boats and reaches over that one with its mouth. Of
 * equal numbers it eats none.
 */
async function eat(
  stage: Stage,
  crocodile: Crocodile,
  plank: Thing,
  boats: readonly Boat[],
  [left, right]: NumberPair,
) {
  const side = left > right ? -1 : 1;
  // Between equal numbers the whole crocodile has room in the gap.
  const [aside, size] = left === right ? [22, 0.74] : [48 * side, 0.92];
  void stage.tween(plank, { x: MIDDLE.x + aside + FEET.x * size * side, scaleX: size }, 400, 'Back.easeOut');
  const stands = { x: MIDDLE.x + aside, y: PLANK - FEET.y * size, scaleX: size * side, scaleY: size };
  void stage.tween(crocodile.stand(), stands, 400, 'Back.easeOut');
  if (left === right) return boats.map(boat => rejoice(stage, coinsOf(boat)));
  void crocodile.snap();
  // The nearest coins go first, so that no coin flies across others.
  const boat = boats[left > right ? 0 : 1];
  const food = coinsOf(boat).sort((one, other) => side * (one.x - other.x));
  // Pale coins still show how many there were.
  for (const column of boat) for (const { x, y } of column.coins) column.coin({ x, y }).setAlpha(LIFTED);
  for (const coin of food) stage.box.bringToTop(coin);
  stage.box.bringToTop(crocodile);
  for (const coin of food) {
    void stage.tween(coin, { y: MIDDLE.y }, 220, 'Quad.easeOut');
    void stage.tween(coin, { x: MIDDLE.x, scale: 0 }, 380, 'Cubic.easeIn');
    await stage.pause(40);
  }
}

export const comparing: Activity<'coins', NumberPair> = {
  family: 'coins',
  questions: PAIRS,

  async play(stage, pair) {
    stage.ground('open-water');
    stage.still();
    const digits = pair.map(number => columnsOf(number));
    const boats = BOATS.map((x, i) => loadBoat(stage, x, digits[i]));
    const place = stage.picture('missing-crocodile', MIDDLE.x, 296, 196);
    const plank = stage.rect(MIDDLE.x, 390, 160, 26, PALETTE.wood, 8).setStrokeStyle(4, PALETTE.woodDark);
    const homes = SIGNS.map((_, i) => ({ x: 260 + i * 220, y: 472 }));
    const crocodiles = SIGNS.map((sign, i) => new Crocodile(stage, homes[i].x, homes[i].y, sign, SIZE).swim());
    const right = crocodiles[SIGNS.indexOf(signOf(...pair))];
    liftInPairs(stage, boats);
    stage.ask('chooseCrocodile');
    stage.point(coinsOf(boats[0])[0], 'lift');

    await stage.solve(
      async () => {
        const picked = await stage.touch(crocodiles, () => right);
        return { picked, right: picked === right, things: [picked] };
      },
      {
        // The chosen crocodile stands between the numbers.
        async act({ picked }) {
          place.setVisible(false);
          await stage.glide(picked, { x: MIDDLE.x, y: PLANK - FEET.y * picked.scaleY }, 400);
          picked.stand();
        },
        async giveBack({ picked }) {
          picked.swim();
          await stage.glide(picked, homes[crocodiles.indexOf(picked)], 400);
          place.setVisible(true);
        },
      },
    );
    const value = tellingColumn(digits[0], digits[1]);
    for (const columns of boats) columns[value]?.light(true);
    place.destroy();
    for (const other of crocodiles) if (other !== right) void stage.tween(other, { y: 640 }, 500, 'Back.easeIn');
    void eat(stage, right, plank, boats, pair);
  },
};
