// The numbers that open the lockers, digit by digit: four in grade 4, five in grade 5.
import { type Random, shuffle, some } from '../chance';
import { TREASURES, type Treasure } from './treasures';

export type Grade = 4 | 5;
export type Digits = readonly number[];

export interface Secret {
  digits: Digits;
  /** The thing behind the door. */
  treasure: Treasure;
}

const digitsOf = (...numbers: string[]): Digits[] => numbers.map(number => [...number].map(Number));

const NUMBERS: Record<Grade, readonly Digits[]> = {
  4: digitsOf('4526', '1357', '7896', '3618', '2795', '9416', '8253', '6739', '4182'),
  5: digitsOf('84526', '52357', '78496', '36178', '27835', '94163', '82593', '67139', '41828'),
};

/** Draws numbers and treasures, none of them twice. `fits` tells which numbers a game can use. */
export function secrets(grade: Grade, random: Random, rounds: number, fits = (_: Digits) => true): Secret[] {
  const treasures = shuffle(random, TREASURES);
  return some(random, NUMBERS[grade].filter(fits), rounds).map((digits, i) => ({
    digits,
    treasure: treasures[i % treasures.length],
  }));
}

export type Wish = 'biggest' | 'smallest';

/** Returns the digits in the order of the wanted number. */
export const inOrder = (digits: Digits, wanted: Wish): Digits =>
  [...digits].sort((one, other) => (wanted === 'biggest' ? other - one : one - other));

/** Returns the worth of a digit at its place, counted from the left. */
export const worthAt = (digits: Digits, place: number, digit = digits[place]) =>
  digit * 10 ** (digits.length - 1 - place);
