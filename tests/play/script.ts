// A play written down for a person to read: what the game asks, says and reports, and the touches that solve it.
import type { Values } from '../../src/app/voicePath';
import type { Move, Thing } from '../../src/widgets/stage/stage';
import { Tick } from '../../src/widgets/stage/tick';
import { pathOf } from '../../src/widgets/stage/waiting';
import { type Prompt, spoken } from '../../src/words/prompt';
import type { Report } from '../records/heard';
import { counted } from './counted';
import { nameOf } from './names';

/** What a question asks, says and shows before the first touch. */
interface Question {
  state: string;
  /** The line that opens it. */
  line: number;
  asked: string;
  said: string[];
  /** How many there are of each picture. */
  seen: Map<string, number>;
  touch: string;
  /** The touches up to its answer: whether each was the tick. */
  way: boolean[];
  isOver: boolean;
}

export class Script {
  private readonly lines: string[] = [];
  /** The last one. */
  private touch = '';
  /** Touches before which the tick was awake already. */
  private early = 0;
  private readonly questions: Question[] = [];
  private state = '';

  begins(id: string) {
    this.lines.push(`Telemetry: ${id}`);
  }

  opens(state: string) {
    this.state = state;
    this.lines.push('', state);
  }

  asks(scene: number, question: unknown) {
    const asked = fields(question);
    const line = this.lines.push('', `${scene}. ${asked}`) - 1;
    this.questions.push({
      state: this.state,
      line,
      asked,
      said: [],
      seen: new Map(),
      touch: '',
      way: [],
      isOver: false,
    });
  }

  /** A picture that the open question lays. */
  lays(picture: string) {
    const question = this.questions.at(-1);
    if (question && !question.touch) question.seen.set(picture, (question.seen.get(picture) ?? 0) + 1);
  }

  /** The task. In brackets it stays silent, unless the child taps the speaker. */
  says(prompt: Prompt, values: Values, sounds: boolean) {
    this.lines.push(sounds ? `   ${aloud(prompt, values)}` : `   (${aloud(prompt, values)})`);
    const question = this.questions.at(-1);
    if (!question?.touch) question?.said.push(aloud(prompt, values));
  }

  /** The hand that shows a step. */
  shows(thing: Thing) {
    this.lines.push(`   hand: ${which(thing)}`);
  }

  /** By the way: a number that is counted stands beside the touch. */
  adds(prompt: Prompt, values: Values) {
    const start = this.lines.at(-1) === this.touch ? this.lines.pop() : '  ';
    this.lines.push(`${start} ${aloud(prompt, values)}`);
  }

  /** `early`: the tick could be tapped as well. */
  touches({ thing, to }: Move, early: boolean) {
    if (early) this.early++;
    const touch = to ? `${nameOf(thing)} > ${place(to)}` : which(thing);
    this.touch = `   ${touch}`;
    this.lines.push(this.touch);
    const question = this.questions.at(-1);
    if (!question) return;
    question.touch ||= touch;
    if (!question.isOver) question.way.push(thing instanceof Tick);
  }

  /** The open question has its answer. */
  answers() {
    const question = this.questions.at(-1);
    if (question) question.isOver = true;
  }

  /** So many touches come before the one that completes the answer to a state's first question. */
  touchesBeforeLast(state: string) {
    return this.questions.find(question => question.state === state)!.way.lastIndexOf(false);
  }

  get length() {
    return this.lines.length;
  }

  /** What was said aloud after so many lines. */
  heardSince(line: number) {
    return this.lines.slice(line).flatMap(line => (line.startsWith('   "') ? line.trim() : []));
  }

  reports(report: Report) {
    this.lines.push(`   reported: ${fields(report)}`);
  }

  /** What came with the last answer, and how long the child could look at it before the question went. */
  showed(things: string[], ms: number) {
    const told = counted(things);
    this.lines.push(`   in sight for ${Math.round(ms / 500) / 2} s${told && `: ${told}`}`);
  }

  ends(how: string) {
    if (this.early) this.lines.push('', `The tick is awake before ${this.early} other touches`);
    this.lines.push('', how);
  }

  /** Each question in a line: what it asks, says and shows otherwise than the others, and the first right touch. */
  table() {
    const { questions } = this;
    const isOwn = (picture: string) => questions.some(({ seen }) => !seen.has(picture));
    return `${questions
      .map(({ asked, said, seen, touch }) =>
        [asked, ...said, [...seen.keys()].filter(isOwn).join(', '), touch].filter(Boolean).join(' | '),
      )
      .join('\n')}\n`;
  }

  /** What is there to be counted: pictures of which the questions of a state show more or fewer. */
  private counted({ state, seen }: Question): string[] {
    const alike = this.questions.filter(other => other.state === state);
    const shown = [...seen].flatMap(([picture, count]) => {
      const counts = new Set(alike.map(({ seen }) => seen.get(picture) ?? 0));
      return counts.size > 1 && Math.max(...counts) > 1 ? [`${count} ${picture}`] : [];
    });
    return shown.length ? [`   shows ${shown.join(', ')}`] : [];
  }

  /** What happens several times is one line. */
  toString() {
    const shown = new Map(this.questions.map(question => [question.line, this.counted(question)]));
    const lines = this.lines.flatMap((line, i) => [line, ...(shown.get(i) ?? [])]);
    const starts = lines.flatMap((line, i) => (line && line === lines[i - 1] ? [] : [i]));
    const told = starts.map((start, i) => {
      const times = (starts[i + 1] ?? lines.length) - start;
      return times > 1 ? `${lines[start]} (${times} times)` : lines[start];
    });
    return `${told.join('\n')}\n`;
  }
}

const aloud = (prompt: Prompt, values: Values) => `"${spoken(prompt, 'English', values)}"`;

/** The third of several with the same name is "house #3". */
function which(thing: Thing) {
  const name = nameOf(thing);
  const alike = thing.parentContainer.list.filter(other => nameOf(other) === name);
  return alike.length > 1 ? `${name} #${alike.indexOf(thing) + 1}` : name;
}

function place(to: NonNullable<Move['to']>) {
  if (Array.isArray(to)) return 'along its path';
  return 'getBounds' in to ? which(to) : pathOf(to).map(({ x, y }) => `${Math.round(x)}, ${Math.round(y)}`)[0];
}

/** "asked: 3, cards: [2, 4]" */
const fields = (of: unknown): string =>
  typeof of === 'object' && of !== null && !Array.isArray(of)
    ? Object.entries(of)
        .filter(([, value]) => value !== undefined)
        .map(([name, value]) => `${name}: ${data(value)}`)
        .join(', ')
    : data(of);

function data(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(data).join(', ')}]`;
  return typeof value === 'object' && value !== null ? `{${fields(value)}}` : String(value);
}
