// The steps that the games on algebra tiles share: laying tiles, removing zero pairs, and writing what is left.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';
import { NumberPad } from '../../widgets/answers/pad';
import { INK } from '../../widgets/look/letters';
import { TaskCard } from '../../widgets/look/task';
import { BOX, type LinePart } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import { BEHIND, burst, type Hero, type Sized } from './hero';
import {
  alike,
  coefficient,
  KINDS,
  NAMES,
  type Polynomial,
  shows,
  simplify,
  textOf,
  tilesOf,
  without,
  zeroPairs,
} from './polynomial';
import { LaidTile, type Space, Tools } from './tiles';

/** A sum that the child shows with tiles. */
export interface Task {
  space: Space;
  asked: Polynomial;
  /** The tiles to choose from. */
  choices: readonly LaidTile[];
  /** The words of the sum, which shake when the tiles show something else. */
  words: Thing;
  /** Shown in the space while it is empty. */
  hint?: Thing & { setVisible(visible: boolean): unknown };
}

/**
 * Lets the child lay tiles until all tasks are right and the tick is tapped. A tap on a choice lays a tile, the eraser removes
 * one. After `byHand` equal tiles in a row, the remaining ones follow by themselves.
 */
export async function layTiles(stage: Stage<'algebra'>, tasks: readonly Task[], byHand = Number.POSITIVE_INFINITY) {
  const tools = new Tools(stage);
  const { eraser } = tools;
  const choices = tasks.flatMap(task => task.choices);
  const next = () => {
    for (const { space, asked, choices } of tasks) {
      const [extra] = without(space.tiles, tilesOf(asked));
      if (extra) return { thing: eraser, to: extra };
      const [missing] = without(tilesOf(asked), space.tiles);
      if (missing) return choices.find(choice => alike(choice, missing))!;
    }
  };
  const lay = (choice: LaidTile) => {
    const tile = tasks.find(task => task.choices.includes(choice))!.space.lay(choice);
    if (!tile) return stage.refuse(choice);
    sound('snap');
    tools.remember(tile);
  };
  const showHints = () => {
    for (const { hint, space } of tasks) hint?.setVisible(!space.tiles.length);
  };
  const first = next();
  if (first instanceof LaidTile) stage.point(first);
  let row = 0;
  const hear = () =>
    stage.untilTick(tools.tick, {
      choice: () => ({ tap: [...choices, eraser], drag: [eraser], isReady: tools.areUsed }),
      async use({ thing, to }) {
        if (!(thing instanceof LaidTile)) {
          tools.wipe(to);
          for (const { space } of tasks) space.tidy();
          showHints();
          row = 0;
          return;
        }
        const isNext = next() === thing;
        lay(thing);
        showHints();
        row = isNext && next() === thing ? row + 1 : 0;
        if (row < byHand) return;
        for (row = 0; next() === thing; lay(thing)) await stage.pause(90);
      },
      next,
      things: () => tasks.filter(({ space, asked }) => !shows(space.tiles, asked)).map(({ words }) => words),
    });
  await stage.step(hear);
  for (const { hint } of tasks) hint?.destroy();
  await tools.putAway();
}

/** The colour of the parts whose turn it is not. */
const QUIET = PALETTE.inkSoft;

/** Lets the child lay one part of the question, in the highlighted place. */
export async function layPart(
  stage: Stage<'algebra'>,
  { line: { texts } }: TaskCard,
  light: Thing,
  task: Task & { words: Phaser.GameObjects.Text },
) {
  for (const text of texts) text.setColor(css(text === task.words ? INK : QUIET));
  if (task.hint) task.hint.parentContainer.bringToTop(task.hint);
  await layTiles(stage, [task]);
  for (const text of texts) text.setColor(css(INK));
  light.destroy();
}

/** The y of each button. None covers the one before it, where the hand of a demonstration rests. */
const HEIGHTS = {
  'turn-tiles': 176,
  'share-tiles': 317,
  'open-rectangle': 176,
  'add-pair': 317,
  'zero-pairs': 317,
  'merge-pairs': 458,
};

/** Shows a button and waits until the child taps it. */
export async function press(
  stage: Stage<'algebra'>,
  picture: keyof typeof HEIGHTS,
  { x, y }: Spot = { x: 876, y: HEIGHTS[picture] },
) {
  const button = stage.picture(picture, x, y);
  stage.point(button);
  await stage.touch(button);
  sound('click');
  button.destroy();
}

/** Lets the child find the zero pairs and remove them, one pair of each kind at a time. */
export async function removeZeroPairs(stage: Stage<'algebra'>, tiles: readonly LaidTile[], arrange = async () => {}) {
  stage.ask('zeroPairs');
  await press(stage, 'zero-pairs');
  await arrange();

  const pairs = zeroPairs(tiles);
  for (const tile of pairs.flat(2)) tile.mark();
  stage.ask('mergePairs');
  await press(stage, 'merge-pairs');
  for (const together of pairs) {
    const meet = ([mover, { x, y, width }]: (typeof together)[0]) => {
      mover.parentContainer.bringToTop(mover);
      return stage.tween(mover, { x, y, angle: mover.width === width ? 0 : 90 }, 500);
    };
    await Promise.all(together.map(meet));
    sound('pop');
    for (const [, { x, y }] of together) burst(stage, { x, y });
    await Promise.all(together.flat().map(tile => stage.tween(tile, { alpha: 0, scale: 0.3 }, 300)));
    for (const tile of together.flat()) tile.destroy();
    await stage.pause(200);
  }
}

/**
 * Asks for the coefficients of what is left, as the answer. The hero then runs over the tiles, or behind the whole `wall`, once
 * they have finished `moving`.
 */
export async function writeDown(
  stage: Stage<'algebra'>,
  question: string,
  sum: Polynomial,
  tiles: readonly LaidTile[],
  { hero, moving, wall }: { hero: Hero; moving: Promise<void>; wall?: readonly Sized[] },
) {
  const kinds = KINDS.filter(kind => sum.some(term => term.kind === kind));
  const terms = kinds.flatMap((kind, i): LinePart[] => [i ? '+' : '=', [BOX, NAMES[kind]]]);
  const task = new TaskCard(stage, [question, ...terms], { size: 'senior' });
  const { boxes } = task;
  const left = tiles.filter(({ active }) => active);
  stage.ask('countTiles');
  const pad = new NumberPad(stage, boxes, { signs: '+-' });
  await stage.solve(async () => {
    const given = await pad.typed(...kinds.map(kind => String(coefficient(sum, kind))));
    const { right, things = [] } = given;
    const wrong = kinds.filter((_, i) => !right && things.includes(boxes[i]));
    // Miscounted tiles shake together with their number.
    return { ...given, things: [...things, ...left.filter(({ kind }) => wrong.includes(kind))] };
  });
  task.complete([question, '=', textOf(simplify(sum))]);
  void moving.then(() => (wall ? hero.run(wall, BEHIND) : hero.run(left)));
}
