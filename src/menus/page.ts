// A menu with a page to read: beside it the friend of a class sits in its land, under the tree of a domain.
import type { StartData } from '../app/state';
import { PALETTE } from '../colours';
import type { Friend } from '../widgets/friends/friend';
import { keepWithin } from '../widgets/look/letters';
import type { Surface } from '../widgets/stage/surface';
import type { Domain, Grade } from './domains';
import { Menu } from './menu';

/** The edges of the page, and its size. */
export const PAGE = { left: 208, right: 926, top: 62, low: 540, width: 718, height: 478 };

/** Of a topic: the ground on which its games lie, and the plate with its name. They follow the trees of the domains. */
const COATS = [
  { ground: 0xffc9dc, plate: PALETTE.plusDark },
  { ground: 0xffd79a, plate: 0xbf5b00 },
  { ground: 0xbdeba6, plate: PALETTE.goDark },
  { ground: 0xa9dcff, plate: PALETTE.bar },
  { ground: 0xd9c8ff, plate: 0x7a45ad },
] as const;
export type Coat = (typeof COATS)[number];
export const coatOf = (i: number): Coat => COATS[i % COATS.length];

/** Plates have one height, and so much room on both sides of the name. */
const PLATE = { height: 38, side: 18 };
const BESIDE = 102;

export abstract class Page<Start extends StartData = StartData> extends Menu<Start> {
  protected friendUnder(tree: Domain['tree'], grade: Grade): Friend {
    this.surface.ground(`land-${grade}`);
    this.surface.picture(tree, BESIDE, 280, 410);
    return this.friend(grade, BESIDE);
  }

  /** The name of a topic, by the left end of its plate. */
  protected plate(on: Surface<'menus'>, x: number, y: number, title: string, color: number, width: number) {
    const { height, side } = PLATE;
    const plate = on.rect(x, y, 0, height, color, height / 2).setOrigin(0, 0.5);
    const name = on.text(x + side, y, this.words(title), { size: 24, color: PALETTE.paper }).setOrigin(0, 0.5);
    keepWithin(name, { width: width - 2 * side, height: height - 3 });
    plate.setSize(name.displayWidth + 2 * side, height);
  }
}
