// What a child may do on the map that the hand does not show.
import { expect, test, vi } from 'vitest';
import { layTown, spotOf } from '../../../src/games/maps/map';
import { crossings, go, SIDES, TOWNS } from '../../../src/games/maps/town';
import type { Spot, Stage } from '../../../src/widgets/stage/stage';
import { Surface } from '../../../src/widgets/stage/surface';
import { child, open, ready, reports, untilReported } from '../../play/atPlay';
import { nameOf } from '../../play/names';

test('an arrow where no road leads costs a try, and the child goes on from where it is', async () => {
  await open('GMSS_02_G8level1');
  while (reports.length < 1 || nameOf((await ready()).thing) !== 'north') await child.step();
  // No road leads west from the post office.
  await child.tap(child.named('west'));
  await untilReported(2);
  expect(reports[1].tries).toBe(2);
});

test('every road that can be walked is on the map', async () => {
  await open('GMSS_02_G8level1');
  const stage = child.level!.stage as Stage<'maps'>;
  for (const town of TOWNS) {
    const drawn = new Set<string>();
    const line = vi.spyOn(Surface.prototype, 'line');
    layTown(stage, town);
    const road = (...ends: Spot[]) =>
      ends
        .map(({ x, y }) => `${x}, ${y}`)
        .sort()
        .join(' to ');
    for (const [from, to] of line.mock.calls) drawn.add(road(from, to));
    line.mockRestore();
    const roads = crossings(town).flatMap(from =>
      SIDES.flatMap(side => {
        const to = go(town, from, side);
        return to ? [road(spotOf(from), spotOf(to))] : [];
      }),
    );
    expect(drawn).toEqual(new Set(roads));
  }
});
