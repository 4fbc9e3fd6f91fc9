// Shows why an answer is right: a copy of the form flies onto a thing, and fits or falls off.
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Form } from './forms';

export async function tryOn(stage: Stage<'shapes'>, form: Form, from: Spot, to: Spot, size: number, fits: boolean) {
  const copy = stage.picture(`form-${form}`, from.x, from.y, size).setAlpha(0.85);
  await stage.glide(copy, { x: to.x, y: to.y }, 650);
  await stage.pause(400);
  const leave: Record<string, number> = fits ? { alpha: 0 } : { y: 640, angle: 70 };
  void stage.tween(copy, leave, 600, 'Quad.easeIn').then(() => copy.destroy());
}
