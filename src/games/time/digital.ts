// The same time on a clock with hands and on a digital clock with 24 hours.
import { TaskCard } from '../../widgets/look/task';
import { sound } from '../../widgets/stage/sounds';
import { Tick } from '../../widgets/stage/tick';
import type { Activity } from '../activity';
import { different } from '../chance';
import { Clock } from './clock';
import { Cock } from './cock';
import { inDigits } from './colours';
import { Drums } from './drums';
import { badge, Halves } from './halves';
import { digitsOf, type Hands, isNear, type Time, timeOf } from './time';
import { anyTime, firstHands } from './times';

/** The child reads the hands and sets the digits. After noon the hours go on with 13. */
export const toDigits: Activity<'time', { time: Time }> = {
  family: 'time',
  questions: (random, rounds) => different(rounds, () => ({ time: anyTime(random) })),

  async play(stage, { time }) {
    stage.ground('station');
    // The umbrella would be half hidden behind the rooster.
    stage.still();
    const clock = new Clock(stage, { x: 210, y: 247 }, 184, time);
    clock.explain();
    badge(stage, { x: 210, y: 484 }, time, 38);
    const drums = new Drums(stage, { x: 640, y: 320 });
    const cock = new Cock(stage, { x: 640, y: 214 }, 156);
    const tick = new Tick(stage);
    stage.ask('sameDigits');
    void clock.ticks();
    const wanted = digitsOf(time).join('');
    const isRight = (digits: string) => {
      const read = timeOf(digits);
      return read !== undefined && isNear(read, time);
    };
    const answer = await stage.solve(() => drums.set(wanted, tick, isRight), {
      async act({ right }) {
        if (!right) return;
        sound('chime');
        await stage.pause(500);
      },
      giveBack: () => clock.explainDay(time),
    });
    drums.show(wanted);
    if (answer.right) void cock.crow(clock);
  },
};

/** The child reads the digits, turns the hands and chooses AM or PM. */
export const toHands: Activity<'time', { time: Time; from: Hands }> = {
  family: 'time',
  questions: (random, rounds) =>
    different(rounds, () => {
      const time = anyTime(random);
      return { time, from: firstHands(random, time) };
    }),

  async play(stage, { time, from }) {
    stage.ground('station');
    const cock = new Cock(stage, { x: 664, y: 440 });
    const clock = new Clock(stage, { x: 330, y: 247 }, 184, from);
    const task = new TaskCard(stage, [inDigits(stage, time, 24)], { place: 'right' });
    const half = new Halves(stage, { x: 876, y: 270 }, time);
    const tick = new Tick(stage);
    stage.ask('sameHands');
    void clock.ticks();
    const { right } = await stage.solve(() => clock.set(time, tick, half), {
      async act({ right }) {
        if (!right) return;
        await clock.settle(time);
        half.settle();
        task.complete();
      },
      giveBack: () => clock.explainDay(time),
    });
    if (right) void cock.crow(clock);
  },
};
