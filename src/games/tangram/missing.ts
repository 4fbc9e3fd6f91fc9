// A picture that lacks one shape: the child brings the shape to its place. In most pictures a hand first carries a copy there.
import { boxOf, centroidOf } from '../../maths/polygons';
import { Piece } from '../../widgets/fractions/piece';
import { Friend } from '../../widgets/friends/friend';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { some } from '../chance';
import { comeAlive } from './comeAlive';
import { SCENES, type Scene, type SceneName, type ScenePart } from './scenes';

const MIDDLE: Spot = { x: 480, y: 254 };
/** The mouse that waits for the whole picture, on the side without the missing shape. */
const MOUSE = { left: 114, right: 846, floor: 520, size: 226 };

export const missingShape: Activity<'tangram', SceneName> = {
  family: 'tangram',
  /** Pictures in which no hand shows the way come last. */
  questions(random, rounds) {
    const isShown = (name: SceneName) => 'shown' in SCENES[name];
    const names = some(random, Object.keys(SCENES) as SceneName[], rounds);
    return [...names.filter(isShown), ...names.filter(name => !isShown(name))];
  },

  async play(stage, name) {
    const scene: Scene = SCENES[name];
    const { ground, parts, missing, start, life } = scene;
    stage.ground(ground);
    const lay = ({ outline, coat, grain }: ScenePart) =>
      stage.add(new Piece(stage.scene, MIDDLE, outline, coat, undefined, grain));
    const place = lay({ outline: missing.outline, coat: 'gap' }).setName('its place');
    const drawn = parts.map(lay);
    const { left, right, floor, size } = MOUSE;
    const mouse = new Friend(stage, 'mouse', { x: start.x > 480 ? left : right, y: floor }, size);
    const shape = lay(missing).setPosition(start.x, start.y).setName('missing shape');
    stage.ask('bringHome');
    if (scene.shown) await show(stage, scene, scene.shown);

    await stage.solve(async () => {
      await stage.move({ drag: [shape], to: [place] }, () => ({ thing: shape, to: place }));
      sound('snap');
      await stage.glide(shape, place, 120);
      return { right: true };
    });
    place.destroy();
    const { x, y, width, height } = boxOf([...parts, missing].flatMap(({ outline }) => outline));
    const room = { x: MIDDLE.x + x, y: MIDDLE.y + y, width, height };
    const on = ({ x, y }: Spot) => ({ x: MIDDLE.x + x, y: MIDDLE.y + y });
    void comeAlive(stage, [...drawn, shape], life, room, on, mouse);
  },
};

/** Lets a hand take a pale copy to the place, by way of the spot `by` below the picture. */
async function show(stage: Stage<'tangram'>, { missing, start }: Scene, by: Spot) {
  const centre = centroidOf(missing.outline);
  const copy = stage.add(new Piece(stage.scene, MIDDLE, missing.outline, missing.coat));
  copy.setPosition(start.x, start.y).setAlpha(0.6);
  const hand = stage.picture('hand', start.x, start.y).setOrigin(0.45, 0.08);
  await stage.pause(500);
  for (const spot of [by, { x: MIDDLE.x + centre.x, y: MIDDLE.y + centre.y }]) {
    await Promise.all([copy, hand].map(thing => stage.tween(thing, { ...spot }, 1500, 'Linear')));
  }
  copy.destroy();
  hand.destroy();
}
