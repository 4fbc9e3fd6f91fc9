// Prompts are said one at a time, and none of them can hold up the game.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { session } from '../../src/app/session';
import { device } from '../../src/device';
import { Voice } from '../../src/levels/voice';
import { Child, withGames } from '../play/child';

/** A second of silence. */
const SILENCE = URL.createObjectURL(
  new Blob([
    new Uint32Array([0x46464952, 8036, 0x45564157, 0x20746d66, 16, 0x10001, 8000, 8000, 0x80001, 0x61746164, 8000]),
    new Uint8Array(8000).fill(128),
  ]),
);

let child: Child;
let voice: Voice;
const players: HTMLMediaElement[] = [];

beforeEach(async () => {
  players.length = 0;
  const { play } = HTMLMediaElement.prototype;
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(function (this: HTMLMediaElement) {
    if (!players.includes(this)) players.push(this);
    return play.call(this);
  });
  vi.spyOn(device.files, 'address').mockResolvedValue(SILENCE);
  child = new Child(await withGames([]));
  voice = new Voice(child.game.scene.getScene('menu'));
});

afterEach(() => {
  child.leave();
  session.languageSelected = 'English';
  vi.restoreAllMocks();
});

/** Says something, and returns a function that tells whether it is over. */
function say() {
  const said = { over: false };
  void voice.getVoice('counting/mangoes', { asked: 3 }).then(() => {
    said.over = true;
  });
  return said;
}

test('a new prompt ends the last one, and only one volume control is in use', async () => {
  const open = vi.spyOn(AudioContext.prototype, 'createGain');
  const close = vi.spyOn(AudioContext.prototype, 'close');
  session.languageSelected = 'Odiya';
  const first = say();
  await vi.waitUntil(() => players[0]?.currentTime);
  const second = say();
  await vi.waitUntil(() => players[1]?.currentTime);
  expect(players.map(({ paused }) => paused)).toEqual([true, false]);
  expect([first.over, second.over]).toEqual([true, false]);
  expect([open.mock.calls.length, close.mock.calls.length]).toEqual([2, 1]);
  child.game.scene.stop('menu');
  await vi.waitUntil(() => second.over);
  expect(players[1].paused).toBe(true);
});

test('a task is not said again while it is being said', async () => {
  const ask = (asked: number) => voice.say('counting/mangoes', { asked });
  const first = ask(3);
  await vi.waitUntil(() => players[0]?.currentTime);
  expect(ask(3)).toBe(first);
  voice.touched();
  void ask(4);
  await vi.waitUntil(() => players[1]?.currentTime);
  await first;
  voice.touched();
  void ask(3);
  await vi.waitUntil(() => players[2]?.currentTime);
});

test('of two prompts at the same time only the last one is heard', async () => {
  const [first, last] = [say(), say()];
  await vi.waitUntil(() => players[0]?.currentTime);
  expect(players).toHaveLength(1);
  expect([first.over, last.over]).toEqual([true, false]);
});

test('a voice is paused while the app is in the background', async () => {
  const said = say();
  await vi.waitUntil(() => players[0]?.currentTime);
  child.game.events.emit('pause');
  expect(players[0].paused).toBe(true);
  child.game.events.emit('resume');
  await vi.waitUntil(() => said.over, 5000);
  expect(players[0].ended).toBe(true);
});

test.for([
  ['never begins', () => new Promise<void>(() => {})],
  ['is refused', () => Promise.reject(new Error('No touch yet'))],
] as const)('a voice that %s is over soon', async ([, play]) => {
  vi.mocked(HTMLMediaElement.prototype.play).mockImplementation(play);
  const said = say();
  await vi.waitUntil(() => vi.mocked(HTMLMediaElement.prototype.play).mock.calls.length);
  await child.wait(3000);
  await vi.waitUntil(() => said.over);
});
