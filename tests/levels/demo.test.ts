// The demonstration before a game, with a video recorded from the game itself.
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { fetchPack } from '../../src/app/packs';
import { session } from '../../src/app/session';
import { settings } from '../../src/app/settings';
import { demoFile, gameOf } from '../../src/catalogue';
import type { ChallengeGame, MenuPlace, PracticeGame, SeniorGame } from '../../src/catalogue/game';
import { device } from '../../src/device';
import type { AnyActivity } from '../../src/games/activity';
import { DEMO, startGame } from '../../src/levels/demo';
import { FILM, type Voiced } from '../../src/levels/film';
import { Voice } from '../../src/levels/voice';
import { challengeRecords, practiceRecords } from '../../src/records';
import type { Stage } from '../../src/widgets/stage/stage';
import { Child, FIRST_PATIENCE } from '../play/child';
import { hearRecords } from '../records/heard';

const ROOT = 'demonstrations/';
const SKIP = { x: 930, y: 25 };
const listed = gameOf('AL_MUL1_G8level1')!;
const game = { ...listed, levels: [{ ...listed.levels[0], tries: { countsDemonstration: true } }] } as SeniorGame;
const LEVEL = game.levels[0].state;

let child: Child;
const film = () => child.game.textures.get(FILM).source[0].image as unknown as HTMLVideoElement;
const until = (so: () => unknown) => child.until(so, FIRST_PATIENCE);

beforeAll(async () => {
  // On a fresh checkout the server first records the videos, which takes longer than a phone waits.
  await fetch(`${settings.packs}videos-grade8Algebra.zip`);
  await fetchPack(ROOT, 'videos-grade8Algebra');
});

beforeEach(() => {
  session.baseUrl = ROOT;
  hearRecords();
  vi.spyOn(Voice.prototype, 'getVoice').mockResolvedValue();
});

afterEach(() => {
  child.leave();
  session.baseUrl = '';
  vi.restoreAllMocks();
});

test('a recorded game speaks its prompts at their times, and ends after the last', async () => {
  child = await Child.opens(game, { to: DEMO });
  const voices: Voiced[] = JSON.parse(await (await device.files.read(ROOT + demoFile(game, 'json')))!.text());
  expect(voices.length).toBeGreaterThan(1);
  expect(film().duration * 1000).toBeGreaterThan(voices.at(-1)!.at + 3000);

  const said = vi.mocked(Voice.prototype.getVoice).mock.calls;
  for (const [i, { at, prompt, values }] of voices.entries()) {
    // Just before its time, the prompt is not said yet.
    if (i > 0) film().currentTime = at / 1000 - 0.3;
    await until(() => said.length > i);
    expect(film().currentTime * 1000).toBeGreaterThanOrEqual(at);
    expect(said).toHaveLength(i + 1);
    expect(said[i]).toEqual([prompt, values]);
  }
});

test('the arrow appears after a moment and starts the game once, and the demonstration is silent then', async () => {
  child = await Child.opens(game, { to: DEMO });
  const playing = film();
  await child.tap(SKIP);
  expect(child.at).toBe(DEMO);
  await child.wait(1000);
  await child.tap(SKIP);
  await child.tap(SKIP);
  await until(() => child.level?.stage);
  expect(child.at).toBe(LEVEL);
  expect(playing.getAttribute('src')).toBeNull();
  expect(playing.paused).toBe(true);
  expect(practiceRecords.seniors.begin).toHaveBeenCalledOnce();
  expect(child.level!.run.tally.scene).toBe(1);
});

test('the game starts when the video is over, and the video can count as its first scene', async () => {
  child = await Child.opens(game, { to: DEMO });
  film().currentTime = film().duration - 0.1;
  await until(() => child.level?.stage);
  expect(child.at).toBe(LEVEL);
  expect(child.level!.run.tally.scene).toBe(2);
});

test('the back button leads to the menu', async () => {
  child = await Child.opens(game, { to: DEMO });
  await child.goBack();
  await until(() => child.at !== DEMO);
  expect(child.at).toBe('grade8Algebra');
});

test('an arrow may lead back to the menu', async () => {
  child = await Child.opens({ ...game, demoBack: true } as SeniorGame, { to: DEMO });
  await child.tap(child.named('back'));
  await until(() => child.at === 'grade8Algebra');
});

test('the video is paused while the app is in the background', async () => {
  child = await Child.opens(game, { to: DEMO });
  child.game.events.emit('pause');
  expect(film().paused).toBe(true);
  child.game.events.emit('resume');
  expect(film().paused).toBe(false);
});

test.each([
  ['without words is for every child', undefined, true],
  ['with words is not for a child who speaks another language', 'English', false],
  ['of an older pack may have words', null, false],
])('a video %s', async (_, language, isShown) => {
  session.baseUrl = 'spoken/';
  for (const ending of ['mp4', 'language', 'json'] as const) {
    const recorded = (await device.files.read(ROOT + demoFile(game, ending)))!;
    const file = ending === 'language' && language !== undefined ? language : recorded;
    if (file !== null) await device.files.write(session.baseUrl + demoFile(game, ending), file);
  }
  child = await Child.opens(game, { to: DEMO, language: 'Hindi' });
  expect(child.game.textures.exists(FILM)).toBe(isShown);
  await device.files.remove('spoken');
});

describe('without a video the game demonstrates itself', () => {
  const isPlaying = () => (child.scene as unknown as { children: Phaser.GameObjects.DisplayList }).children.length > 2;

  test.for([
    ['missing', undefined],
    ['empty', ''],
    ['broken', 'no video'],
  ] as const)('if the video is %s', async ([, content]) => {
    session.baseUrl = 'broken/';
    if (content !== undefined) await device.files.write(session.baseUrl + demoFile(game, 'mp4'), content);
    child = await Child.opens(game, { to: DEMO });
    await until(isPlaying);
    expect(child.game.textures.exists(FILM)).toBe(false);
    await device.files.remove('broken');
  });

  test('to the end, with its voices, and then begins', async () => {
    session.baseUrl = 'nothing/';
    child = await Child.opens(game, { to: DEMO });
    // The child watches, and its taps do nothing.
    for (const x of [200, 400, 600, 800]) await child.tap({ x, y: 300 });
    await until(() => child.level?.stage);
    expect(child.at).toBe(LEVEL);
    expect(vi.mocked(Voice.prototype.getVoice).mock.calls.length).toBeGreaterThan(1);
    expect(practiceRecords.seniors.begin).toHaveBeenCalledOnce();
  });

  test('with a question of each activity, or with all that an activity teaches', async () => {
    const shown: string[] = [];
    const solves = (name: string, teaches?: AnyActivity['teaches']): AnyActivity => ({
      family: 'shared',
      questions: [1, 2, 3],
      teaches,
      async play(stage: Stage, question: number) {
        shown.push(teaches ? `${name} ${question}` : name);
        const card = stage.card(480, 300, name);
        await stage.solve(async () => ({ right: (await stage.touch(card)) === card }));
        await stage.pause(9000);
      },
    });
    const [one, other] = [solves('one'), solves('other', [asked => asked === 3, asked => asked < 2])];
    const levels = [one, one, other].map((activity, i) => ({ state: `level${i}`, activity: async () => activity }));
    session.baseUrl = 'nothing/';
    child = await Child.opens({ ...game, levels }, { to: DEMO });
    // The last question belongs to the game itself.
    await until(() => shown.length > 3);
    expect(child.level).toBeDefined();
    expect(shown).toEqual(['one', 'other 3', 'other 1', 'one']);
  });

  test('while the child may touch what it likes, and skip it in any question', async () => {
    const touched: string[] = [];
    let asked = 0;
    const activity: AnyActivity = {
      family: 'shared',
      questions: [1, 2, 3, 4, 5, 6],
      async play(stage: Stage) {
        asked++;
        const [wrong, right] = [300, SKIP.x].map((x, i) => stage.card(x, i ? SKIP.y : 300, i));
        const hear = async () => {
          const card = await stage.touch([wrong, right], () => right);
          touched.push(card.words);
          return { right: card === right };
        };
        await stage.solve(hear);
      },
    };
    session.baseUrl = 'nothing/';
    child = await Child.opens({ ...game, levels: [{ state: LEVEL, activity: async () => activity }] }, { to: DEMO });
    while (asked < 2) await child.tap({ x: 300, y: 300 });
    expect(touched).toEqual(['1']);
    await child.tap(SKIP);
    await until(() => child.level?.stage);
    expect(touched).toEqual(['1']);
  });

  test('until the child skips it', async () => {
    session.baseUrl = 'nothing/';
    child = await Child.opens(game, { to: DEMO });
    await child.wait(1100);
    await child.tap(SKIP);
    await until(() => child.level?.stage);
    expect(child.at).toBe(LEVEL);
  });
});

test('a challenge can have a demonstration before its first level', async () => {
  const challenge: ChallengeGame = {
    ...game,
    frame: 'challenge',
    concept: 'numberoperation1',
    key: 'addition_NOAG_2_1',
    opens: [],
    domain: 'numberoperation',
    demo: { video: demoFile(game, 'mp4'), rate: 0.7, skipAfter: 500 },
  };
  child = await Child.opens(challenge, { to: DEMO });
  expect(film().playbackRate).toBe(0.7);
  await child.wait(600);
  await child.tap(SKIP);
  await until(() => child.level?.stage);
  expect(child.at).toBe(LEVEL);
  expect(challengeRecords.begin).toHaveBeenCalledOnce();
});

test('a demonstration can have its own speed, and its own moment and place for the arrow', async () => {
  child = await Child.opens(game, { to: DEMO });
  film().currentTime = film().duration - 0.1;
  await until(() => child.level?.stage);
  const skipAt = { x: 113, y: 415 };
  const demo = { video: demoFile(game, 'mp4'), rate: 0.7, skipAfter: 400, skipAt };
  const place: MenuPlace = { screen: 'grade1Measurement', topic: 'additionTitle', demo };
  const practice: PracticeGame = { ...game, frame: 'practice', end: 'end', places: [place] };
  await startGame(child.scene!, { game: practice, place });
  await until(() => child.at === DEMO);
  expect(film().playbackRate).toBe(0.7);
  await child.wait(500);
  await child.tap(skipAt);
  await until(() => child.at === LEVEL);
});
