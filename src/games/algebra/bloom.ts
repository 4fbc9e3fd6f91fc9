// With the right answer the tiles come into flower: where their corners meet, buds open from left to right.
import { distance } from '../../maths/plane';
import { PALETTE } from '../../widgets/colours';
import type { PictureName, Spot, Stage } from '../../widgets/stage';
import type { LaidTile } from './tiles';

export type Flower = Extract<PictureName<'algebra'>, 'daisy' | 'sunflower' | 'cornflower' | 'poppy' | 'aster'>;

/** Each garden has the flowers of its hedge. */
const FLOWERS: Readonly<Record<string, Flower>> = {
  'cart-yard': 'cornflower',
  'paved-yard': 'poppy',
  'sorting-yard': 'aster',
  'pond-terrace': 'sunflower',
  'tree-terrace': 'aster',
  'wall-yard': 'poppy',
};

/** Milliseconds for each pixel to the right. */
const WAVE = 0.9;
const LARGEST = 32;
const PETALS = 8;

export function bloom(stage: Stage<'algebra'>, tiles: readonly LaidTile[]) {
  const size = Math.min(LARGEST, ...tiles.map(tile => 0.6 * Math.min(tile.displayWidth, tile.displayHeight)));
  const corners = tiles.flatMap(({ x, y, displayWidth, displayHeight }) =>
    [-0.5, 0.5].flatMap(right => [-0.5, 0.5].map(low => ({ x: x + right * displayWidth, y: y + low * displayHeight }))),
  );
  const buds: Spot[] = [];
  for (const corner of corners) if (buds.every(bud => distance(bud, corner) > size / 2)) buds.push(corner);
  const left = Math.min(...buds.map(({ x }) => x));
  for (const bud of buds) void open(stage, bud, size, WAVE * (bud.x - left));
}

async function open(stage: Stage<'algebra'>, { x, y }: Spot, size: number, after: number) {
  await stage.pause(after);
  const flower = stage.picture(FLOWERS[stage.place] ?? 'daisy', x, y, size);
  const { scale } = flower;
  await stage.tween(flower.setScale(0).setAngle(-90), { scale, angle: 0 }, 320, 'Back.easeOut');
}

/** A plus and a minus have met: petals fly in all directions, and nothing is left. */
export function burst(stage: Stage<'algebra'>, { x, y }: Spot) {
  for (let i = 0; i < PETALS; i++) {
    const turn = (i * 2 * Math.PI) / PETALS;
    const petal = stage.disc(x, y, 9, i % 2 ? PALETTE.plus : PALETTE.minus);
    const to = { x: x + 90 * Math.cos(turn), y: y + 90 * Math.sin(turn), alpha: 0 };
    void stage.tween(petal, to, 500, 'Sine.easeOut').then(() => petal.destroy());
  }
}
