// Tests that an earned star covers nothing that the child has to read.
import { afterEach, expect, test } from 'vitest';
import { clearestWay } from '../../src/levels/flight';
import { TICK } from '../../src/widgets/stage/screen';
import { Child } from '../play/child';
import { practice } from './small';

let child: Child;
afterEach(() => child.leave());

const PLACE = { x: 430, y: 23 };

test.each([
  ['at the left of the tick', 746, 150],
  ['in the upper right corner', 860, 100],
])('The star flies past a number %s', async (_, x, y) => {
  child = await Child.opens(practice);
  const number = child.level!.stage!.text(x, y, 1234, 60);
  const way = clearestWay(TICK, PLACE, [number]);
  for (let share = 0; share <= 1; share += 0.05) {
    const spot = { x: TICK.x + (PLACE.x - TICK.x) * way.x(share), y: TICK.y + (PLACE.y - TICK.y) * way.y(share) };
    expect(number.getBounds().contains(spot.x, spot.y)).toBe(false);
  }
});
