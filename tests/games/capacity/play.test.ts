// What a child can do in the games on capacity besides answering right.
import { expect, test, vi } from 'vitest';
import { FULL } from '../../../src/games/capacity/jars';
import { amount, SCENES } from '../../../src/games/capacity/twoJars';
import { Vessel } from '../../../src/games/capacity/vessel';
import { Voice } from '../../../src/levels/voice';
import { Surface } from '../../../src/widgets/stage/surface';
import { child, next, open, ready, reports, untilReported } from '../../play/atPlay';

test('a full vessel refuses another cup, which costs no try', async () => {
  const { thing: first, to } = await open('grade4_2Clevel1');
  while ((await ready()).thing === first) await child.step();
  const tank = to as Vessel;
  const full = tank.water;
  expect((await ready()).thing).toBeInstanceOf(Vessel);
  await child.tap(first);
  await ready();
  expect(tank.water).toBe(full);
  expect(reports).toEqual([]);
});

test('the child can begin with either of two cups', async () => {
  const { thing: first, to } = await open('grade4_2Clevel1');
  const second = child.touchable().find(thing => thing !== first)!;
  await child.tap(second);
  expect((await ready()).thing).toBe(second);
  while ((await ready()).thing === second) await child.step();
  expect(next()).toEqual({ thing: first, to });
});

test('each of two cups is counted at its own lines', async () => {
  const lines = vi.spyOn(Vessel.prototype, 'mark');
  const { to } = await open('grade4_2Clevel1');
  const middle = (to as Vessel).x;
  const numbers = vi.spyOn(Surface.prototype, 'text');
  await untilReported();
  await child.wait(2000);
  for (const [half, side] of [
    ['left', -1],
    ['right', 1],
  ] as const) {
    const pours = numbers.mock.calls.filter(([x, , words]) => words && Math.sign(x - middle) === side);
    // The last pour leaves no line.
    expect(pours).toHaveLength(lines.mock.calls.filter(([where]) => where === half).length + 1);
  }
});

test('twenty pours of a small jar take a few seconds', async () => {
  await open('grade4_3Alevel1', '3');
  for (let question = 0; question < 6; question++) {
    const { thing: jar } = await ready();
    let pours = 0;
    let ms = 0;
    while ((await ready()).thing === jar) {
      await child.tap(jar);
      for (pours++; !child.level!.stage!.next(); ms += 16) await child.wait(16);
    }
    expect(ms / pours).toBeLessThan(pours > 9 ? 600 : 1000);
    const before = reports.length;
    await untilReported(before + 1);
  }
});

test('a tap on the vessel takes the last pour back', async () => {
  const { thing: jar, to } = await open('grade4_3Clevel1');
  const tank = to as Vessel;
  await child.tap(jar);
  await ready();
  expect(tank.water).toBeGreaterThan(0);
  await child.tap(tank);
  await ready();
  expect(tank.water).toBe(0);
  expect((await ready()).thing).toBe(jar);
});

test('a missing or extra 50 ml can be seen at the mark', async () => {
  const { to } = await open('volume_MVG_3_4level3');
  const tank = to as Vessel;
  for (const scene of SCENES) {
    const mark = amount(scene.jars, scene.pours);
    const far = (millilitres: number) => Math.abs(tank.at((FULL * millilitres) / mark).y - tank.at(FULL).y);
    // Jars of 250 and 200 ml can bring the water this near to the mark.
    for (const millilitres of [mark - 50, mark + 50]) expect(far(millilitres)).toBeGreaterThan(20);
  }
});

test('the second jar cannot be poured until the water is at the first mark', async () => {
  const { thing: first, to } = await open('grade4_3Clevel1', '3');
  const second = child.touchable().find(thing => thing !== first)!;
  await child.tap(second);
  expect(await ready()).toEqual({ thing: first, to });
  expect((to as Vessel).water).toBe(0);
  expect(reports).toEqual([]);
});

test('the child can pour after a second, while the voice goes on', async () => {
  vi.mocked(Voice.prototype.getVoice).mockReturnValue(new Promise(() => {}));
  await open('grade4_2Alevel1');
  expect(child.level!.run.time).toBe('0:01');
});

test('in a challenge the child can pour at once, while the voice speaks', async () => {
  vi.mocked(Voice.prototype.getVoice).mockReturnValue(new Promise(() => {}));
  await open('volume_MVG_3_4level2');
  expect(child.level!.run.time).toBe('0:00');
});

test('a vessel can be tapped while another is still being filled', async () => {
  await open('volume_MVG_2_4level2');
  const vessels = child.touchable();
  for (const vessel of vessels) await child.tap(vessel);
  await ready();
  expect((vessels as Vessel[]).map(({ water }) => water)).toEqual([1, 1, 1]);
});
