// The ways in which a game can differ from its frame: what it counts and reports, when it speaks, what it leaves out.
import * as Phaser from 'phaser';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Game, PracticeGame } from '../../src/catalogue/game';
import type { Activity } from '../../src/games/activity';
import { STAR } from '../../src/levels/run';
import { Voice } from '../../src/levels/voice';
import { practiceRecords } from '../../src/records';
import { Child } from '../play/child';
import { hearRecords, type Report } from '../records/heard';
import { activity, challenge, practice, RIGHT, senior, WRONG } from './small';

let child: Child;
const reports: Report[] = [];

beforeEach(() => {
  reports.length = 0;
  hearRecords({ answers: report => void reports.push(report) });
  vi.spyOn(Voice.prototype, 'getVoice').mockResolvedValue();
});

afterEach(() => {
  child.leave();
  for (const key of Object.keys(localStorage)) if (key.startsWith('Asha')) localStorage.removeItem(key);
  vi.restoreAllMocks();
});

const isOpen = () => child.level?.stage?.next();

async function answer(...answers: boolean[]) {
  for (const right of answers) {
    await child.until(isOpen);
    await child.tap(right ? RIGHT : WRONG);
  }
}

/** Returns all texts on the screen. */
const texts = () => {
  const within = (thing: Phaser.GameObjects.GameObject): string[] => {
    if (thing instanceof Phaser.GameObjects.Text) return [thing.text];
    return thing instanceof Phaser.GameObjects.Container ? thing.list.flatMap(within) : [];
  };
  return child.scene!.children.list.flatMap(within);
};

/** Cards can be carried to a tray before one is tapped. */
const PIECE = { x: 150, y: 440 };
const TRAY = { x: 480, y: 440 };
const carry: Activity<'shared', number> = {
  family: 'shared',
  questions: [1, 2, 3, 4, 5, 6],
  async play(stage, asked) {
    const tray = stage.rect(TRAY.x, TRAY.y, 160, 120, 0);
    const piece = stage.card(PIECE.x, PIECE.y, 'a');
    const wrong = stage.card(WRONG.x, WRONG.y, 0);
    const right = stage.card(RIGHT.x, RIGHT.y, asked);
    await stage.solve(async () => {
      for (;;) {
        const { thing } = await stage.move({ tap: [wrong, right], drag: [piece], to: [tray] }, () => right);
        if (thing !== piece) return { right: thing === right };
        piece.setPosition(PIECE.x, PIECE.y);
      }
    });
  },
};

test('each piece can count as a try, and a wrong answer can begin a new scene', async () => {
  const levels = [
    {
      state: 'pick',
      activity: async () => carry,
      tries: { answer: [1, 1], pieces: true, restarts: 'answer' } as const,
    },
  ];
  child = await Child.opens({ ...practice, levels });
  const pieces = async (count: number) => {
    await child.until(isOpen);
    for (let i = 0; i < count; i++) await child.drag(PIECE, [TRAY]);
  };
  await pieces(4);
  await answer(true);
  await pieces(3);
  await child.wait(12_000);
  await answer(false);
  await pieces(4);
  await answer(true);
  expect(reports).toEqual([
    { scene: 1, pass: 'yes', tries: 5, seconds: 0 },
    { scene: 3, pass: 'yes', tries: 6, seconds: 0 },
  ]);
});

test.for([
  ['every', 4],
  ['no', 2],
] as const)('where steps are tries and %s step counts, a wrong and a right one of each make %i', async given => {
  const [counted, told] = given;
  const stepped: Activity<'shared', number> = {
    family: 'shared',
    questions: [1, 2, 3, 4, 5, 6],
    async play(stage, asked) {
      const wrong = stage.card(WRONG.x, WRONG.y, 0);
      const right = stage.card(RIGHT.x, RIGHT.y, asked);
      const hear = async () => ({ right: (await stage.touch([wrong, right], () => right)) === right });
      await stage.step(hear, { counts: () => counted === 'every' });
      await stage.solve(hear);
    },
  };
  const tries = { answer: [1, 1], step: [1, 1] } as const;
  child = await Child.opens({ ...practice, levels: [{ state: 'pick', activity: async () => stepped, tries }] });
  await answer(false, true, false, true);
  expect(reports).toEqual([{ scene: 1, pass: 'yes', tries: told, seconds: expect.any(Number) }]);
});

test.for([
  { of: practice, rounds: 6, sets: 0 },
  { of: practice, rounds: 3, sets: 1 },
  { of: senior, rounds: 6, reports: 'once', sets: 1 },
] as const)('$rounds questions of a $of.frame game, reported $reports, end $sets sets early', async given => {
  const { of, sets, ...setup } = given;
  const { juniors, seniors } = practiceRecords;
  const ends = [juniors, seniors].map(records => vi.spyOn(records, 'endSet').mockReturnValue());
  child = await Child.opens({ ...of, levels: [{ state: 'pick', activity, ...setup }] } as Game);
  await answer(...Array(setup.rounds).fill(true));
  expect(ends.map(({ mock }) => mock.calls.length)).toEqual(of === practice ? [sets, 0] : [0, sets]);
});

test('a game can have its own pause after a right answer', async () => {
  child = await Child.opens({ ...practice, levels: [{ state: 'pick', activity, pause: { right: 4000 } }] });
  await answer(true);
  await child.wait(3900);
  expect(isOpen()).toBeUndefined();
  await child.wait(200);
  expect(isOpen()).toBeDefined();
});

describe('a challenge', () => {
  test('can leave a question open after a wrong answer, which is reported and costs no star', async () => {
    const [first, last] = challenge.levels;
    child = await Child.opens({ ...challenge, levels: [{ ...first, staysOpen: true }, last] });
    await answer(false, false);
    await child.until(isOpen);
    expect(child.level!.sceneCount).toBe(1);
    await answer(true, true, true, false);
    expect(reports.map(({ pass }) => pass)).toEqual(['no', 'no', 'yes', 'yes', 'yes', 'no']);
    expect(child.level!.run.stars).toEqual([...Array(3).fill(STAR.won), STAR.missed]);
  });

  test('can have its own pause before a replay', async () => {
    const [first, last] = challenge.levels;
    child = await Child.opens({ ...challenge, levels: [first, { ...last, replayAfter: 2000 }] });
    await answer(false, true, true, true, true);
    await child.wait(4000);
    await child.tap(child.named('again'));
    await child.wait(1900);
    expect(child.at).toBe('lastLevel');
    await child.wait(200);
    expect(child.at).toBe('firstLevel');
  });
});

test('a game without an id has no records, no voice and no clock, but ten stars and a button home', async () => {
  const ask: Activity<'counting', number> = {
    family: 'counting',
    questions: Array.from({ length: 10 }, (_, i) => i + 1),
    async play(stage) {
      stage.ask('mangoes', { asked: 1 });
      const right = stage.card(RIGHT.x, RIGHT.y, 'a');
      await stage.solve(async () => ({ right: (await stage.touch(right)) === right }));
    },
  };
  const early: PracticeGame = {
    ...practice,
    id: '',
    end: 'score',
    levels: [{ state: 'early', activity: async () => ask, rounds: 10 }],
  };
  child = await Child.opens(early);
  expect(texts()).toEqual(['a']);
  await answer(...Array(10).fill(true));
  await child.until(() => child.at === 'score');
  await child.tap(child.named('home'));
  await child.until(() => child.at === 'mainScreen');
  expect(reports).toEqual([]);
  expect(practiceRecords.juniors.begin).not.toHaveBeenCalled();
  expect(Voice.prototype.getVoice).not.toHaveBeenCalled();
  child.leave();

  child = await Child.opens(early);
  await child.tap(child.named('back'));
  await child.until(() => child.at === 'mainScreen');
});

describe('a task is said, and shown by the hand', () => {
  /** Two tasks, "a" and "b". A capital letter is the same task with something new on the screen. */
  const TASKS = ['a', 'b', 'a', 'a', 'ab', 'Ab'];
  const PROMPTS = { a: 'mangoes', b: 'burst' } as const;
  const said: string[] = [];
  const shown: string[] = [];
  const asking: Activity<'counting', string> = {
    family: 'counting',
    questions: () => TASKS,
    async play(stage, tasks) {
      const right = stage.card(RIGHT.x, RIGHT.y, 'x');
      said.push('');
      shown.push('');
      for (const task of tasks) {
        const known = task.toLowerCase() as keyof typeof PROMPTS;
        if (task === known) stage.ask(PROMPTS[known], { asked: 1 });
        else stage.askAnew(PROMPTS[known], { asked: 1 });
        const things = stage.box.length;
        stage.point(right);
        if (stage.box.length > things) shown.push(shown.pop() + known);
      }
      await stage.solve(async () => ({ right: (await stage.touch(right)) === right }));
    },
  };
  const EVERY = ['a', 'b', 'a', 'a', 'ab', 'ab'];
  const NEW = ['a', 'b', 'a', '', 'b', 'a'];
  const FIRST = ['a', 'b', '', '', '', 'a'];

  test.for([
    { of: practice, says: EVERY, shows: FIRST },
    { of: senior, says: NEW, shows: FIRST },
    { of: senior, speaks: 'always', points: 'always', says: EVERY, shows: EVERY },
  ] as const)('$of.frame, speaks: $speaks, points: $points', async ({ of, says, shows, ...setup }) => {
    said.length = shown.length = 0;
    vi.mocked(Voice.prototype.getVoice).mockImplementation(async prompt => {
      said.push(said.pop() + (prompt === 'counting/mangoes' ? 'a' : 'b'));
    });
    child = await Child.opens({ ...of, levels: [{ state: 'pick', activity: async () => asking, ...setup }] } as Game);
    await answer(...TASKS.slice(1).map(() => true));
    await child.until(isOpen);
    expect({ said, shown }).toEqual({ said: says, shown: shows });
    await child.tap(child.named('speaker'));
    expect(said.at(-1)).toBe(`${says.at(-1)}b`);
    // In the next run the task is said again.
    await answer(true);
    await child.until(() => !child.level);
    child.scene!.scene.start('pick', { shown: true });
    await child.until(isOpen);
    expect([said.at(-1), shown.at(-1)]).toEqual(['a', 'a']);
  });
});

test.each([practice, senior, challenge])('a $frame game that was left while it spoke speaks again', async of => {
  child = await Child.opens(of);
  for (let visit = 0; visit < 2; visit++) {
    await child.until(isOpen);
    child.level!.ask('counting/mangoes', { asked: 1 });
    vi.mocked(Voice.prototype.getVoice).mockClear();
    await child.tap(child.named('speaker'));
    expect(Voice.prototype.getVoice).toHaveBeenCalledOnce();
    await child.tap(child.named('back'));
    await child.until(() => !child.level);
    child.scene!.scene.start(of.levels[0].state, { shown: true });
  }
});

test('many stars stand between the clock and the speaker', async () => {
  child = await Child.opens({
    ...practice,
    levels: [
      { state: 'pick', activity, rounds: 9 },
      { state: 'on', activity },
    ],
  });
  const bar = child.scene!.children.list.flatMap(part =>
    part instanceof Phaser.GameObjects.Container ? (part.list as Phaser.GameObjects.Image[]) : [],
  );
  const small = bar.filter(thing => thing.type === 'Image' && thing.y === 23 && thing.displayWidth < 30);
  const clock = bar.find(thing => thing.name === 'clock-plate')!;
  expect(small).toHaveLength(15);
  for (const star of small) {
    const { left, right } = star.getBounds();
    expect(left).toBeGreaterThan(clock.getBounds().right);
    expect(right).toBeLessThan(620 - 20);
  }
});
