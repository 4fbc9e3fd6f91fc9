// A basket of things with their number on it. In some games the first pair waits beside it.
import { PALETTE } from '../../colours';
import { Tray, type Ware } from '../../widgets/amounts/tray';
import { rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';
import type { Kind, Shoe } from './questions';

/** What the games on factors lay into their trays. */
export const wareOf = (stage: Stage<'factors'>, kind: Kind): Ware => ({
  plain: (x, y, size) => stage.picture(kind, x, y, size),
  glad: (x, y, size) => stage.picture(`${kind}-glad`, x, y, size),
  nest: (x, y, size) => stage.picture(`${kind}-nest`, x, y, size * 1.1),
});

/** An empty box for one line shows what a length means, until the child touches it. */
export function layBox(stage: Stage<'factors'>, kind: Kind, { x, y }: Spot, length: number) {
  const box = new Tray(stage, { x, y, width: 312, height: 64 }, wareOf(stage, kind), 'lying');
  box.cut(length, 1);
  return box;
}

/** Dragons lay eggs, and apples come from trees. Each game has its own part of the land. */
export type Part = 'house' | 'loft' | 'barn';
export const groundOf = (kind: Kind, part: Part) =>
  kind === 'egg' ? (`dragon-${part}` as const) : (`apple-${part}` as const);

export function layBasket(
  stage: Stage<'factors'>,
  kind: Kind | Shoe,
  things: number | undefined,
  at: Spot,
  size = 200,
) {
  const { x, y } = at;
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

/** The dragon and the hedgehog wait for what becomes of eggs and apples. */
export const guestOf = (stage: Stage<'factors'>, kind: Kind, { x, y }: Spot, size: number) =>
  stage.picture(`${kind}-guest`, x, y, size);

/** Somebody comes to see it, large; from the right, when nobody waited. What is left over is for the guest. */
export async function visit(
  stage: Stage<'factors'>,
  kind: Kind,
  { x, y }: Spot,
  size: number,
  guest = guestOf(stage, kind, { x: 960 + size, y }, size),
  rest: readonly Thing[] = [],
) {
  sound('pop');
  await stage.tween(guest, { x, y, scale: (guest.scale * size) / guest.displayHeight }, 500, 'Back.easeOut');
  for (const [i, thing] of rest.entries()) {
    stage.box.bringToTop(thing);
    // A dragon lies down on eggs, a hedgehog takes apples on its round back.
    const aside = (i + 0.5) / rest.length - 0.5;
    const spot =
      kind === 'egg'
        ? { x: 0.7 * aside, y: 0.4 }
        : { x: 0.6 * aside + 0.1, y: 0.9 * aside ** 2 - (i % 2 ? 0.04 : 0.14) };
    const to = { x: x + spot.x * size, y: y + spot.y * size };
    void stage.tween(
      thing,
      { ...to, scale: (thing.scale * 0.2 * size) / thing.getBounds().height },
      350,
      'Back.easeOut',
    );
  }
  rejoice(stage, [guest]);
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
