// Days of the week and months of the year: some are missing in their row, and the child brings them to their places.
import { Slots } from '../../widgets/answers/slots';
import type { Stage } from '../../widgets/stage/stage';
import { type Names, written } from '../../words/names';
import { months, weekdays } from '../../words/time';
import type { Activity } from '../activity';
import { type Random, shuffle, some } from '../chance';
import { type Ride, Train } from './train';

const CALENDAR = { day: weekdays, month: months } as const;
type Kind = keyof typeof CALENDAR;

/** All of them with some missing; one and the next two; one with its neighbours. */
type Row = 'all' | 'next' | 'around';
const GAPS = { next: [1, 2], around: [0, 2] } as const;
/** Of the whole row so many are missing. */
const MISSING = { day: 3, month: 4 };

interface Question {
  row: Row;
  names: readonly string[];
  /** The places of the missing ones. */
  gaps: readonly number[];
  /** The missing names, and one too many beside short rows. */
  cards: readonly string[];
}

/** After the last comes the first again. */
const threeFrom = (all: readonly string[], first: number) => [0, 1, 2].map(i => all[(first + i) % all.length]);

function question(random: Random, kind: Kind, row: Row, first: number): Question {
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

/** A question for each round; more rounds than rows stay with the last. */
export const missing = (kind: Kind, ride: Ride, ...rows: readonly Row[]): Activity<'time', Question> => ({
  family: 'time',
  questions(random, rounds, before) {
    const all = Object.keys(CALENDAR[kind]);
    // Short rows that another level has asked for come last: days are few.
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
      words: written(table[name]),
      picture: `${kind}-${name}` as `day-${keyof typeof weekdays}`,
    });
    const train = new Train(
      stage,
      ride,
      names.map((name, i) => ({ ...traveller(name), isMissing: gaps.includes(i) })),
    );
    const pieces = train.wait(cards.map(traveller));
    const home = pieces.map(({ x, y }) => ({ x, y }));
    ask(stage, kind, row, names[1]);

    const wanted = gaps.map(i => pieces[cards.indexOf(names[i])]);
    const slots = new Slots(stage, pieces, new Map(train.gaps.map((gap, i) => [gap, wanted[i]])));
    const { right } = await stage.solve(() => slots.filled(), {
      reveal() {
        for (const [i, piece] of pieces.entries())
          void stage.glide(piece, train.gaps[wanted.indexOf(piece)] ?? home[i]);
      },
    });
    if (!right) return;
    // Of a long row only those are said that were found.
    const isSaid = (place: number) => row !== 'all' || gaps.includes(place);
    await train.leaves(wanted, place => (isSaid(place) ? say(stage, kind, names[place]) : undefined));
  },
});

function ask(stage: Stage<'time'>, kind: Kind, row: Row, middle: string) {
  if (row !== 'around') stage.ask(kind === 'day' ? 'missingDays' : 'missingMonths');
  else if (kind === 'day') stage.ask('aroundDay', { day: middle as keyof typeof weekdays });
  else stage.ask('aroundMonth', { month: middle as keyof typeof months });
}

function say(stage: Stage<'time'>, kind: Kind, name: string) {
  if (kind === 'day') return stage.say('day', { day: name as keyof typeof weekdays });
  return stage.say('month', { month: name as keyof typeof months });
}
