// Errs in every question. Describes what a wrong answer does: what is shown and for how long, and what is left when the child may
// try again. Then everything has to be in its place, and the right way to lead to the end.
import * as Phaser from 'phaser';
import { expect, vi } from 'vitest';
import { Level } from '../../src/levels/level';
import { Run } from '../../src/levels/run';
import { distance, type Spot } from '../../src/maths/plane';
import { Friend } from '../../src/widgets/friends/friend';
import { Card } from '../../src/widgets/look/card';
import { TaskCard } from '../../src/widgets/look/task';
import { type Move, Stage, type Thing } from '../../src/widgets/stage/stage';
import { middle } from '../../src/widgets/stage/thing';
import { Tick } from '../../src/widgets/stage/tick';
import type { Child } from './child';
import { added, counted } from './counted';
import { nameOf } from './names';
import { nonsense } from './nonsense';
import type { Script } from './script';
import { PASSING } from './watch';

/** A piece that has moved less than this, in pixels, counts as still in its place. */
const STILL = 12;
/** How many other touches are tried in place of the right one. */
const SLIPS = 8;
/** How many random touches are tried if none of these is a wrong answer. */
const NONSENSE = 60;
const DICE = [1, 2, 3];
/** Milliseconds for which the right answer has to be in sight after the only try. */
const READING = 1500;
/** Milliseconds after which no other question follows any more. */
const LONGEST = 10_000;

const MOODS = { plain: '', focus: '', right: ' green', locked: ' grey' };

/** Returns the name of a thing, and the colour of a card. */
function wordsOf(thing: Thing): string {
  if (thing instanceof Card) return `${thing.words ? `"${thing.words}"` : nameOf(thing)}${MOODS[thing.mood]}`;
  return thing instanceof Phaser.GameObjects.Text ? `"${thing.text}"` : nameOf(thing);
}

/** The screen at one moment: what is there, and where the pieces are. */
class Sight {
  private readonly things = new Map<Thing, string>();
  private readonly places = new Map<Thing, Spot>();
  /** Where everything is that lies still. Friends go where they like. */
  private readonly still = new Map<Thing, Spot>();

  constructor(private readonly box: Phaser.GameObjects.Container) {
    this.lookAt(box);
  }

  private lookAt(box: Phaser.GameObjects.Container) {
    for (const thing of box.list as Thing[]) {
      const { visible, alpha, x, y } = thing as Phaser.GameObjects.Image;
      if (!visible || !alpha || thing instanceof Tick || PASSING.includes(thing.name)) continue;
      if (thing.input) this.places.set(thing, { x, y });
      if (!(thing instanceof Friend) && !thing.scene.tweens.getTweensOf(thing).length) this.still.set(thing, { x, y });
      if (thing instanceof Phaser.GameObjects.Container && !(thing instanceof Card)) this.lookAt(thing);
      else if (wordsOf(thing)) this.things.set(thing, wordsOf(thing));
    }
  }

  /** Returns what has moved since the last of these moments, to where nothing of its kind lay in any of them. */
  strayed(before: readonly Sight[]): [Thing, home: Spot][] {
    const known = before.flatMap(({ still }) => [...still]);
    return [...this.still].flatMap(([thing, spot]) => {
      const isKnown = known.some(([{ type }, other]) => type === thing.type && distance(other, spot) < STILL);
      const home = before.at(-1)!.still.get(thing);
      return home && !isKnown ? [[thing, home]] : [];
    });
  }

  private without(others: Sight) {
    return [...this.things].flatMap(([thing, words]) => (others.things.has(thing) ? [] : words));
  }

  /** Describes what has changed since an earlier moment: "7", 3 apple, without 2 pear, hat elsewhere. */
  since(before: Sight): string {
    if (this.box !== before.box) return 'all is laid anew';
    const changed = [...this.things].flatMap(([thing, words]) =>
      words === (before.things.get(thing) ?? words) ? [] : words,
    );
    const [come, gone] = [this.without(before), before.without(this)];
    const moved = [...this.places].flatMap(([thing, place]) =>
      distance(before.places.get(thing) ?? place, place) > STILL ? nameOf(thing) || [] : [],
    );
    return [
      counted([...changed, ...added(come, gone)]),
      counted(added(gone, come)).replace(/^(?=.)/, 'without '),
      counted(moved).replace(/(?<=.)$/, ' elsewhere'),
    ]
      .filter(Boolean)
      .join(', ');
  }
}

/** Follows a wrong answer, from the touch before it until the child may try again or the question is over. */
class Slip {
  /** When the answer was given, by the game's clock. */
  private at?: number;
  private before!: Sight;
  /** The screen at each touch before the answer. */
  private readonly sights: Sight[] = [];
  /** What the child has moved itself. */
  private readonly moved = new Set<Thing>();
  /** What lies elsewhere when the child may try again, although the child has not moved it. */
  strayed: [Thing, home: Spot][] = [];
  private lines = 0;
  private shown = '';
  /** The description of what was shown, once the answer is given back. */
  private rested = '';
  /** The whole description. */
  told = '';
  /** The description of a touch that the game refused. */
  refused = '';
  private shaken?: string;
  private isMissed = false;
  /** Whether the task was completed as if a missed answer had been right. */
  isPraised = false;
  /** Whether the right answer was gone before anybody could read it, after the only try. */
  isHurried = false;

  constructor(private readonly script: Script) {}

  get isWrong() {
    return this.at !== undefined;
  }

  looks({ box }: Stage) {
    this.before = new Sight(box);
    this.sights.push(this.before);
  }

  /** Called after a touch, before the tick. */
  touches({ box }: Stage, thing: Thing) {
    this.moved.add(thing);
    if (!this.isWrong) this.sights.push(new Sight(box));
  }

  answers(level: Level, isOver: boolean) {
    if (this.isWrong) return;
    this.at = level.time.now;
    this.lines = this.script.length;
    if (!isOver) return;
    this.isMissed = true;
    const { box } = level.stage!;
    const see = () => {
      this.shown = new Sight(box).since(this.before);
    };
    level.events.on('postupdate', see);
    box.once('destroy', () => {
      level.events.off('postupdate', see);
      this.isHurried = level.time.now - this.at! < READING;
      this.told ||= `the only try, in sight for ${this.ms(level)}${list(this.shown)}${this.heard}`;
    });
  }

  /** The answer is given back to the child. */
  rests(level: Level) {
    if (!this.isWrong || this.rested) return;
    this.rested = `in sight for ${this.ms(level)}${list(new Sight(level.stage!.box).since(this.before))}`;
  }

  completes() {
    this.isPraised ||= this.isMissed;
  }

  refuses(thing?: Thing) {
    this.shaken ??= `${(thing && nameOf(thing)) || 'it'} is refused`;
  }

  /** The child may touch something again. */
  waits({ scene, box }: Stage) {
    if (!this.before) return;
    const now = new Sight(box);
    const left = now.since(this.before) || 'as before';
    if (this.rested && !this.told) {
      this.told = `${this.rested}; after ${this.ms(scene)} ${left}${this.heard}`;
      this.strayed = now.strayed(this.sights).filter(([thing]) => !this.moved.has(thing));
    } else if (this.shaken) this.refused ||= `${this.shaken}; then ${left}`;
  }

  /** The question stays on the screen, since the game is over. */
  stays() {
    this.told ||= `the only try, in sight to the end${list(this.shown)}${this.heard}`;
  }

  private ms({ time }: Phaser.Scene) {
    return `${((time.now - this.at!) / 1000).toFixed(1)} s`;
  }

  private get heard() {
    return this.script
      .heardSince(this.lines)
      .map(words => `; ${words}`)
      .join('');
  }
}

const list = (things: string) => things && `: ${things}`;

export class Wrong {
  private slip: Slip;
  /** The questions that the run in the script had asked before this state, so that the state asks the same again. */
  private before: Run['asked'] = [];
  /** The stage of the question. */
  private stage?: Stage;
  /** Its number in this run, from 1. */
  private question = 0;

  constructor(
    private readonly child: Child,
    private readonly script: Script,
    /** Called before each right touch. */
    private readonly look: () => void,
  ) {
    this.slip = new Slip(script);
    const now = () => this.slip;
    const answers = vi.spyOn(Level.prototype, 'answer');
    // The watch has replaced this method, too.
    const answer = answers.getMockImplementation()!;
    answers.mockImplementation(function (this: Level, right) {
      const isOver = answer.call(this, right);
      if (!right) now().answers(this, isOver);
      return isOver;
    });
    const { beginsAnew } = Level.prototype;
    vi.spyOn(Level.prototype, 'beginsAnew').mockImplementation(function (this: Level) {
      now().rests(this);
      return beginsAnew.call(this);
    });
    const known = () => this.before;
    const { enter } = Run.prototype;
    vi.spyOn(Run.prototype, 'enter').mockImplementation(function (this: Run, state) {
      enter.call(this, state);
      if (!this.asked.length) this.asked.push(...known());
    });
    const { complete } = TaskCard.prototype;
    vi.spyOn(TaskCard.prototype, 'complete').mockImplementation(function (this: TaskCard, sentence) {
      now().completes();
      complete.call(this, sentence);
    });
    const { move, refuse } = Stage.prototype;
    vi.spyOn(Stage.prototype, 'move').mockImplementation(function (this: Stage, ...choice) {
      now().waits(this);
      return move.apply(this, choice);
    });
    vi.spyOn(Stage.prototype, 'refuse').mockImplementation(function (this: Stage, thing) {
      now().refuses(thing);
      return refuse.call(this, thing);
    });
  }

  /** Errs once in each question of a state, if the child may try again. Describes what the first wrong answer does. */
  async tell(state: string, before: Run['asked']): Promise<string> {
    this.before = before;
    const touches = this.script.touchesBeforeLast(state);
    const told = await this.tellFirst(state, touches[0]);
    if (told.includes('the only try')) return told;
    while (await this.solve(state, touches.length)) {
      this.begin();
      await this.err(touches[this.question - 1]);
      if (this.slip.isWrong) await this.end();
    }
    return told;
  }

  private begin() {
    this.slip = new Slip(this.script);
    this.stage = this.child.level!.stage;
    this.question = this.child.level!.sceneCount;
  }

  /** Plays the open question right to its end, and waits for the next one with something to touch. Returns whether there is one. */
  private async solve(state: string, questions: number) {
    const { child } = this;
    const isLast = this.question === questions;
    const isHere = () => child.at === state;
    const isOpen = () => isHere() && child.level!.sceneCount === this.question;
    while (isOpen() && !(isLast && child.level!.run.isOver)) {
      this.look();
      await child.step();
    }
    if (!isLast) await child.until(() => !isHere() || this.next());
    return !isLast && isHere();
  }

  /** Describes a wrong answer to the first question of a state. */
  private async tellFirst(state: string, touches: number): Promise<string> {
    await this.open(state);
    const slips = await this.err(touches);
    if (this.slip.isWrong) return `${slips.join(', ')}, ${await this.end()}`;
    if (this.slip.refused) return this.slip.refused;
    for (const dice of DICE) {
      await this.play(state, new Phaser.Math.RandomDataGenerator([`${state} ${dice}`]));
      if (this.slip.isWrong) return `nonsense, ${await this.end()}`;
    }
    return this.slip.refused || 'no such answer was found';
  }

  private async end() {
    const { child, slip } = this;
    const last = child.time + LONGEST;
    await child.until(() => slip.told || child.time > last);
    slip.stays();
    expect(slip.isPraised, 'a missed task is completed').toBe(false);
    expect(slip.isHurried, 'the right answer is gone at once').toBe(false);
    // What has moved is no fault in itself, but it was drawn where the child still has to touch.
    const places = child.touchable().map(place => place.getBounds());
    const strayed = slip.strayed.filter(([, { x, y }]) => places.some(place => place.contains(x, y)));
    const names = strayed.map(([thing]) => nameOf(thing));
    expect(names, `moved away after a wrong answer to question ${this.question}`).toEqual([]);
    return slip.told;
  }

  private async open(state: string) {
    const { child } = this;
    child.scene!.go(state, { shown: true });
    await child.wait(50);
    await child.until(() => child.at === state && this.next());
    this.begin();
  }

  private next = () => this.child.level?.stage?.next();

  private get isOpen() {
    return !this.slip.isWrong && this.child.level?.stage === this.stage;
  }

  /** Solves the question up to its last touch, and touches something else then. Returns the names of what it has touched. */
  private async err(touches: number): Promise<string[]> {
    const { child } = this;
    for (; touches > 0; touches--) {
      this.slip.looks(this.stage!);
      await child.step();
      await child.until(this.next);
    }
    const slips: string[] = [];
    for (let i = 0; i < SLIPS && this.isOpen; i++) {
      const { thing, to } = this.next()!;
      const other = this.others(thing)[i];
      if (!other) break;
      slips.push(nameOf(other));
      const home = middle(other);
      await this.touch({ thing: other, to } as Move);
      // The right piece goes to the place of the wrong one.
      if (to && this.isOpen && child.touchable().includes(thing)) await this.touch({ thing, to: home });
    }
    return slips;
  }

  private async play(state: string, random: Phaser.Math.RandomDataGenerator) {
    await this.open(state);
    for (let i = 0; i < NONSENSE && this.isOpen; i++) await this.touch(nonsense(this.child, random));
  }

  /** Touches something, and taps the tick if it is awake. */
  private async touch(move?: Move) {
    const { child } = this;
    const goesOn = () => !this.isOpen || this.next();
    await child.seesAll();
    this.slip.looks(this.stage!);
    if (move) await child.do(move);
    await child.until(goesOn);
    if (move) this.slip.touches(this.stage!, move.thing);
    const tick = child.touchable().find(thing => thing instanceof Tick && thing.awake);
    if (!tick || !this.isOpen) return;
    await child.tap(tick);
    await child.until(goesOn);
  }

  /** Returns what a child might touch in place of the right thing, the nearest first. */
  private others(right: Thing): Thing[] {
    const far = (thing: Thing) => distance(middle(thing), middle(right));
    const alike = (thing: Thing) => Number(nameOf(thing) === nameOf(right));
    return this.child
      .touchable()
      .filter(thing => !(thing instanceof Tick) && thing !== right)
      .sort((a, b) => alike(a) - alike(b) || far(a) - far(b));
  }
}
