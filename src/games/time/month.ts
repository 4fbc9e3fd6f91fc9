// A month as its calendar sheet shows it. The days of the week count from 0 for Monday to 6 for Sunday.
import { weekdays } from '../../words/time';

export interface Month {
  year: number;
  /** The month from 0 to 11. */
  month: number;
}
export type Weekday = keyof typeof weekdays;

export const WEEK = Object.keys(weekdays) as Weekday[];
/** The number of lines on a sheet. Few months need a sixth. */
export const LINES = 5;

const day = ({ year, month }: Month, date: number) => new Date(Date.UTC(year, month, date));

export const lengthOf = ({ year, month }: Month) => day({ year, month: month + 1 }, 0).getUTCDate();
export const datesOf = (month: Month) => Array.from({ length: lengthOf(month) }, (_, i) => i + 1);

export const columnOf = (month: Month, date: number) => (day(month, date).getUTCDay() + 6) % 7;
/** Returns the line of a date, from 0. */
export const lineOf = (month: Month, date: number) => Math.floor((date - 1 + columnOf(month, 1)) / 7);

/** Returns all dates of a day of the week. */
export const datesOn = (month: Month, weekday: Weekday) =>
  datesOf(month).filter(date => columnOf(month, date) === WEEK.indexOf(weekday));

export const fitsTheSheet = (month: Month) => lineOf(month, lengthOf(month)) < LINES;
