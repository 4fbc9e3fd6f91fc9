// Every built game is played as a child plays it: to its end, with nonsense, with a piece in the hand when the phone rings.
import * as Phaser from 'phaser';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { session } from '../src/app/session';
import { games, isBuilt } from '../src/catalogue';
import type { Game } from '../src/catalogue/game';
import { device } from '../src/device';
import { draw } from '../src/games/activity';
import { rounds } from '../src/levels/level';
import { telInitializer, telInitializer2, telInitializerzqx } from '../src/records';
import type { Thing } from '../src/widgets/stage';
import { FINGER } from '../src/widgets/touch';
import { middle } from '../src/widgets/waiting';
import { Child } from './child';

const built = games.filter(isBuilt);
/** `VITE_GAMES=mango,AL_ npx vitest run tests/games.test.ts` plays only these. */
const wanted = (import.meta.env.VITE_GAMES ?? '').split(',');
const chosen = built.filter(({ id, levels }) =>
  wanted.some((part: string) => id.includes(part) || levels[0].state.includes(part)),
);

let child: Child;
const reports: unknown[][] = [];
const verdicts: boolean[] = [];

beforeEach(() => {
  reports.length = 0;
  verdicts.length = 0;
  for (const front of [telInitializer, telInitializerzqx]) {
    vi.spyOn(front, 'gameIdInit').mockImplementation(() => {});
    vi.spyOn(front, 'tele_saveAssessment').mockImplementation((...report) => void reports.push(report));
  }
  vi.spyOn(telInitializer2, 'gameIdInit2').mockImplementation(() => {});
  vi.spyOn(telInitializer2, 'gameQuestionStart').mockImplementation(() => {});
  vi.spyOn(telInitializer2, 'gameCorrectAns').mockImplementation(() => void verdicts.push(true));
  vi.spyOn(telInitializer2, 'gameWrongAns').mockImplementation(() => void verdicts.push(false));
  vi.spyOn(telInitializer2, 'syncToServer').mockImplementation(() => {});
});

afterEach(() => {
  child?.leave();
  for (const key of Object.keys(localStorage)) if (key.startsWith('Asha')) localStorage.removeItem(key);
  vi.restoreAllMocks();
});

const states = (game: Game) => game.levels.map(({ state }) => state);
const answers = () => reports.length + verdicts.length;

/** Plays on by the game's own next moves to its last answer. */
async function playOn(game: Game, look: () => void = () => {}) {
  for (let touches = 0; answers() < rounds(game); touches++) {
    if (touches > 8000) throw new Error(`No end in sight at "${child.at}" after ${answers()} answers`);
    look();
    await child.step();
  }
}

/** What is wrong with the things that can be touched now. */
function hardToTouch(): string[] {
  const next = child.level?.stage?.next()?.thing;
  return child.touchable().flatMap(thing => {
    const { x, y } = middle(thing);
    const name = `${thing.type} at ${Math.round(x)}, ${Math.round(y)}`;
    const { scaleX, scaleY } = thing.getWorldTransformMatrix();
    const area = thing.input!.hitArea as Phaser.Geom.Rectangle;
    const small = Math.min(area.width * Math.abs(scaleX), area.height * Math.abs(scaleY)) < FINGER - 0.5;
    const outside = x < 0 || x > 960 || y < 50 || y > 540;
    return [
      ...(small ? [`${name} is small`] : []),
      ...(outside ? [`${name} is off the screen`] : []),
      ...(thing === next && topmost(thing) !== thing ? [`${name} is covered`] : []),
    ];
  });
}

function topmost(thing: Thing) {
  const { scene } = thing;
  const { x, y } = middle(thing);
  const { worldView, zoom } = scene.cameras.main;
  const pointer = { x: (x - worldView.x) * zoom, y: (y - worldView.y) * zoom, camera: scene.cameras.main };
  const hit = scene.input.manager.hitTest(
    pointer as unknown as Phaser.Input.Pointer,
    child.touchable(),
    scene.cameras.main,
  );
  return scene.input.sortGameObjects(hit, pointer as unknown as Phaser.Input.Pointer)[0];
}

describe.for(chosen.map(game => [game.levels[0].state, game] as const))('%s', ([, game]) => {
  test('is played to its end', async () => {
    child = await Child.opens(game);
    const faults = new Set<string>();
    await playOn(game, () => {
      for (const fault of hardToTouch()) faults.add(`${child.at}: ${fault}`);
    });
    expect([...faults]).toEqual([]);
    if (game.frame === 'challenge') {
      await child.wait(4000);
      expect(verdicts).toEqual(Array(rounds(game)).fill(true));
      expect(session.score).toBe(50 + 5 * rounds(game));
      expect(device.store.get('AshaScore')).toBe(String(session.score));
      expect(device.store.get(`Asha${game.key}state`)).toBe('fullycomplete');
      for (const next of game.opens) expect(device.store.get(`Asha${next}state`)).toBe('canplay');
      expect(telInitializer2.syncToServer).toHaveBeenCalledOnce();
      return;
    }
    await child.until(() => !states(game).includes(child.at));
    expect(child.at).toBe(game.frame === 'senior' ? 'score' : game.end);
    expect(reports.map(([question, pass, , , scene]) => [question, pass, scene])).toEqual(
      Array.from({ length: rounds(game) }, (_, i) => [1, 'yes', i + 1]),
    );
  });

  test('can still be won after any nonsense, and left with a piece in the hand', async () => {
    child = await Child.opens(game, { byTouch: true, sharp: 2 });
    const random = new Phaser.Math.RandomDataGenerator([game.id]);
    while (answers() < rounds(game)) {
      for (let touches = random.between(3, 30); touches > 0 && answers() < rounds(game); touches--) await fool(random);
      const before = answers();
      for (let steps = 0; answers() === before && before < rounds(game); steps++) {
        if (steps > 1500) throw new Error(`Stuck in "${child.at}" after ${before} answers`);
        await child.step();
      }
    }
    expect(answers()).toBe(rounds(game));
  });

  test('puts a held piece back when the phone rings, and can be left at any moment', async () => {
    child = await Child.opens(game);
    for (let i = 0; i < 12 && answers() < rounds(game); i++) {
      const move = child.level?.stage?.next();
      if (move?.to) {
        const { x, y } = move.thing;
        await child.hold(move.thing, { x: 480, y: 300 });
        child.game.events.emit('pause');
        expect([move.thing.x, move.thing.y]).toEqual([x, y]);
      }
      await child.step();
    }
    const { at } = child;
    await child.tap({ x: 28, y: 23 });
    await child.wait(5000);
    expect(states(game)).not.toContain(child.at);
    expect(child.at).not.toBe(at);
  });

  test('asks sound questions in a thousand plays', async () => {
    for (const { activity, rounds: count = 6 } of game.levels) {
      const played = await activity!();
      for (let seed = 0; seed < 1000; seed++) {
        const questions = draw(played, new Phaser.Math.RandomDataGenerator([String(seed)]), count);
        expect(questions).toHaveLength(count);
        const different = new Set(questions.map(question => JSON.stringify(question)));
        if (different.size < count) expect.fail(`Seed ${seed} asks twice: ${JSON.stringify(questions)}`);
      }
    }
  });
});

/** Touches anything that can be touched, without sense. */
async function fool(random: Phaser.Math.RandomDataGenerator) {
  const things = child.touchable();
  if (!things.length) return child.wait(random.between(16, 400));
  const thing = random.pick(things);
  if (!thing.input!.draggable || random.frac() < 0.3) return child.tap(middle(thing));
  const anywhere = { x: random.between(0, 960), y: random.between(60, 540) };
  const others = (child.level!.stage!.box.list as Thing[]).filter(other => 'getBounds' in other && other.visible);
  return child.drag(middle(thing), [random.frac() < 0.2 ? anywhere : middle(random.pick(others))]);
}
