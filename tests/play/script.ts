// Writes a run down for a person to read: what the game asks, says and reports, and the touches that solve it.
import type { Values } from '../../src/app/voicePath';
import type { Move, Thing } from '../../src/widgets/stage/stage';
import { Tick } from '../../src/widgets/stage/tick';
import { pathOf } from '../../src/widgets/stage/waiting';
import { type Prompt, spoken } from '../../src/words/prompt';
import type { Report } from '../records/heard';
import { counted } from './counted';
import { nameOf } from './names';

/** A question as it is before the first touch: what it asks, says and shows. */
interface Question {
  state: string;
  /** The number of its first line. */
  line: number;
  asked: string;
  said: string[];
  /** How often each picture is on the screen. */
  seen: Map<string, number>;
  touch: string;
  /** Whether each touch up to the answer was on the tick. */
  way: boolean[];
  isOver: boolean;
}

export class Script {
  private readonly lines: string[] = [];
  /** The line of the last touch. */
  private touch = '';
  /** The number of touches that the child could also have replaced by a tap on the tick. */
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

  /** The open question shows a picture. */
  lays(picture: string) {
    const question = this.questions.at(-1);
    if (question && !question.touch) question.seen.set(picture, (question.seen.get(picture) ?? 0) + 1);
  }

  /** The task is said. If it stays silent until the child taps the speaker, it stands in brackets. */
  says(prompt: Prompt, values: Values, sounds: boolean) {
    this.lines.push(sounds ? `   ${aloud(prompt, values)}` : `   (${aloud(prompt, values)})`);
    const question = this.questions.at(-1);
    if (!question?.touch) question?.said.push(aloud(prompt, values));
  }

  /** The hand points at a thing. */
  shows(thing: Thing) {
    this.lines.push(`   hand: ${which(thing)}`);
  }

  /** Something is said after a touch, as a number that is counted. It stands on the line of the touch. */
  adds(prompt: Prompt, values: Values) {
    const start = this.lines.at(-1) === this.touch ? this.lines.pop() : '  ';
    this.lines.push(`${start} ${aloud(prompt, values)}`);
  }

  /** The child touches something. `early` tells that it could also have tapped the tick. */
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

  /** The child answers the open question. */
  answers() {
    const question = this.questions.at(-1);
    if (question) question.isOver = true;
  }

  /** Returns the number of touches before the one that completes the answer, for each question of a state. */
  touchesBeforeLast(state: string) {
    return this.questions.filter(question => question.state === state).map(({ way }) => way.lastIndexOf(false));
  }

  get length() {
    return this.lines.length;
  }

  /** Returns what was said aloud after a line. */
  heardSince(line: number) {
    return this.lines.slice(line).flatMap(line => (line.startsWith('   "') ? line.trim() : []));
  }

  reports(report: Report) {
    this.lines.push(`   reported: ${fields(report)}`);
  }

  /** Notes what appeared after the last answer, and how long it could be seen. */
  showed(things: string[], ms: number) {
    const told = counted(things);
    this.lines.push(`   in sight for ${Math.round(ms / 500) / 2} s${told && `: ${told}`}`);
  }

  ends(how: string) {
    if (this.early) this.lines.push('', `The tick is awake before ${this.early} other touches`);
    this.lines.push('', how);
  }

  /**
   * Returns a line for each question: what it asks and says, the pictures that not all questions have, and the first right
   * touch.
   */
  table() {
    const { questions } = this;
    const isOwn = (picture: string) => questions.some(({ seen }) => !seen.has(picture));
    return `${questions
      .map(({ asked, said, seen, touch }) =>
        [asked, ...said, [...seen.keys()].filter(isOwn).join(', '), touch].filter(Boolean).join(' | '),
      )
      .join('\n')}\n`;
  }

  /** Lists the pictures that are there to be counted: those whose number differs between the questions of a state. */
  private counted({ state, seen }: Question): string[] {
    const alike = this.questions.filter(other => other.state === state);
    const shown = [...seen].flatMap(([picture, count]) => {
      const counts = new Set(alike.map(({ seen }) => seen.get(picture) ?? 0));
      return counts.size > 1 && Math.max(...counts) > 1 ? [`${count} ${picture}`] : [];
    });
    return shown.length ? [`   shows ${shown.join(', ')}`] : [];
  }

  /** Returns the script. Equal lines that follow each other become one. */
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

/** Returns the name of a thing. The third of several with the same name is "house #3". */
function which(thing: Thing) {
  const name = nameOf(thing);
  const alike = thing.parentContainer.list.filter(other => nameOf(other) === name);
  return alike.length > 1 ? `${name} #${alike.indexOf(thing) + 1}` : name;
}

function place(to: NonNullable<Move['to']>) {
  if (Array.isArray(to)) return 'along its path';
  return 'getBounds' in to ? which(to) : pathOf(to).map(({ x, y }) => `${Math.round(x)}, ${Math.round(y)}`)[0];
}

/** Writes the fields of an object: "asked: 3, cards: [2, 4]" */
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
