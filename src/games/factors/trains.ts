// Multiples as trains. The child adds wagon after wagon, and sees where a train can end.
import { PALETTE } from '../../colours';
import { isFactor, lowestCommonMultiple } from '../../maths/numbers';
import { equationOf } from '../../widgets/amounts/inLines';
import { chooseAll } from '../../widgets/answers/choose';
import { NumberPad } from '../../widgets/answers/pad';
import { TaskCard } from '../../widgets/look/task';
import { BOX, unknown } from '../../widgets/look/writing';
import type { Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { type Ride, rides, trainPairs, type WindowPair, type Yard, yards } from './questions';
import { ThumbCards } from './thumbCards';
import { addWagon, Train } from './train';

/** The x where the longest trains end. There is still room for a flag. */
const RIGHT = 916;
const YARD = 0xc9ebae;
/** The rows of the four trains: the middle of the first, and their distance. */
const TRACKS = { top: 158, apart: 75, height: 68 };

/** Draws a pole where the train should end, with the number on its flag. */
function plantFlag(stage: Stage, x: number, number: number, from: number, to: number) {
  stage.line({ x, y: from }, { x, y: to }, PALETTE.sunDark, 6);
  stage.card(x, from, number, { width: 72, height: 44, size: 32, mood: 'focus' });
}

/** Asks whether a train with such wagons ends exactly at the flag. */
export const oneTrain: Activity<'factors', Ride> = {
  family: 'factors',
  questions: rides,

  async play(stage, { number, windows }) {
    stage.ground('valley');
    const task = new TaskCard(stage, [number, '=', unknown(String(windows)), '× ?'], { size: 'senior' });
    const start = { x: 150, y: 298 };
    const unit = Math.min(64, (RIGHT - start.x) / (Math.ceil(number / windows) * windows));
    const train = new Train(stage, start, windows, { unit, height: 128, coat: 0 });
    plantFlag(stage, start.x + number * unit, number, 178, 372);
    stage.ask('addWagons');
    stage.point(train.hand);
    while (train.length < number) await addWagon(stage, [train]);

    const thumbs = new ThumbCards(stage);
    stage.ask('isMultiple');
    await stage.solve(() => thumbs.judged(isFactor(windows, number)));
    task.complete([equationOf(number, windows)]);
    await train.depart(number);
  },
};

/** Asks which of four trains end exactly at the flag. */
export const fourTrains: Activity<'factors', Yard> = {
  family: 'factors',
  questions: yards,

  async play(stage, { number, windows }) {
    stage.ground('valley');
    // A plain yard for all four trains covers the mountains.
    stage.rect(480, 243, 960, 386, YARD);
    const task = new TaskCard(stage, [number, '=', '? × …'], { size: 'senior' });
    const longest = Math.max(...windows.map(count => Math.ceil(number / count) * count));
    const left = 186;
    const unit = (RIGHT - left) / longest;
    const trains = windows.map((count, i) => {
      const start = { x: left, y: TRACKS.top + i * TRACKS.apart };
      return new Train(stage, start, count, { unit, height: TRACKS.height, coat: i });
    });
    const cards = trains.map(({ hand, windows }) =>
      stage.card(54, hand.y, windows, { width: 88, height: 72, size: 44 }),
    );
    plantFlag(stage, left + number * unit, number, 74, 436);
    stage.ask('addWagons');
    stage.point(trains[0].hand);
    for (let open = trains; open.length; open = open.filter(({ length }) => length < number)) {
      const train = await addWagon(stage, open);
      while (train.length < number) {
        await stage.pause(240);
        train.grow();
      }
    }

    const tick = new Tick(stage);
    stage.ask('markMultiples');
    const right = cards.filter((_, i) => isFactor(windows[i], number));
    await stage.solve(() => chooseAll(stage, cards, tick, right), {
      // The trains still stand there: the child looks at all of them again.
      giveBack() {
        for (const card of cards) card.mood = 'plain';
      },
    });
    const products = windows
      .filter(count => isFactor(count, number))
      .map(count => equationOf(number, count).split('= ')[1]);
    task.complete([[number, ...products].join(' = ')]);
    await Promise.all(trains.map(train => train.depart(number)));
  },
};

/**
 * Lets two trains grow until they are equally long. Only the shorter one can grow, so they meet at the lowest common multiple.
 */
export const twoTrains: Activity<'factors', WindowPair> = {
  family: 'factors',
  questions: trainPairs,

  async play(stage, pair) {
    stage.ground('bridges');
    const common = lowestCommonMultiple(...pair);
    const [one, other] = pair.map(windows => unknown(String(windows)));
    const task = new TaskCard(stage, [one, '×', '?', '=', other, '×', '?'], { size: 'senior' });
    const left = 130;
    const unit = Math.min(110, (RIGHT - left) / common);
    const trains = pair.map(
      (windows, i) =>
        new Train(stage, { x: left, y: 204 + i * 144 }, windows, { unit, height: 108, coat: i, secret: common }),
    );
    stage.ask('levelTrains');
    stage.point(trains[pair[0] < pair[1] ? 0 : 1].hand);
    for (;;) {
      const shorter = trains.filter(({ length }) => trains.some(other => other.length > length));
      if (!shorter.length) break;
      await addWagon(stage, shorter);
    }

    const x = left + common * unit;
    stage.line({ x, y: 144 }, { x, y: 416 }, PALETTE.sunDark, 6);
    task.write([one, '×', common / pair[0], '=', other, '×', common / pair[1], '=', BOX]);
    stage.ask('countWindows');
    const pad = new NumberPad(stage, task.boxes, { most: 2 });
    await stage.solve(() => pad.typed(common));
    task.complete();
    for (const train of trains) train.reveal();
    await Promise.all(trains.map(train => train.depart(common)));
  },
};
