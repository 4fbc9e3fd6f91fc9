// The road from home to the market, and the rickshaw on it.
import { PALETTE } from '../../colours';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { goOn, openScene } from './scene';
import { PLACES, type RoadPlace } from './trip';

const WIDTH = 960;
/** The speed of the rickshaw, in pixels a second. */
const SPEED = { there: 360, back: 600 };
/** The place at which the rickshaw waits for passengers. */
export const STAND = { x: 196, y: 204 };
const BOUNCE = 200;

/** Shows the kilometres on the roof of a rickshaw. */
export function meter(on: Surface, { x, y }: Spot, km = 0) {
  on.rect(x + 18, y - 105, 110, 40, 0x24405f, 12);
  return on.text(x + 18, y - 105, `${km} km`, { size: 30, color: PALETTE.barText });
}

/** Moves the road past the rickshaw, from place to place. The meter counts the kilometres. */
export async function ride(stage: Stage<'market'>, from: RoadPlace, to: RoadPlace, km = 0) {
  const [start, end] = [from, to].map(place => PLACES.indexOf(place));
  const way = WIDTH * (start - end);
  const isBack = way > 0;
  const ms = (Math.abs(way) / SPEED[isBack ? 'back' : 'there']) * 1000;

  const scene = openScene(stage);
  const roads = PLACES.slice(Math.min(start, end), Math.max(start, end) + 1).map(place => {
    const road = scene.ground(`road-${place}`);
    road.x += WIDTH * (PLACES.indexOf(place) - start);
    return road;
  });
  const auto = scene.part(isBack ? WIDTH - STAND.x : STAND.x, STAND.y);
  const body = auto.picture('rickshaw', 0, 0).setFlipX(isBack);

  const shake = async () => {
    for (let i = 0; i < Math.floor(ms / BOUNCE / 2); i++) {
      sound('engine');
      await stage.tween(body, { y: -8 }, BOUNCE);
      await stage.tween(body, { y: 0 }, BOUNCE);
    }
  };
  const count = async () => {
    if (!km) return;
    const reading = meter(auto, { x: 0, y: 0 });
    for (let passed = 1; passed <= km; passed++) {
      await stage.pause(ms / km);
      reading.setText(`${passed} km`);
    }
  };
  await Promise.all([
    shake(),
    count(),
    stage.tween(auto.box, { x: WIDTH / 2 }, ms),
    ...roads.map(road => stage.tween(road, { x: road.x + way }, ms, 'Linear')),
  ]);
  await goOn(stage);
  scene.box.destroy();
}
