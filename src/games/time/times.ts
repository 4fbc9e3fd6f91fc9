// The times that the clock games ask for, and where the hands stand at first.
import type { Before } from '../activity';
import { find, type Random, shuffle } from '../chance';
import { at, HANDS, type Hands, handsAt, isRight, spread, type Time } from './time';

/** Grade 3 knows the quarters: first the full hour and the half, then quarters past and to. */
const QUARTERS = [[0], [30], [15, 45], [45, 15], [30], [15, 45]];
const HOURS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

/** Times with different hours, from easy ones to harder ones. What was read is not to be set. */
export const quarters = (random: Random, rounds: number, before: Before): Time[] =>
  find(() => {
    const hours = shuffle(random, HOURS);
    const times = QUARTERS.slice(0, rounds).map((minutes, i) => at(hours[i] % 12, random.pick(minutes)));
    return before.some(({ time }) => times.includes(time as Time)) ? undefined : times;
  });

/** Any five minutes of the day at which the hands can be told apart. */
export const anyTime = (random: Random): Time =>
  find(() => {
    const time = 5 * random.between(0, 287);
    return spread(handsAt(time)) < 20 ? undefined : time;
  });

/** The hands stand far from each other at first, and both are to be turned. */
export const start = (random: Random, time: Time): Hands =>
  find(() => {
    const hands = handsAt(at(random.between(0, 11), random.between(0, 59)));
    return spread(hands) < 150 || HANDS.some(hand => isRight(hand, hands, time)) ? undefined : hands;
  });
