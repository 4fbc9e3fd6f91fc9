// Days of the week and months of the year: some are missing in a row, and the child brings them to their places.
import { Slots } from '../../widgets/answers/slots';
import type { Stage } from '../../widgets/stage/stage';
import { type Names, translated } from '../../words/names';
import { months, weekdays } from '../../words/time';
import type { Activity } from '../activity';
import { type Random, shuffle, some } from '../chance';
import { type Ride, Train } from './train';

const CALENDAR = { day: weekdays, month: months } as const;
type CalendarKind = keyof typeof CALENDAR;

/** The kinds of rows: all names with some missing; one name and the next two; one name and its neighbours. */
type Row = 'all' | 'next' | 'around';
const GAPS = { next: [1, 2], around: [0, 2] } as const;
/** The number of missing names in a row of all. */
const MISSING = { day: 3, month: 4 };

interface Question {
  row: Row;
  names: readonly string[];
  /** The indices of the missing names. */
  gaps: readonly number[];
  /** The missing names. Short rows have one more that does not fit. */
  cards: readonly string[];
}

/** Returns three names in a row. After the last one comes the first again. */
const threeFrom = (all: readonly string[], first: number) => [0, 1, 2].map(i => all[(first + i) % all.length]);

function question(random: Random, kind: CalendarKind, row: Row, first: number): Question {
  const all = Object.keys(CALENDAR[kind]);
  if (row === 'all') {
    const gaps = some(random, [...all.keys()], MISSING[kind]);
    gaps.sort((one, other) => one - other);
    return {
      row,
      names: all,
      gaps,
      cards: shuffle(
        random,
        gaps.map(i => all[i]),
      ),
    };
  }
  const names = threeFrom(all, first);
  const gaps = GAPS[row];
  const other = random.pick(all.filter(name => !names.includes(name)));
  return { row, names, gaps, cards: shuffle(random, [...gaps.map(i => names[i]), other]) };
}

/** Asks one question a round. When there are more rounds than `rows`, the last of them comes again. */
export const missing = (kind: CalendarKind, ride: Ride, ...rows: readonly Row[]): Activity<'time', Question> => ({
  family: 'time',
  questions(random, rounds, before) {
    const all = Object.keys(CALENDAR[kind]);
    // Short rows that an earlier level has asked for come last. There are too few days to leave them out.
    const known = before.map(({ names }) => String(names));
    const isKnown = (first: number) => Number(known.includes(String(threeFrom(all, first))));
    const firsts = shuffle(random, [...all.keys()]).sort((one, other) => isKnown(one) - isKnown(other));
    return Array.from({ length: rounds }, (_, i) =>
      question(random, kind, rows[Math.min(i, rows.length - 1)], firsts[i]),
    );
  },

  async play(stage, { row, names, gaps, cards }) {
    const table: Names = CALENDAR[kind];
    const traveller = (name: string) => ({
      words: translated(table[name]),
      picture: `${kind}-${name}` as `day-${keyof typeof weekdays}`,
    });
    const train = new Train(
      stage,
      ride,
      names.map((name, i) => ({ ...traveller(name), isMissing: gaps.includes(i) })),
    );
    const pieces = train.wait(cards.map(traveller));
    ask(stage, kind, row, names[1]);

    const wanted = gaps.map(i => pieces[cards.indexOf(names[i])]);
    const slots = new Slots(stage, pieces, new Map(train.gaps.map((gap, i) => [gap, wanted[i]])));
    const { right } = await stage.solve(() => slots.filled());
    if (!right) return;
    for (const piece of pieces) if (!wanted.includes(piece)) piece.setVisible(false);
    // In a long row only the found names are said.
    const isSaid = (place: number) => row !== 'all' || gaps.includes(place);
    await train.leaves(wanted, place => (isSaid(place) ? say(stage, kind, names[place]) : undefined));
  },
});

function ask(stage: Stage<'time'>, kind: CalendarKind, row: Row, middle: string) {
  if (row !== 'around') stage.ask(kind === 'day' ? 'missingDays' : 'missingMonths');
  else if (kind === 'day') stage.ask('aroundDay', { day: middle as keyof typeof weekdays });
  else stage.ask('aroundMonth', { month: middle as keyof typeof months });
}

function say(stage: Stage<'time'>, kind: CalendarKind, name: string) {
  if (kind === 'day') return stage.say('day', { day: name as keyof typeof weekdays });
  return stage.say('month', { month: name as keyof typeof months });
}
