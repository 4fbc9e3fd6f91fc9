// What stands in the boxes of a number pad: where a key goes, what the eraser takes, what stays after a wrong answer.

export interface TypingRules {
  /** Keys beside the digits: "-", and "+" or "."; or "x", with which a term ends. */
  signs?: string;
  /**
   * How many characters a box takes, or each of them; `exact` are as many as its number has. With one, or with one for each,
   * a full box hands the next key to the next empty one; a single character is replaced.
   */
  most?: number | readonly number[] | 'exact';
  /** Zero is right only without a sign. */
  bareZero?: true;
  /** A second 0 at the front adds nothing. */
  oneZero?: true;
  /** So many digits before a point: the next key is the point. */
  wholes?: number;
  /**
   * A single character, or the sign before a number, is not replaced: the child rubs it out first. A key for a full box goes to
   * the first one with room.
   */
  keeps?: true;
  /** A number that the child comes back to is written anew, or kept until it is rubbed out; as a rule it goes on. */
  again?: 'anew' | 'kept';
  /** A full box hands the next key to the one beside it, and the last to the first, whether something stands there or not. */
  turns?: true;
  /** The last box keeps the next key, though another may be empty. */
  stops?: true;
  /** A full box hands no key on, `always` or once the child has tapped a box or the eraser: the next box is tapped, too. */
  waits?: 'always' | 'tapped' | 'erased';
  /** After a wrong answer only the wrong numbers go, or all; or the child corrects what stands there. */
  empties?: 'wrong' | 'all' | 'none';
  /** A wrong 0 stays all the same: another digit may follow. */
  keepsZero?: true;
  /** A number may have fewer digits than there are boxes: the tick wakes with the first one, and what is left open counts as ''. */
  spares?: boolean;
  /** The eraser empties all boxes, or just the marked one; as a rule what was typed last, though the next box is marked. */
  erases?: 'all' | 'marked';
}

/** What a child who knows the numbers touches: a box, a key or the eraser. */
type Touch = { box: number } | { key: string } | 'eraser';

export class Typing {
  readonly words: string[];
  /** The box that takes the next key. */
  private at: number;
  /** The child has come back to a number, as after a wrong answer that stays. */
  private isBack = false;
  private waits: boolean;
  /** The boxes that the eraser takes once the marked one is empty, the last one first. */
  private full: readonly number[] = [];

  /** Begins with what stands there. */
  constructor(
    words: readonly string[],
    /** The right numbers, as they are typed. */
    public wanted: readonly string[],
    private readonly rules: TypingRules = {},
  ) {
    this.words = [...words];
    this.waits = rules.waits === 'always';
    this.at = this.wrong[0] ?? 0;
    this.goTo(this.at);
  }

  get focus() {
    return this.at;
  }

  /** The boxes whose numbers are missing or wrong. */
  get wrong(): number[] {
    const hasSign = (typed: string) => !!this.rules.bareZero && /^[+−]0/.test(typed);
    return this.wanted.flatMap((number, box) => {
      const typed = this.words[box];
      return isSame(typed, number) && !hasSign(typed) ? [] : [box];
    });
  }

  /** Something stands in each box. A point or a sign is a number only together with a digit, unless it has a box to itself. */
  get isWhole() {
    if (this.rules.spares) return this.words.some(Boolean);
    return this.words.every((words, box) => /[\dx]/.test(words) || (words !== '' && this.mostIn(box) === 1));
  }

  /** After a wrong answer: what was wrong goes, or the child corrects it where it stands. */
  giveBack(wrong: readonly number[]) {
    const { words, rules } = this;
    const stays = rules.empties === 'none';
    for (const box of wrong) if (!stays && !(rules.keepsZero && Number(words[box]) === 0)) words[box] = '';
    this.full = stays ? [...words.keys()] : [];
    this.waits = rules.waits === 'always';
    this.goTo(this.wrong[0] ?? 0);
  }

  goTo(box: number) {
    this.at = box;
    this.isBack = this.words[box] !== '';
  }

  /** The eraser is meant for the box that was tapped, though it may be empty. */
  tap(box: number) {
    this.goTo(box);
    this.full = [];
    this.waits ||= this.rules.waits === 'tapped';
  }

  press(key: string) {
    const { words, rules } = this;
    if (this.isBack && rules.again === 'kept') return;
    if (this.isBack && rules.again === 'anew') words[this.at] = '';
    if (rules.keeps && !this.waits && this.isFull(this.at)) {
      const open = words.findIndex((_, box) => !this.isFull(box));
      if (open >= 0) this.at = open;
    }
    this.isBack = false;
    words[this.at] = this.after(this.at, key);
    if (!this.isFull(this.at) || this.waits) return;
    this.full = [...this.full, this.at];
    this.at = this.afterFull(this.at);
  }

  rubOut() {
    const { words, rules, full } = this;
    this.waits ||= rules.waits === 'erased';
    if (rules.erases === 'all') {
      words.fill('');
      return this.goTo(0);
    }
    // A full box has handed the next key on, yet it is meant.
    const last = rules.erases === 'marked' ? undefined : full.findLast(box => words[box]);
    const box = words[this.at] ? this.at : (last ?? this.at);
    words[box] = '';
    // What is typed anew comes in its old order.
    this.goTo(full.find(box => !words[box]) ?? box);
  }

  next(): Touch | undefined {
    const { wrong, wanted, rules, at, isBack } = this;
    if (!wrong.length) return;
    const [box] = wrong;
    if (box !== at) return { box };
    if (isBack && rules.again === 'kept') return 'eraser';
    const words = isBack && rules.again === 'anew' ? '' : this.words[box];
    const rest = wanted[box].startsWith(words) ? wanted[box].slice(words.length) : '';
    const [key] = rest || (this.isReplaced(box) ? wanted[box] : '');
    return key ? { key } : 'eraser';
  }

  /** Round about. */
  private emptyAfter(box: number): number | undefined {
    const boxes = [...this.words.keys()];
    return [...boxes.slice(box + 1), ...boxes].find(other => !this.words[other]);
  }

  /** The next empty box; with none left, a digit that was replaced hands the next key on as well. */
  private afterFull(box: number) {
    const { length } = this.words;
    const { turns, stops } = this.rules;
    if (turns) return (box + 1) % length;
    if (stops && box === length - 1) return box;
    return this.emptyAfter(box) ?? (this.isReplaced(box) ? Math.min(box + 1, length - 1) : box);
  }

  private mostIn(box: number) {
    const { most = 3 } = this.rules;
    if (most === 'exact') return this.wanted[box].length;
    if (typeof most === 'object') return most[box];
    return most === 1 ? most : Math.max(most, ...this.wanted.map(({ length }) => length));
  }

  /** The next key begins the box anew. */
  private isReplaced(box: number) {
    const most = this.mostIn(box);
    return this.rules.turns ? this.words[box].length >= most : most === 1 && !this.rules.keeps;
  }

  /** Where the length of the numbers is not known, no box is ever full. */
  private isFull(box: number) {
    const { most = 3 } = this.rules;
    const words = this.words[box];
    return ends(words) || ((most === 1 || typeof most !== 'number') && words.length >= this.mostIn(box));
  }

  /** What a box holds after one more key. A sign goes to the front, also when it comes late. */
  private after(box: number, key: string) {
    const words = this.words[box];
    const most = this.mostIn(box);
    if (this.isReplaced(box)) return key;
    const isSign = '+−'.includes(key);
    if (isSign && this.rules.keeps && /^[+−]/.test(words)) return words;
    if (this.rules.oneZero && key === '0' && /^[+−]?0$/.test(words)) return words;
    if ((key === '.' && words.includes('.')) || (ends(words) && !isSign)) return words;
    const longer = isSign ? key + words.replace(/^[+−]/, '') : words + key;
    if (!longer.includes('.') && longer.length > (this.rules.wholes ?? longer.length)) return words;
    return longer.length > (/^[+−]/.test(longer) ? most : this.mostUnsigned(most)) ? words : longer;
  }

  /** Where a number may have a sign, one place is the sign's. */
  private mostUnsigned(most: number) {
    const { signs = '' } = this.rules;
    const lengths = this.wanted.map(number => number.replace(/^[+−]/, '').length);
    return signs.includes('-') ? Math.max(most - 1, ...lengths) : most;
  }
}

/** A term is whole with its letter. */
const ends = (words: string) => words.endsWith('x');

/** "5", "05" and "+5" are one number, as are "2.5" and "2.50", and "x" is "1x"; an empty box is none. */
function isSame(typed: string, wanted: string) {
  // No digit belongs there; a 0 at the front does no harm.
  if (!wanted) return !Number(typed);
  const value = (words: string) => {
    const number = words.replace(/^([+−]?)x$/, (_, sign) => `${sign}1`).replace('x', '');
    return /\d/.test(number) ? Number(number.replace('−', '-')) : Number.NaN;
  };
  return typed === wanted || (ends(typed) === ends(wanted) && value(typed) === value(wanted));
}
