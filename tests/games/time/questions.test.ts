// The questions of the time games, drawn in hundreds of runs.
import { expect, test } from 'vitest';
import { type Before, draw, inTurn } from '../../../src/games/activity';
import {
  abroad,
  allDates,
  beforeNoon,
  elapsed,
  missing,
  partOfDay,
  race,
  reading,
  setting,
  stories,
  toDigits,
  toHands,
  whenBegun,
  whenOver,
  whichDay,
} from '../../../src/games/time/activities';
import { partOf } from '../../../src/games/time/day';
import { datesOn, fitsTheSheet } from '../../../src/games/time/month';
import { HABITS } from '../../../src/games/time/stories';
import { angleBetween, at, handsAt, later, minuteOf, showsTime, type Time } from '../../../src/games/time/time';
import { WORLD } from '../../../src/games/time/world';
import { translated } from '../../../src/words/names';
import { months, partsOfDay, weekdays } from '../../../src/words/time';
import { dice, drawnRuns } from '../../play/draws';

test.each([
  ['day', Object.keys(weekdays), 3],
  ['month', Object.keys(months), 4],
] as const)('exactly one card fits each missing %s', (kind, all, count) => {
  for (const [first, ...others] of [
    ...drawnRuns(missing(kind, 'train', 'all', 'next')),
    ...drawnRuns(missing(kind, 'train', 'around')),
  ]) {
    for (const { row, names, gaps, cards } of [first, ...others]) {
      const start = all.indexOf(names[0]);
      expect(names).toEqual(names.map((_, i) => all[(start + i) % all.length]));
      const asked = gaps.map(place => names[place]);
      expect(gaps).toHaveLength(row === 'all' ? count : 2);
      expect(cards.filter(card => names.includes(card)).sort()).toEqual(asked.sort());
      expect(cards).toHaveLength(row === 'all' ? count : 3);
    }
  }
  const rows = drawnRuns(missing(kind, 'train', 'all', 'next'))[0].map(({ row }) => row);
  expect(rows).toEqual(['all', 'next', 'next', 'next', 'next', 'next']);
});

test('the cards of stories and races are not in order at first, forwards or backwards', () => {
  const laid = [...drawnRuns(stories('farm')), ...drawnRuns(race('runner')), ...drawnRuns(race('train'))].flat();
  for (const { mixed } of laid)
    for (const row of [mixed, mixed.toReversed()]) expect(row).not.toEqual([...mixed].sort());
});

test('runners and trains have different times, and both ends are asked for', () => {
  const all = drawnRuns(race('train')).flat();
  for (const { times } of all) {
    expect(times).toHaveLength(4);
    expect([...new Set(times)].sort((one, other) => one - other)).toEqual(times);
    expect(times.at(-1)).toBeLessThan(at(24));
  }
  expect(new Set(all.map(({ from }) => from)).size).toBe(2);
});

test('every month fits its sheet, and no asked date is right below the names of the days', () => {
  for (const run of drawnRuns(allDates('pen'))) {
    expect(new Set(run.map(({ day }) => day)).size).toBe(6);
    for (const { month, day } of run) {
      expect(fitsTheSheet(month)).toBe(true);
      expect(datesOn(month, day).length).toBeGreaterThanOrEqual(4);
    }
  }
  for (const asked of drawnRuns(whichDay('pen'))) {
    for (const { date } of asked) expect(date).toBeGreaterThan(7);
    expect(new Set(asked.map(({ date }) => date)).size).toBe(asked.length);
  }
});

test('no calendar sheet comes twice, and no clock is set to a time that was read before', () => {
  for (const random of dice()) {
    const found = draw(allDates('magnets'), random, 4);
    const sheets = [...found, ...draw(whichDay('magnets'), random, 5, found as unknown as Before)];
    expect(new Set(sheets.map(({ month }) => JSON.stringify(month))).size).toBe(9);
  }
  const [read, set] = [reading('kitchen-wall'), setting('kitchen')];
  for (const run of drawnRuns(inTurn(read, read, read, set, set, set))) {
    const times = run.map(({ question }) => (question as { time: Time }).time);
    expect(new Set(times).size).toBe(6);
  }
});

test('the next level does not ask for the same three days again', () => {
  for (const random of dice()) {
    const before = draw(missing('day', 'boats', 'all', 'next'), random, 2);
    const [next] = draw(missing('day', 'boats', 'around'), random, 1, before as unknown as Before);
    expect(next.names).not.toEqual(before[1].names);
  }
});

test('the hands are far from each other at first, and both are wrong', () => {
  const set = drawnRuns(setting('kitchen'))
    .flat()
    .map(({ time, from }) => ({ goal: time, from }));
  const shown = drawnRuns(toHands)
    .flat()
    .map(({ time, from }) => ({ goal: time, from }));
  for (const { goal, from } of [...set, ...shown]) {
    expect(angleBetween(from)).toBeGreaterThanOrEqual(150);
    expect(showsTime(from, goal)).toBe(false);
  }
  // In these games the hands begin at 12 o'clock.
  const there = drawnRuns(abroad)
    .flat()
    .map(({ country, time }) => later(time, WORLD[country].ahead));
  for (const goal of there) expect(showsTime(handsAt(at(12)), goal)).toBe(false);
  for (const { time } of drawnRuns(toDigits).flat()) expect(angleBetween(handsAt(time))).toBeGreaterThanOrEqual(20);
});

test('the asked part of the day is clearly right or clearly wrong', () => {
  const parts = ['morning', 'afternoon', 'evening', 'night'];
  const all = drawnRuns(partOfDay).flat();
  const apart = all.map(({ habit, part }) => Math.abs(parts.indexOf(partOf(habit)) - parts.indexOf(part)));
  expect(new Set(apart)).toEqual(new Set([0, 2]));
  // In Urdu this word for the afternoon is right only until three.
  expect(translated(partsOfDay.afternoon, 'Urdu')).toBe('دوپہر');
  for (const { time } of Object.values(HABITS)) expect(time < at(15) || time >= at(17)).toBe(true);
});

test('everything ends on the day on which it began; in the first question the minutes do not pass a full hour', () => {
  for (const { begun, taken } of [elapsed('together'), whenOver, whenBegun].flatMap(one => drawnRuns(one).flat())) {
    expect(taken).toBeGreaterThan(0);
    expect(begun + taken).toBeLessThan(at(24));
  }
  for (const { begun, taken } of drawnRuns(elapsed('one by one')).flat()) {
    expect(taken).toBeGreaterThan(60);
    expect(minuteOf(begun) + minuteOf(taken)).toBeLessThan(60);
  }
});

test('no habit comes twice in the questions on the parts of the day', () => {
  for (const [placed] of drawnRuns(partOfDay, 1)) {
    for (const random of dice(20)) expect(draw(beforeNoon, random, 1, [placed])[0].habit).not.toBe(placed.habit);
  }
});
