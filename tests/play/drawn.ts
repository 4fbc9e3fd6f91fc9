// Finds the questions that a state can ask: all of them if they are few, otherwise a sample and the range of their values.
import type { AnyActivity } from '../../src/games/activity';
import { drawnRuns } from './draws';

/** The most questions of a state that are all played and written into a table. */
const FEW = 40;
/** The number of questions that are played if there are more. Each has a value that none before it had. */
const SAMPLE = 20;
/** The most values of a field that are listed one by one. */
const NAMED = 4;

interface Drawn {
  questions: unknown[];
  /** The range of each field: "hour 1 to 12 (12); sign +, −" */
  widths?: string;
}

export function drawnIn(activity: AnyActivity, rounds: number): Drawn {
  const all = new Map(
    drawnRuns(activity, rounds, 200)
      .flat()
      .map(question => [JSON.stringify(question), question]),
  );
  if (all.size <= FEW) return { questions: [...all.keys()].sort().map(key => all.get(key)) };
  const known = new Map<string, Set<unknown>>();
  const isNew = (question: unknown) => {
    let news = 0;
    for (const [name, value] of valuesIn(question)) {
      const values = known.get(name) ?? new Set();
      if (!values.has(value)) news++;
      known.set(name, values.add(value));
    }
    return news > 0;
  };
  const questions = [...all.values()].filter(isNew).slice(0, SAMPLE);
  return { questions, widths: [...known].map(([name, values]) => `${name} ${width([...values])}`).join('; ') };
}

/** Returns the fields of a question with their values: "from.hour" is 3, "cards" is 7. */
const valuesIn = (of: unknown, path: string[] = []): [name: string, value: unknown][] =>
  typeof of === 'object' && of !== null
    ? Object.entries(of).flatMap(([key, value]) => valuesIn(value, Array.isArray(of) ? path : [...path, key]))
    : [[path.join('.'), of]];

function width(values: unknown[]) {
  if (values.length <= NAMED) return values.sort((a, b) => (a! < b! ? -1 : 1)).join(', ');
  const isRange = values.every(value => typeof value === 'number');
  return `${isRange ? `${Math.min(...values)} to ${Math.max(...values)} ` : ''}(${values.length})`;
}
