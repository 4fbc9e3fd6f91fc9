import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Amount } from './amount';

/**
 * Lets a friend eat the coloured chocolate piece by piece. Below it lies white chocolate, on which the hundredths can still be
 * counted.
 */
export async function feast(stage: Stage<'decimals'>, { on, pieces, places }: Amount, { x, y }: Spot) {
  const white = on.part();
  on.box.sendToBack(white.box);
  const ms = Math.min(170, 1500 / pieces.length);
  for (const [i, { picture }] of pieces.entries()) {
    const { x: middle, y: centre, width, height } = places[i];
    for (let low = width / 2; low < height; low += width)
      white.picture('white-chocolate', middle, centre - height / 2 + low, width).setName('');
    on.box.bringToTop(picture);
    const small = { scaleX: 0.3 * picture.scaleX, scaleY: 0.3 * picture.scaleY };
    sound('crack');
    await stage.tween(picture, { x, y, angle: 90, ...small }, ms, 'Cubic.easeIn');
    picture.setVisible(false);
  }
}
