// The times that the clock games ask for, and the position of the hands at first.
import type { Before } from '../activity';
import { find, type Random, shuffle } from '../chance';
import { angleBetween, at, HANDS, type Hands, handsAt, isRight, type Time } from './time';

/** The minutes of each question in grade 3: first the full hour and the half, then the quarters. */
const QUARTERS = [[0], [30], [15, 45], [45, 15], [30], [15, 45]];
const HOURS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

/** Draws times with different hours, from easy to hard ones. Times of earlier questions don't come again. */
export const quarters = (random: Random, rounds: number, before: Before): Time[] =>
  find(() => {
    const hours = shuffle(random, HOURS);
    const times = QUARTERS.slice(0, rounds).map((minutes, i) => at(hours[i] % 12, random.pick(minutes)));
    return before.some(({ time }) => times.includes(time as Time)) ? undefined : times;
  });

/** Draws a time of the day in steps of five minutes at which the hands can be told apart. */
export const anyTime = (random: Random): Time =>
  find(() => {
    const time = 5 * random.between(0, 287);
    return angleBetween(handsAt(time)) < 20 ? undefined : time;
  });

/** Draws a first position of the hands: far from each other, and both wrong. */
export const firstHands = (random: Random, time: Time): Hands =>
  find(() => {
    const hands = handsAt(at(random.between(0, 11), random.between(0, 59)));
    return angleBetween(hands) < 150 || HANDS.some(hand => isRight(hand, hands, time)) ? undefined : hands;
  });
