// The things of the games on factors: how they are drawn, their baskets, and the friends that wait for them.
import { PALETTE } from '../../colours';
import type { Ware } from '../../widgets/amounts/tray';
import { Friend } from '../../widgets/friends/friend';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Kind, Shoe } from './questions';

/** Returns how to draw the things that the games lay into their trays. */
export const wareOf = (stage: Stage<'factors'>, kind: Kind): Ware => ({
  plain: (x, y, size) => stage.picture(kind, x, y, size),
  glad: (x, y, size) => stage.picture(`${kind}-glad`, x, y, size),
  nest: (x, y, size) => stage.picture(`${kind}-nest`, x, y, size),
});

/** The part of the farm where a game takes place. Dragons have a farm for eggs, and the hedgehog has one for apples. */
export type FarmPart = 'house' | 'loft' | 'barn';
export const groundOf = (kind: Kind, part: FarmPart) =>
  kind === 'egg' ? (`dragon-${part}` as const) : (`apple-${part}` as const);

/** Draws the friend that waits for the things: a dragon for eggs, or a hedgehog for apples. */
export const hostOf = (stage: Stage<'factors'>, kind: Kind, feet: Spot, size?: number) =>
  new Friend(stage, kind === 'egg' ? 'dragon' : 'hedgehog', feet, size);

/** Draws a basket of things, with their number on it if it is given. */
export function layBasket(
  stage: Stage<'factors'>,
  kind: Kind | Shoe,
  things: number | undefined,
  { x, y }: Spot,
  size = 150,
) {
  const basket = stage.picture('empty-basket', x, y, size * 1.05);
  const full = stage.picture(`${kind}-basket`, x, y, size * 1.05);
  const card =
    things && stage.card(x, y + size * 0.2, things, { width: 0.5 * size, height: 0.3 * size, size: 0.21 * size });
  return {
    full,
    empty: () => full.setVisible(false),
    putAway() {
      for (const thing of [basket, full, card]) if (thing) thing.destroy();
    },
  };
}

/** Draws a line of things that the child moves together. */
export function layLine(
  stage: Stage<'factors'>,
  kind: Kind | Shoe,
  { x, y }: Spot,
  length: number,
  size = 268 / length,
) {
  const line = stage.part(x, y);
  const pitch = Math.min(size, 76);
  const plate = line.rect(0, 0, length * pitch + 18, pitch + 18, PALETTE.sun, 20).setStrokeStyle(4, PALETTE.sunDark);
  for (let i = 0; i < length; i++) line.picture(kind, (i - (length - 1) / 2) * pitch, 0, pitch);
  return line.box.setSize(plate.width, plate.height).setName(length === 2 ? 'pair' : `line of ${length}`);
}
