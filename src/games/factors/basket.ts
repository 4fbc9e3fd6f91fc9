// A basket of things with their number on it, and who waits for them. In some games the first pair lies beside the basket.
import { PALETTE } from '../../colours';
import type { Ware } from '../../widgets/amounts/tray';
import { Friend } from '../../widgets/friends/friend';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Kind, Shoe } from './questions';

/** What the games on factors lay into their trays. */
export const wareOf = (stage: Stage<'factors'>, kind: Kind): Ware => ({
  plain: (x, y, size) => stage.picture(kind, x, y, size),
  glad: (x, y, size) => stage.picture(`${kind}-glad`, x, y, size),
  nest: (x, y, size) => stage.picture(`${kind}-nest`, x, y, size),
});

/** Dragons lay eggs, and apples come from trees. Each game has its own part of the land. */
export type Part = 'house' | 'loft' | 'barn';
export const groundOf = (kind: Kind, part: Part) =>
  kind === 'egg' ? (`dragon-${part}` as const) : (`apple-${part}` as const);

/** The dragon and the hedgehog wait for what becomes of eggs and apples. */
export const hostOf = (stage: Stage<'factors'>, kind: Kind, feet: Spot, size?: number) =>
  new Friend(stage, kind === 'egg' ? 'dragon' : 'hedgehog', feet, size);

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

/** Some things that are moved together. */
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
