// The rules of a run, without a screen: what is reported, won and paid.
import { expect, test } from 'vitest';
import type { Game, GameLevel } from '../../src/catalogue/game';
import type { Tries } from '../../src/catalogue/tries';
import { ChallengeRun } from '../../src/levels/challengeRun';
import { Run, roundsOf, STAR } from '../../src/levels/run';
import { Tasks } from '../../src/levels/tasks';
import { challenge, practice } from './small';

const level = (setup: Partial<GameLevel> = {}): GameLevel => ({ ...practice.levels[0], ...setup });
const ofStates = <G extends Game>(game: G, ...setups: Partial<GameLevel>[]): G => ({
  ...game,
  levels: setups.map(level),
});

/** Plays a story of seconds that pass and things that the child does. Returns the reports as "scene: tries in seconds". */
function play(run: Run, story: string) {
  const states = run.game.levels.flatMap(level => Array.from({ length: roundsOf(level) }, () => level));
  const reports: string[] = [];
  const answer = (right: boolean) => {
    const report = run.answer(right);
    if (report) reports.push(`${report.scene}: ${report.tries} in ${report.seconds}`);
  };
  const acts: Record<string, () => void> = {
    right: () => answer(true),
    wrong: () => answer(false),
    piece: () => run.tally.pickUp(),
    step: () => run.step(true),
    misstep: () => run.step(false),
  };
  for (const act of story.split(' ')) {
    if (!run.question || run.isOver) {
      run.enter(states[run.question]);
      run.ask();
    }
    if (act in acts) acts[act]();
    else run.pass(Number(act) * 1000);
  }
  return reports;
}

const all = [1, 1] as const;

test.for<[what: string, setup: Partial<GameLevel> & { tries?: Tries }, story: string, reports: string[]]>([
  ['all answers', {}, '12 wrong 5.9 right 0.9 right', ['1: 2 in 17', '2: 1 in 0']],
  ['wrong answers', { tries: 'wrong' }, 'wrong wrong right right', ['1: 2 in 0', '2: 0 in 0']],
  ['right answers', { tries: 'right' }, 'wrong wrong right right', ['1: 1 in 0', '2: 1 in 0']],
  ['steps too', { tries: { answer: all, step: all } }, 'misstep step wrong right', ['1: 4 in 0']],
  ['right steps only', { tries: { answer: all, step: [0, 1] } }, 'misstep step wrong right', ['1: 3 in 0']],
  ['no steps', {}, 'misstep step wrong right', ['1: 2 in 0']],
  [
    'pieces, and the time to think',
    { tries: { answer: all, pieces: true, thinks: true } },
    '3 piece piece 12 wrong 5 right 2 right',
    ['1: 4 in 3', '2: 1 in 2'],
  ],
  [
    'a new scene after a wrong answer',
    { tries: { answer: all, pieces: true, restarts: 'answer' } },
    'piece right 12 piece piece wrong 4 piece right right',
    ['1: 2 in 0', '3: 3 in 4', '4: 1 in 0'],
  ],
  [
    'a new scene after a wrong step',
    { tries: { restarts: 'step' } },
    '3 misstep 2 wrong 5 right right',
    ['2: 2 in 7', '3: 1 in 0'],
  ],
  [
    'only the last scene, whatever was wrong before',
    { tries: { answer: [0, 1], restarts: 'both' } },
    '3 misstep 2 step wrong 5 right right',
    ['3: 1 in 5', '4: 1 in 0'],
  ],
  [
    'the last try alone',
    { tries: { answer: [0, 1], restarts: 'answer', keepsScene: true } },
    '12 wrong 7 wrong 4 right right',
    ['1: 1 in 4', '2: 1 in 0'],
  ],
  ['the joy after the answer', { tries: { joy: 3 } }, '2.5 wrong 1 right 1 right', ['1: 2 in 6', '2: 1 in 4']],
  [
    'no seconds while a wrong answer is seen',
    { tries: { standsStill: 1500 } },
    '3 wrong 1 2 wrong 0.5 right',
    ['1: 3 in 4'],
  ],
  ['a second at least', { tries: { leastSeconds: 1 } }, '0.4 right 2.5 right', ['1: 1 in 1', '2: 1 in 2']],
  [
    'two scenes for each question',
    { tries: { answer: [0, 1], scenes: 2 } },
    'right wrong right right',
    ['1: 1 in 0', '3: 1 in 0', '5: 1 in 0'],
  ],
  ['its start as a scene', { tries: { firstScene: 2 } }, 'wrong right right', ['2: 2 in 0', '3: 1 in 0']],
  ['the whole game once', { rounds: 3, reports: 'once' }, '2 right 20 wrong right 3 right', ['1: 4 in 25']],
  [
    'a row of stars as one scene',
    { rounds: 4, starRow: 2 },
    '4 wrong right 2 right 1 wrong right right',
    ['1: 2 in 4', '1: 3 in 2', '2: 2 in 1', '2: 3 in 0'],
  ],
])('a practice game can report %s', ([, setup, story, reports]) => {
  expect(play(new Run(ofStates(practice, setup)), story)).toEqual(reports);
});

test('a demonstration can count as a scene if the child has seen it', () => {
  const game = ofStates(practice, { tries: { firstScene: 2, countsDemonstration: true } });
  expect([true, false].map(hasSeen => play(new Run(game, [], hasSeen), 'right'))).toEqual([
    ['3: 1 in 0'],
    ['2: 1 in 0'],
  ]);
});

test('the states of a game are one run: each counts tries in its own way, but scenes, stars and the clock go on', () => {
  const run = new Run(ofStates(practice, { rounds: 2 }, { rounds: 1, tries: 'wrong' }));
  expect(play(run, '50 wrong right 8 right 7 wrong right')).toEqual(['1: 2 in 50', '2: 1 in 8', '3: 1 in 7']);
  expect([run.time, run.isDone, run.stars]).toEqual(['1:05', true, Array(3).fill(STAR.won)]);
});

test('the pause after a star can belong to the next question', () => {
  const run = new Run(ofStates(practice, { tries: { fromStar: true } }));
  run.enter(run.game.levels[0]);
  const seconds = [4, 2].map(thinks => {
    run.ask();
    run.pass(1000 * thinks);
    const { seconds } = run.answer(true)!;
    run.pass(3000);
    return seconds;
  });
  expect(seconds).toEqual([4, 5]);
});

test('each second is reported once', () => {
  const run = new Run(practice);
  run.pass(61_900);
  expect([run.takeSeconds(), run.takeSeconds()]).toEqual([61, 0]);
  run.pass(100);
  expect([run.takeSeconds(), run.time]).toEqual([1, '1:02']);
});

test('the clock stands still from an answer to the next question, but learning time goes on', () => {
  const run = new Run(practice);
  run.enter(practice.levels[0]);
  for (const time of ['0:05', '0:10']) {
    run.ask();
    run.pass(3000);
    run.answer(false);
    run.pass(2000);
    run.answer(true);
    run.pass(4000);
    expect(run.time).toBe(time);
  }
  expect(run.takeSeconds()).toBe(18);
});

test('a full row of stars starts again with empty ones', () => {
  const run = new Run(ofStates(practice, { rounds: 4, starRow: 2 }));
  const places = Array.from({ length: 4 }, () => {
    play(run, 'right');
    return run.star;
  });
  expect(places).toEqual([0, 1, 0, 1]);
});

test.for([
  ['one try a question', {}, 'right 9 wrong right', [0, 9, 0], [STAR.won, STAR.missed, STAR.won], 10],
  ['more where a question stays open', { staysOpen: true }, '5 wrong 3 wrong 2 right', [5, 3, 2], [STAR.won], 5],
] as const)('a challenge gives %s, and reports every answer', ([, setup, story, seconds, stars, points]) => {
  const run = new ChallengeRun(ofStates(challenge, setup), 50);
  expect(play(run, story).map(report => Number(report.split(' ').at(-1)))).toEqual(seconds);
  expect([run.stars, run.points, run.isClean]).toEqual([stars, points, !stars.includes(STAR.missed as never)]);
});

test('a wand costs points and works once in a game, unless a state renews the wands', () => {
  const run = new ChallengeRun(challenge, 50);
  run.enter(level());
  run.useWand(2);
  run.enter(level());
  expect([run.wands, run.score]).toEqual([[1, 3], 48]);
  run.enter(level({ wands: 'fresh' }));
  expect([run.wands, run.score]).toEqual([[1, 2, 3], 48]);
});

/** Tasks by letter, question by question. A capital letter is new on the screen, though it sounds the same. */
const QUESTIONS = ['a', 'b', 'a', 'a', 'aba', 'abb', 'A', 'cdc'];

test.for([
  ['always', undefined, ['a', 'b', 'a', 'a', 'aba', 'abb', 'a', 'cdc'], ['a', 'b', '', '', '', '', 'a', 'cdc']],
  ['anew', undefined, ['a', 'b', 'a', '', 'b', '', 'a', 'cdc'], ['a', 'b', '', '', '', '', 'a', 'cdc']],
  ['once', undefined, ['a', 'b', '', '', '', '', 'a', 'cd'], ['a', 'b', '', '', '', '', 'a', 'cdc']],
  ['first', undefined, ['a', '', '', '', '', '', 'a', ''], ['a', 'b', '', '', '', '', 'a', 'cdc']],
  ['anew', 'always', ['a', 'b', 'a', '', 'b', '', 'a', 'cdc'], ['a', 'b', 'a', 'a', 'aba', 'abb', 'a', 'cdc']],
] as const)('a game that speaks %s and points %s: what is said, and shown', ([speaks, points, said, shown]) => {
  const tasks = new Tasks({ speaks, points }, 'always');
  const through = QUESTIONS.map(question => {
    tasks.next();
    return [...question].map(letter => {
      const task = letter.toLowerCase();
      return { task, isSaid: tasks.ask(task, task, letter !== task), isShown: tasks.isNew(task) };
    });
  });
  const told = (which: 'isSaid' | 'isShown') =>
    through.map(asked => asked.flatMap(one => (one[which] ? [one.task] : [])).join(''));
  expect([told('isSaid'), told('isShown')]).toEqual([said, shown]);
});
