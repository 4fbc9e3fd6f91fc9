// Shows why an answer is right: a copy of the form flies onto a thing, and fits or falls off.
import type { Spot, Stage } from '../../widgets/stage/stage';
import { type EverydayThing, type Form, hasForm } from './forms';

/** How far a form turns to lie on a thing that stands upright or points another way, in degrees. */
const TURNS: Partial<Record<EverydayThing, number>> = {
  door: 90,
  phone: 90,
  'juice-box': -90,
  carrot: 180,
  cornet: 180,
  pennant: 90,
  'pizza-slice': 156,
};

export const turnOf = (thing: EverydayThing) => TURNS[thing] ?? 0;

export async function tryOn(
  stage: Stage<'shapes'>,
  form: Form,
  thing: EverydayThing,
  { from, to, size }: { from: Spot; to: Spot; size: number },
) {
  const fits = hasForm(thing, form);
  const copy = stage.picture(`form-${form}`, from.x, from.y, size).setAlpha(0.85);
  const angle = fits ? turnOf(thing) : 0;
  await stage.tween(copy, { x: to.x, y: to.y, angle }, 650);
  await stage.pause(400);
  const leave: Record<string, number> = fits ? { alpha: 0 } : { y: 640, angle: 70 };
  void stage.tween(copy, leave, 600, 'Quad.easeIn').then(() => copy.destroy());
}
