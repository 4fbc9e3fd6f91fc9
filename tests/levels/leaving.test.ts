// A question can end while the game is doing anything: nothing breaks, and nothing of it goes on.
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { State } from '../../src/app/state';
import type { ChallengeGame } from '../../src/catalogue/game';
import { device } from '../../src/device';
import type { Activity } from '../../src/games/activity';
import { startGame } from '../../src/levels/demo';
import { Voice } from '../../src/levels/voice';
import { challengeRecords } from '../../src/records';
import { rejoice } from '../../src/widgets/stage/joy';
import type { Stage } from '../../src/widgets/stage/stage';
import { Child } from '../play/child';
import { activity, challenge, practice, RIGHT } from './small';

let child: Child;
const errors: unknown[] = [];
const note = (event: Event) => void errors.push(event);
/** Ends the voices that are being said. */
const voices: (() => void)[] = [];
/** The steps that the game has done so far, apart from examples. */
const steps: string[] = [];

/** Does everything that takes time on a stage, and draws after each step. */
async function act(stage: Stage<'counting'>) {
  const thing = stage.card(480, 200, 'a');
  const draw = (step: string) => {
    if (stage.scene.scene.key === 'acting') steps.push(step);
    stage.card(100, 100, step).words = 'b';
  };
  await stage.pause(400);
  draw('paused');
  await stage.glide(thing, RIGHT, 400);
  draw('moved');
  await stage.say('count', { number: 1 });
  draw('said');
  rejoice(stage, [thing]);
  await Promise.all([stage.tween(thing, { alpha: 0 }, 400), stage.pause(100)]);
  draw('gone');
}
const ACT = 4;

/** An activity that calls `act` before the question, at the answer and after the verdict. */
const acting: Activity<'counting', number> = {
  family: 'counting',
  questions: [1, 2, 3, 4],
  async play(stage) {
    await act(stage);
    const right = stage.card(RIGHT.x, RIGHT.y, 'a');
    await stage.solve(async () => ({ right: (await stage.touch(right)) === right, things: [right] }), {
      act: () => act(stage),
    });
    await act(stage);
  },
};
const game: ChallengeGame = {
  ...challenge,
  levels: [{ state: 'acting', activity: async () => acting, rounds: 2 }],
};

const speak = () => {
  for (const end of voices.splice(0)) end();
};

/** Plays until the game has done so many steps, and stops in the middle of the next one. */
async function playTo(count: number) {
  await child.until(() => {
    if (steps.length >= count) return true;
    speak();
    const next = child.level?.stage?.next();
    if (next) child.level!.stage!.waiting!.tap(next.thing);
    return false;
  });
  await child.wait(60);
}

beforeEach(() => {
  errors.length = voices.length = steps.length = 0;
  window.addEventListener('unhandledrejection', note);
  window.addEventListener('error', note);
  vi.spyOn(Voice.prototype, 'getVoice').mockImplementation(() => new Promise(done => voices.push(done)));
  for (const report of Object.keys(challengeRecords) as (keyof typeof challengeRecords)[]) {
    vi.spyOn(challengeRecords, report).mockImplementation(() => {});
  }
  vi.spyOn(console, 'error').mockImplementation((...error) => void errors.push(error));
});

afterEach(() => {
  child.leave();
  window.removeEventListener('unhandledrejection', note);
  window.removeEventListener('error', note);
  for (const key of Object.keys(localStorage)) if (key.startsWith('Asha')) localStorage.removeItem(key);
  vi.restoreAllMocks();
});

test.for([
  ['the back arrow', () => child.tap(child.named('back')), 3000],
  ["the phone's back button", async () => child.goBack(), 3000],
  ['the app closing', async () => child.leave(), 0],
] as const)('%s ends all of it, at any moment', async ([, leave, later]) => {
  for (let moment = 0; moment < 3 * ACT; moment++) {
    steps.length = 0;
    child = await Child.opens(game);
    await playTo(moment);
    await leave();
    const done = steps.length;
    speak();
    await child.wait(later);
    await new Promise(requestAnimationFrame);
    expect(steps).toHaveLength(done);
    child.leave();
  }
  expect(errors).toEqual([]);
});

test('a game that was left gets no more events of the phone', async () => {
  child = await Child.opens(game);
  const { events } = child.game;
  const leave = async () => {
    await child.goBack();
    await child.until(() => !child.level);
    return events.eventNames().map(name => [name, events.listenerCount(name)]);
  };
  const before = await leave();
  child.scene!.scene.start('acting', { shown: true });
  await child.until(() => child.level?.stage);
  expect(await leave()).toEqual(before);
});

test("after a game was left with open wands, the phone's back button belongs to the menu", async () => {
  const menu = vi.fn();
  onTestFinished(device.onBack(menu));
  child = await Child.opens(challenge);
  await child.until(() => child.level?.stage?.next());
  await child.tap(child.named('bulb'));
  expect(child.named('wand 1')).toBeDefined();
  await child.tap(child.named('back'));
  await child.until(() => !child.level);
  await child.goBack();
  expect(menu).toHaveBeenCalledOnce();
});

test('a hint interrupts the game, and it goes on afterwards', async () => {
  for (let moment = 0; moment < ACT; moment++) {
    steps.length = 0;
    child = await Child.opens(game);
    await playTo(moment);
    await child.tap(child.named('bulb'));
    await child.tap(child.named('wand 2'));
    await child.until(() => child.at === 'example');
    const done = steps.length;
    for (let i = 0; i < 30; i++) {
      speak();
      await child.wait(100);
    }
    // The hint ends a voice. Everything else waits.
    expect(steps.length).toBeLessThan(done + 2);
    await child.tap(child.named('close'));
    await playTo(3 * ACT + 1);
    child.leave();
  }
  expect(errors).toEqual([]);
});

test('who taps the cross of a hint twice touches nothing in the game below it', async () => {
  const touched = vi.fn();
  const below: Activity<'shared', number> = {
    family: 'shared',
    questions: [1, 2],
    async play(stage) {
      const card = stage.card(900, 70, 'below', { width: 100, height: 100 });
      await stage.solve(async () => ({ right: !touched(await stage.touch(card)) }));
    },
  };
  child = await Child.opens({ ...challenge, levels: [{ state: 'acting', activity: async () => below, rounds: 2 }] });
  await child.tap(child.named('bulb'));
  await child.tap(child.named('wand 1'));
  await child.until(() => child.at === 'example');
  const spot = { x: 905, y: 55 };
  await child.tapTwice(spot);
  await child.wait(600);
  expect(child.at).toBe('acting');
  expect(touched).not.toHaveBeenCalled();
  await child.tap(spot);
  await child.until(() => touched.mock.calls.length);
});

test.each([
  ['comes', activity],
  ['fails', () => Promise.reject(new Error('No network'))],
])('a game that %s only after the child has left its tile does not open when the child is back', async (_, come) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  child = await Child.opens(practice);
  const tiles = new (class extends State {
    protected open() {}
  })('tiles');
  child.game.scene.add('tiles', tiles);
  let arrive = () => {};
  const slow = new Promise<void>(arrived => {
    arrive = arrived;
  });
  const levels = [{ state: 'pick', activity: () => slow.then(come) }];
  (child.scene as State).go('tiles');
  await child.until(() => child.at === 'tiles');
  const place = { screen: 'grade1Shapes', topic: 'shapesTitle', number: '1' } as const;
  const started = startGame(tiles, { game: { ...practice, levels }, place });
  tiles.go('menu');
  await child.until(() => child.at === 'menu');
  child.game.scene.getScene('menu').scene.start('tiles');
  await child.until(() => child.at === 'tiles');
  arrive();
  await started;
  await child.wait(100);
  expect(child.at).toBe('tiles');
});
