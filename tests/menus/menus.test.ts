// The rules of the menus: what counts as a tap, what a replay costs, and what a tap opens.
import { strToU8, zipSync } from 'fflate';
import { afterEach, expect, test, vi } from 'vitest';
import { packList } from '../../src/app/packs';
import { session } from '../../src/app/session';
import { games, gamesIn, gamesOf } from '../../src/catalogue';
import { keepProgress } from '../../src/catalogue/progress';
import { useDevice } from '../../src/device';
import type { Progress } from '../../src/device/device';
import { secondsToHms } from '../../src/menus/progress';
import { learningTime, outboxes, practiceRecords } from '../../src/records';
import { middle } from '../../src/widgets/stage/thing';
import { soon } from '../play/soon';
import { Visitor } from './menus';

afterEach(() => void vi.restoreAllMocks());

const COLUMN = 'grade1NumberSense';
const columnOf = (visitor: Visitor) => visitor.ways()[0].parentContainer.parentContainer.parentContainer;

test('a double tap opens one menu, and leaves one', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens('gameModeSelectionScreen');
  for (const [way, next] of [
    [() => visitor.ways()[0], 'practiceModegradeSelectionScreen'],
    [() => visitor.ways()[0], 'selectgrade1MicroConceptScreen'],
    [() => visitor.named('back'), 'practiceModegradeSelectionScreen'],
  ] as const) {
    await visitor.tapTwice(way());
    await visitor.wait(600);
    expect(visitor.at).toBe(next);
    await visitor.until(() => visitor.ways().length > 1);
  }
});

test('a press is a tap unless it moves the column', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  const [tile] = visitor.ways();
  const { x, y } = middle(tile);
  await visitor.drag({ x, y }, [{ x, y: y - 40 }]);
  await visitor.wait(600);
  expect(visitor.at).toBe(COLUMN);
  await visitor.hold(tile, { x: x + 3, y: middle(tile).y + 3 });
  await visitor.until(() => visitor.tapped === 'unity1_1level1');
});

test('a press that has moved the column is no tap, even if another finger rests on a tile', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  const [first, second] = visitor.ways();
  const { x, y } = middle(first);
  await visitor.drag({ x, y }, [{ x, y: y - 10 }]);
  await visitor.wait(160);
  await visitor.hold(second, middle(second));
  await visitor.until(() => visitor.at !== COLUMN);
  expect(visitor.tapped).toBe('unity1_2level1');
});

test('a tap that stops the gliding column opens nothing; the next one does', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  await visitor.drag({ x: 950, y: 500 }, [{ x: 950, y: 400 }]);
  await visitor.wait(100);
  const onScreen = visitor.ways().findIndex(way => middle(way).y > 200);
  await visitor.tap(visitor.ways()[onScreen]);
  const { y } = columnOf(visitor);
  await visitor.wait(600);
  expect(columnOf(visitor).y).toBe(y);
  await visitor.tap(visitor.ways()[onScreen + 1]);
  await visitor.until(() => visitor.at !== COLUMN);
  expect(visitor.tapped).toBe(gamesIn(COLUMN)[onScreen + 1].game.levels[0].state);
});

test('a tap on the bar does not reach the tile below it', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  const [hidden, , other] = visitor.ways();
  await visitor.pull(middle(hidden).y - 24);
  await visitor.tap({ x: middle(hidden).x, y: 24 });
  await visitor.wait(400);
  await visitor.tap({ x: middle(other).x, y: 66 });
  await visitor.until(() => visitor.at !== COLUMN);
  expect(visitor.tapped).toBe('unity1_3level1');
});

test('the column ends at its last topic and comes back to its first', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  const column = columnOf(visitor);
  const flick = async (way: number) => {
    await visitor.drag({ x: 950, y: 300 }, [{ x: 950, y: 300 + way }]);
    await visitor.wait(600);
  };
  for (let i = 0; i < 9; i++) await flick(-200);
  const last = visitor.ways().at(-2)!.getBounds();
  expect(last.bottom).toBeGreaterThan(450);
  expect(last.bottom).toBeLessThan(540);
  for (let i = 0; i < 9; i++) await flick(200);
  expect(column.y).toBe(0);
});

test('the column keeps its place while the child plays, and begins at its top when it comes from the trees', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  await visitor.pull(300);
  const { y } = columnOf(visitor);
  expect(y).toBeLessThan(-200);
  await visitor.returns(COLUMN);
  expect(columnOf(visitor).y).toBe(y);
  await visitor.tap(visitor.named('back'));
  await visitor.until(() => visitor.at === 'selectgrade1MicroConceptScreen' && visitor.ways().length > 1);
  await visitor.tap(visitor.ways()[0]);
  await visitor.until(() => visitor.at === COLUMN && visitor.ways().length > 1);
  expect(columnOf(visitor).y).toBe(0);
});

test('of two tiles pressed at the same time the first one opens', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(COLUMN);
  const [first, second] = visitor.ways();
  await visitor.tap(first);
  await visitor.tap(second);
  await visitor.until(() => visitor.at !== COLUMN);
  expect(visitor.tapped).toBe('unity1_1level1');
});

test.each([
  ['practiceModegradeSelectionScreen', 1],
  ['practiceModegradeSelectionScreenzqx', 6],
])('on %s a tap opens grade %i, and a second tap no other', async (state, grade) => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens(state);
  const [first, second] = visitor.ways().map(middle);
  await Promise.all([visitor.tap(first), visitor.tap(second)]);
  await visitor.wait(50);
  expect([visitor.at, session.gradeSelected]).toEqual([`selectgrade${grade}MicroConceptScreen`, grade]);
});

test('a replay costs five points once, however often it is tapped', async () => {
  const visitor = await Visitor.comes('English', false);
  const { store } = visitor.phone.device;
  store.set(`${session.avatarName}number_NSNG_1_1state`, 'playedwithhint');
  await visitor.opens('numbersense1');
  expect(session.mcIcon).toBe('numbers');
  const spot = middle(visitor.ways()[0]);
  for (let i = 0; i < 3; i++) await visitor.tap(spot);
  expect([session.score, store.get(`${session.avatarName}Score`)]).toEqual([45, '45']);
  // The child has paid, so neither back button works now.
  await visitor.tap(visitor.named('back'));
  await visitor.goBack();
  await visitor.wait(100);
  expect(visitor.at).toBe('numbersense1');
  await visitor.wait(1600);
  expect(visitor.at).toBe('number_NSNG_1_1level1');
  // When the child comes back it can replay the game once more.
  await visitor.opens('numbersense1');
  expect(await visitor.follows(visitor.ways()[0])).toBe('number_NSNG_1_1level1');
});

test('a finished game cannot be started again, but the one that it has opened can', async () => {
  const visitor = await Visitor.comes('English', false);
  const { store } = visitor.phone.device;
  store.set(`${session.avatarName}number_NSNG_1_1state`, 'fullycomplete');
  store.set(`${session.avatarName}number_NSNG_2_1state`, 'canplay');
  await visitor.opens('numbersense1');
  const [open, badge, back, ...others] = visitor.ways();
  expect([others, middle(back).y < 50]).toEqual([[], true]);
  expect(open.parentContainer).toBe(badge.parentContainer);
  expect(await visitor.follows(badge)).toBe('number_NSNG_2_1level1');
});

test('records wait for a usable connection, which is watched only once', async () => {
  const visitor = await Visitor.comes('English', false);
  const sent = vi.spyOn(outboxes.juniors, 'send').mockReturnValue();
  visitor.phone.line('off');
  for (let i = 0; i < 3; i++) await visitor.opens('gameModeSelectionScreen');
  expect(sent).not.toHaveBeenCalled();
  await visitor.opens('practiceModegradeSelectionScreen');
  visitor.phone.line('good');
  expect(sent).toHaveBeenCalledOnce();
});

test('a game that the page around the app has brought along hands over its time once', async () => {
  const visitor = await Visitor.comes('English', false);
  const added = vi.spyOn(learningTime.seniors, 'addTime').mockReturnValue();
  const play = { game_id: 'own', userHasPlayed: '1', timeInMinutes: '3', timeInSeconds: 25, gradeTopics: 'Integers' };
  await visitor.opens('grade7Algebra', { ...play, userHasPlayed: 0 });
  await visitor.opens('grade7Algebra', play);
  visitor.scene!.scene.restart();
  await visitor.wait(500);
  expect(added.mock.calls).toEqual([
    [{ gameId: 'own', grade: 7, microConcept: '', gradeTopics: 'Integers' }, 3 * 60 + 25],
  ]);
});

test('the first menu of each edition sends what its own games have stored', async () => {
  const visitor = await Visitor.comes('English', false);
  const sent = [outboxes.juniors, outboxes.seniors].map(edition => vi.spyOn(edition, 'send').mockReturnValue());
  const calls = () => sent.map(({ mock }) => mock.calls.length);
  await visitor.opens('gameModeSelectionScreen');
  expect(calls()).toEqual([1, 0]);
  await visitor.opens('practiceModegradeSelectionScreenzqx');
  expect(calls()).toEqual([1, 1]);
});

/** Answers as a content server that has the videos of one domain. */
const videoServer = (address: string) =>
  address.includes('.zip')
    ? new Response(
        zipSync({ 'assets/demoVideos/a.mp4': strToU8('a'), 'packs/videos-grade1NumberSense/v1': strToU8('') }),
      )
    : Response.json({ 'videos-grade1NumberSense': 'v1' });

async function asksForVideos(visitor: Visitor) {
  await visitor.opens('selectgrade1MicroConceptScreen');
  const offer = () => visitor.touchable().find(({ name }) => name === 'videos');
  await visitor.until(offer);
  await visitor.tap(offer()!);
}

test('the videos of a domain are fetched on demand, and the app restarts with them', async () => {
  const visitor = await Visitor.comes('English', false);
  const { device } = visitor.phone;
  // The button is there even if the child was offline at its profile.
  visitor.phone.line('off');
  await packList(session.baseUrl, 'English');
  visitor.phone.line('good');
  visitor.phone.answers(videoServer);
  const told: string[] = [];
  const tell = (progress: Progress = () => {}) => {
    for (const done of [0, 50, 100]) {
      progress(done, 100);
      told.push(...visitor.texts().filter(words => words.includes('%')));
    }
  };
  const { download, unzip } = device.downloads;
  const reload = vi.fn();
  useDevice({
    ...device,
    reload,
    downloads: {
      download: (address, path, progress) => download(address, path).then(() => tell(progress)),
      unzip: (path, folder, progress) => unzip(path, folder).then(() => tell(progress)),
    },
  });
  await asksForVideos(visitor);
  await visitor.until(() => reload.mock.calls.length);
  expect(told).toEqual(
    ['Downloading....', 'Unzipping....'].flatMap(doing => [0, 50, 100].map(done => `${doing} \n ${done}%`)),
  );
  expect(visitor.texts().join()).not.toContain('%');
});

test.each([
  ['stopped', 'close', 'selectgrade1MicroConceptScreen'],
  ['left behind', 'back', 'practiceModegradeSelectionScreen'],
])('videos that are %s on their way disturb nobody when they arrive', async (_, button, screen) => {
  const visitor = await Visitor.comes('English', false);
  const { device } = visitor.phone;
  let arrive!: (reply: Response) => void;
  let line: AbortSignal | null | undefined;
  visitor.phone.answers((address, request) => {
    if (!address.includes('.zip')) return videoServer(address);
    line = request?.signal;
    return new Promise(done => {
      arrive = done;
    });
  });
  const reload = vi.fn();
  const alert = vi.fn(async () => {});
  useDevice({ ...device, reload, dialogs: { ...device.dialogs, alert } });
  await asksForVideos(visitor);
  await visitor.until(() => arrive);
  await visitor.tap(visitor.named(button));
  await visitor.wait(600);
  expect(line?.aborted).toBe(true);
  arrive(videoServer('.zip'));
  await visitor.wait(600);
  expect([visitor.at, visitor.texts().join().includes('%')]).toEqual([screen, false]);
  expect([reload.mock.calls, alert.mock.calls]).toEqual([[], []]);
});

test('the child is told once that videos cannot be fetched, and can ask for them again', async () => {
  const visitor = await Visitor.comes('English', false);
  const { device } = visitor.phone;
  visitor.phone.answers(address =>
    address.includes('.zip') ? new Response('', { status: 500 }) : videoServer(address),
  );
  const alert = vi.fn(async () => {});
  useDevice({ ...device, dialogs: { ...device.dialogs, alert } });
  for (const times of [1, 2]) {
    await asksForVideos(visitor);
    await visitor.until(() => alert.mock.calls.length === times);
  }
  expect(alert).toHaveBeenCalledWith('Download Failed please try again');
  expect(visitor.texts().join()).not.toContain('%');
});

test.each([
  ['userprogress', 'juniors', 'unity5_1', 125, '0 hr, 2 mins '],
  ['userprogresszqx', 'seniors', 'AL_ADD_G7', 0, '0 hr, 1 min '],
] as const)('%s counts a game once it was answered, and its time', async (screen, edition, id, seconds, time) => {
  const visitor = await Visitor.comes('English', false);
  learningTime[edition].delete();
  learningTime[edition].open();
  const counts = () => visitor.texts().filter(text => text.includes(' / '));
  learningTime.seniors.addTime(
    { gameId: 'AL_ADD_G7', grade: 7, microConcept: 'AlgebraG7', gradeTopics: 'operationsTitle' },
    60,
  );
  await visitor.opens(screen);
  expect(counts()).toContainEqual(expect.stringMatching(/^0 /));
  expect(counts()).not.toContainEqual(expect.stringMatching(/^1 /));
  practiceRecords[edition].begin(id);
  practiceRecords[edition].answered({ question: 1, scene: 1, tries: 1, seconds });
  // A busy machine may answer later than the screen waits.
  await soon(async () => {
    await visitor.opens('gameModeSelectionScreen');
    await visitor.opens(screen);
    expect(counts()).toContainEqual(expect.stringMatching(/^1 /));
  });
  expect(visitor.texts()).toContain(time);
});

test('the progress of grades 6 to 8 has all their games', async () => {
  const visitor = await Visitor.comes('English', false);
  await visitor.opens('userprogresszqx');
  const counts = visitor.texts().flatMap(text => text.match(/(?<= \/ )\d+/) ?? []);
  expect(counts.reduce((sum, count) => sum + Number(count), 0)).toBe(
    games.filter(({ frame }) => frame === 'senior').length,
  );
});

test.each([
  [0, '0 hr, 0 min '],
  [60, '0 hr, 1 min '],
  [150, '0 hr, 2 mins '],
  [3599, '0 hr, 59 mins '],
  [3660, '1 hr, 1 min '],
  ['7322', '2 hrs, 2 mins '],
  [90000, '25 hrs, 0 min '],
  [-5, '0 hr, 0 min '],
  ['soon', '0 hr, 0 min '],
])('%s seconds are told as "%s"', (seconds, told) => expect(secondsToHms(seconds)).toBe(told));

test('a challenge counts as played at its end, even with a missed star', async () => {
  const visitor = await Visitor.comes('English', false);
  const played = () => visitor.texts().flatMap(text => text.match(/^\d+(?= \/ )/) ?? []);
  await visitor.opens('userprogress');
  const [before] = played();
  keepProgress(gamesOf('numbersense1')[0], false);
  await visitor.opens('userprogress');
  expect(played()[0]).toBe(String(Number(before) + 1));
});

test('of games that share a telemetry id, only the one that was played counts', async () => {
  const visitor = await Visitor.comes('English', false);
  learningTime.juniors.delete();
  learningTime.juniors.open();
  // One row as version 5.0.5 has stored it, and one as it is stored now.
  learningTime.juniors.addAnswer('CoinMachine3_1_1', 60);
  practiceRecords.juniors.begin('CoinMachine7_2_1', 'unity7_2_2level1');
  practiceRecords.juniors.answered({ question: 1, scene: 1, tries: 1, seconds: 180 });
  await visitor.opens('userprogress');
  const told = visitor.texts().filter(text => / \/ |hr/.test(text));
  expect(told.slice(0, 4)).toEqual([
    expect.stringMatching(/^2 /),
    '0 hr, 4 mins ',
    expect.stringMatching(/^0 /),
    '0 hr, 0 min ',
  ]);
});
