// Plays all games of a family as children do: to the end, with nonsense, and with a piece in the hand when the phone rings.
import * as Phaser from 'phaser';
import { afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { lettersReady } from '../../src/app/fonts';
import type { FamilyName } from '../../src/app/pictures';
import { LANGUAGES, session } from '../../src/app/session';
import type { Game, GameLevel } from '../../src/catalogue/game';
import { device } from '../../src/device';
import { type AnyActivity, draw, lessons } from '../../src/games/activity';
import { type Run, roundsOf, roundsOfGame } from '../../src/levels/run';
import { textsIn } from '../../src/menus/lang';
import { challengeRecords } from '../../src/records';
import type { Thing } from '../../src/widgets/stage/stage';
import { middle } from '../../src/widgets/stage/thing';
import { Tick } from '../../src/widgets/stage/tick';
import { Child } from './child';
import { drawnIn } from './drawn';
import { gamesOf } from './families';
import { misfits } from './fits';
import { nameOf } from './names';
import { nonsense, typeNonsense } from './nonsense';
import { givePictures, showPixels } from './pictures';
import { SETTLING, Seen } from './seen';
import { Watch } from './watch';
import { Wrong } from './wrong';

/** `VITE_GAMES=mango,AL_ npx vitest run tests/games` plays only these. */
const wanted: string[] = (import.meta.env.VITE_GAMES ?? '').split(',');
/** `VITE_DICE=1-30` plays nonsense thirty times. `VITE_DICE=17` repeats a run that has failed. */
const [first, last = first] = (import.meta.env.VITE_DICE ?? '1').split('-').map(Number);
const plays = Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** The least size of a thing that can be touched, in pixels: 9 mm on a phone whose screen is 135 mm wide. */
const FINGERTIP = 64;

let child: Child;
let watch: Watch;

export function playsAll(family: FamilyName) {
  beforeAll(() => Promise.all([givePictures(family), lettersReady()]));
  afterEach(() => {
    child?.leave();
    showPixels(false);
    for (const key of Object.keys(localStorage)) if (key.startsWith('Asha')) localStorage.removeItem(key);
    vi.restoreAllMocks();
  });

  for (const game of gamesOf(family)) {
    const [{ state }] = game.levels;
    describe.skipIf(!wanted.some(part => game.id.includes(part) || state.includes(part)))(state, () => {
      test('is played to its end, as its script says', () => playToEnd(game));
      test.each(plays)('can still be won after any nonsense, with dice %i', dice => playNonsense(game, dice));
      test('puts a held piece back when the phone rings, and can be left at any moment', () => ringAndLeave(game));
      test('asks sound questions in a thousand runs', () => drawOften(game));
      test.each(game.levels)('$state can be won with every value that it asks', level => playEach(game, level));
    });
  }
}

async function open(game: Game, how?: Parameters<typeof Child.opens>[1]) {
  watch = new Watch(game);
  child = await Child.opens(watch.game, how);
}

/** Plays the open question to its end. `look` is called before each touch, `told` after a verdict. */
async function solve(look: () => unknown = () => {}, told: () => Promise<void> = async () => {}) {
  const { played } = watch;
  while (watch.played === played) {
    // The next state may still be on its way.
    await child.until(() => child.level?.stage);
    await child.seesAll();
    await look();
    const { verdicts } = watch;
    await child.step();
    if (watch.verdicts > verdicts) await told();
  }
}

/** Writes the next right touch into the script. */
function tellTouch() {
  const move = child.level?.stage?.next();
  const ticks = child.touchable().filter(thing => thing instanceof Tick && thing.awake);
  if (move) watch.script.touches(move, ticks.length > 0 && !ticks.includes(move.thing));
}

function noteHardTouches() {
  for (const fault of hardToTouch()) watch.faults.add(`${child.at}: ${fault}`);
}

const expectNoFaults = () => expect([...watch.faults].join('\n')).toBe('');

async function playToEnd(game: Game) {
  const look = () => {
    noteHardTouches();
    tellTouch();
  };
  await open(game);
  const { run } = child.level!;
  while (watch.played < roundsOfGame(game)) await solve(look);
  if (game.frame === 'challenge') await endChallenge(game);
  else {
    // Some games go on after the star.
    const asks = () => child.level?.stage?.next();
    while (isPlaying(game)) {
      if (asks()) {
        look();
        await child.step();
      }
      await child.until(() => !isPlaying(game) || asks());
    }
    expect(child.at).toBe(game.frame === 'senior' ? 'score' : game.end);
    watch.script.ends(`Leads to ${child.at}`);
  }
  expectNoFaults();
  expect(watch.reports.map(({ pass }) => pass)).toEqual(Array(reported(game)).fill('yes'));
  const script = String(watch.script);
  const asked = await tellDrawn(game);
  const wrong = await tellWrong(game, run);
  expectNoFaults();
  await expect(`${script}\n${asked}${wrong}`).toMatchFileSnapshot(`played/${game.levels[0].state}.txt`);
}

/** Describes the range of each state's questions, unless they are few enough for a table. */
async function tellDrawn({ levels }: Game) {
  let told = '';
  for (const level of levels) {
    const { widths } = drawnIn(await level.activity(), roundsOf(level));
    if (widths) told += `Drawn in ${level.state}: ${widths}\n`;
  }
  return told && `${told}\n`;
}

/** Describes what a wrong answer does in each state. */
async function tellWrong({ levels }: Game, { asked }: Run) {
  const wrong = new Wrong(child, watch.script, noteHardTouches);
  let told = '';
  let first = 0;
  for (const level of levels) {
    told += `Wrong in ${level.state}: ${await wrong.tell(level.state, asked.slice(0, first))}\n`;
    first += roundsOf(level);
  }
  return told;
}

/** Returns how many answers a game reports. */
const reported = (game: Game) =>
  game.id ? (game.levels.some(({ reports }) => reports === 'once') ? 1 : roundsOfGame(game)) : 0;

/** Checks that a run without a miss fills the wallet and opens the next games. */
async function endChallenge(game: Game & { frame: 'challenge' }) {
  await child.wait(4000);
  expect(session.score).toBe(50 + 5 * roundsOfGame(game));
  expect(device.store.get('AshaScore')).toBe(String(session.score));
  expect(device.store.get(`Asha${game.key}state`)).toBe('fullycomplete');
  for (const next of game.opens) expect(device.store.get(`Asha${next}state`)).toBe('canplay');
  expect(challengeRecords.end).toHaveBeenCalledOnce();
  watch.script.ends(`Opens ${game.opens.join(', ') || 'nothing'}`);
}

/** Plays nonsense, and then each question right. Every run has its own language. */
async function playNonsense(game: Game, dice: number) {
  const random = new Phaser.Math.RandomDataGenerator([`${game.levels[0].state} ${dice}`]);
  await open(game, { byTouch: true, sharp: 2, seed: String(dice + 6), language: random.pick([...LANGUAGES]) });
  const isOpen = () => watch.played < roundsOfGame(game);
  while (isOpen()) {
    for (let touches = random.between(3, 30); touches > 0 && isOpen(); touches--) {
      if (random.frac() < 0.1) await typeNonsense(child, random);
      const move = nonsense(child, random);
      // Children repeat what they like.
      const times = random.frac() < 0.15 ? random.between(2, 14) : 1;
      for (let i = 0; i < times && isOpen(); i++)
        await (move && isThere(move.thing) ? child.do(move) : child.wait(100));
    }
    if (isOpen()) await solve();
  }
  expectNoFaults();
}

const isThere = (thing: Thing) => child.touchable().includes(thing);

async function ringAndLeave(game: Game) {
  await open(game);
  const menu = game.frame === 'challenge' ? game.concept : (game.places?.at(-1)?.screen ?? 'mainScreen');
  session.menu = menu;
  for (let i = 0; i < 12 && watch.played < roundsOfGame(game); i++) {
    const move = child.level?.stage?.next();
    if (move?.to) {
      const { x, y } = move.thing;
      await child.hold(move.thing, { x: 480, y: 300 });
      child.game.events.emit('pause');
      expect([move.thing.x, move.thing.y]).toEqual([x, y]);
    }
    await child.step();
  }
  await child.tap(child.named('back'));
  await child.wait(5000);
  expect(child.at).toBe(menu);
}

async function drawOften(game: Game) {
  const before = Array.from({ length: 1000 }, (): Record<string, unknown>[] => []);
  for (const { state, activity, rounds: count = 6 } of game.levels) {
    const played = await activity();
    // Throws if the demonstration does not find the questions that it needs.
    lessons(played, new Phaser.Math.RandomDataGenerator(['demonstration']), count);
    for (const [seed, asked] of before.entries()) {
      const questions = draw(played, new Phaser.Math.RandomDataGenerator([String(seed)]), count, asked);
      asked.push(...questions);
      expect(questions).toHaveLength(count);
      const different = new Set(questions.map(question => JSON.stringify(question)));
      if (different.size < count) expect.fail(`Seed ${seed} asks twice: ${JSON.stringify(questions)}`);
      for (const question of questions) {
        const fitting = played.fitting?.(question);
        if (fitting && fitting.length !== 1)
          expect.fail(`${state}: ${fitting.length} options fit, not one: ${JSON.stringify({ question, fitting })}`);
      }
    }
  }
}

/** The touches of the last question after which the screen is recorded. */
const ON_THE_WAY = [1, 4, 8];

/** Plays questions of a state that its script does not have, and compares some of its screens with the stored ones. */
async function playEach(game: Game, level: GameLevel) {
  const activity = await level.activity();
  const { questions, widths } = drawnIn(activity, roundsOf(level));
  showPixels(true);
  await open(asking(questions, game, level, activity));
  const seen = new Seen();
  const look = () => seen.look(child);
  const laid = [0, 1 / 3, 2 / 3].map(part => Math.floor(part * questions.length));
  while (watch.played < questions.length) {
    if (laid.includes(watch.played)) {
      await child.until(() => child.level?.stage?.next());
      await look();
    }
    const isLast = watch.played === questions.length - 1;
    let touches = 0;
    const onTheWay = async () => {
      if (isLast && ON_THE_WAY.includes(touches++)) await look();
      tellTouch();
    };
    await solve(onTheWay, isLast || laid.includes(watch.played) ? look : undefined);
  }
  expectNoFaults();
  await seen.expectAsKept(`tests/games/${activity.family}/seen/${level.state}.webp`);
  if (!widths) await expect(watch.script.table()).toMatchFileSnapshot(`asked/${level.state}.txt`);
  const toRead = questions.filter(question => watch.toRead.has(question));
  if (toRead.length) await readEach(asking(toRead, game, level, activity), toRead.length);
}

/** Returns the game with only these questions, in their order. */
function asking(questions: unknown[], game: Game, level: GameLevel, activity: AnyActivity): Game {
  // No question gets what the one before it has left, since no run asks them in this order.
  const play: AnyActivity['play'] = (stage, question) => activity.play(stage, question);
  const each = async () => ({ ...activity, questions: () => questions, play });
  // The last screen stays until it has been recorded.
  const pause = { ...level.pause, end: 2 * SETTLING };
  return { ...game, levels: [{ ...level, rounds: questions.length, activity: each, pause }] } as Game;
}

/** Plays the game in all languages, and checks that all words fit. */
async function readEach(game: Game, count: number) {
  const found = new Set<string>();
  showPixels(false);
  for (const language of LANGUAGES) {
    child.leave();
    vi.restoreAllMocks();
    await lettersReady(Object.values(textsIn(language)).join(''));
    await open(game, { language });
    const look = () => {
      // When the question is over, its texts may be smaller and in the background.
      const isRead = child.level!.stage!.next();
      for (const misfit of isRead ? misfits(child.scene!) : []) found.add(`${language}: ${misfit}`);
    };
    while (watch.played < count) await solve(look);
    expectNoFaults();
  }
  expect([...found]).toEqual([]);
}

const isPlaying = (game: Game) => game.levels.some(({ state }) => state === child.at);

/** Returns a line for each thing that is hard to touch now, or that has no name. */
function hardToTouch(): string[] {
  const { thing: next, to } = child.level?.stage?.next() ?? {};
  const things = child.touchable();
  const places = to && 'getBounds' in to ? [to as Thing] : [];
  return [
    ...[...things, ...places].filter(thing => !nameOf(thing)).map(thing => `${whatIs(thing)} needs a name: setName`),
    ...things.flatMap(thing => {
      const { x, y } = middle(thing);
      const { scaleX, scaleY } = thing.getWorldTransformMatrix();
      const area = thing.input!.hitArea as Phaser.Geom.Rectangle;
      const small = Math.min(area.width * Math.abs(scaleX), area.height * Math.abs(scaleY)) < FINGERTIP - 0.5;
      const outside = x < 0 || x > 960 || y < 50 || y > 540;
      return [
        ...(small ? [`${whatIs(thing)} is small`] : []),
        ...(outside ? [`${whatIs(thing)} is off the screen`] : []),
        ...(thing === next && isDrawn(thing) && topmost(thing) !== thing
          ? [`${whatIs(thing)} is covered by ${whatIs(topmost(thing))}`]
          : []),
      ];
    }),
  ];
}

function whatIs(thing: Thing) {
  const { x, y } = middle(thing);
  return `${nameOf(thing) || thing.type} at ${Math.round(x)}, ${Math.round(y)}`;
}

/** Returns whether a thing has been drawn. Before that it neither covers others nor is covered. */
const isDrawn = (thing: Thing) => thing.scene.cameras.main.renderList.includes(thing);

function topmost(thing: Thing): Thing {
  const { scene } = thing;
  const { x, y } = middle(thing);
  const { worldView, zoom } = scene.cameras.main;
  const pointer = { x: (x - worldView.x) * zoom, y: (y - worldView.y) * zoom, camera: scene.cameras.main };
  const hit = scene.input.manager.hitTest(
    pointer as unknown as Phaser.Input.Pointer,
    child.touchable(),
    scene.cameras.main,
  );
  return scene.input.sortGameObjects(hit, pointer as unknown as Phaser.Input.Pointer)[0] as Thing;
}
