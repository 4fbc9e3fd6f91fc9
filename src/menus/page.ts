// The base of menus with a list of topics. On its left the friend of the grade sits under the tree of the domain.
import type { StartData } from '../app/state';
import { PALETTE } from '../colours';
import type { Friend } from '../widgets/friends/friend';
import { keepWithin } from '../widgets/look/letters';
import type { Surface } from '../widgets/stage/surface';
import type { Domain, Grade } from './domains';
import { Menu } from './menu';

/** The page with the topics: its edges and its size. */
export const PAGE = { left: 208, right: 926, top: 62, low: 540, width: 718, height: 478 };

/**
 * The colours of the topics: the ground on which the games lie, and the plate with the name. They come in the order of the
 * domains' trees, and match them.
 */
const COLOURS = [
  { ground: 0xffc9dc, plate: PALETTE.plusDark },
  { ground: 0xffd79a, plate: 0xbf5b00 },
  { ground: 0xbdeba6, plate: PALETTE.goDark },
  { ground: 0xa9dcff, plate: PALETTE.bar },
  { ground: 0xd9c8ff, plate: 0x7a45ad },
] as const;
export type TopicColours = (typeof COLOURS)[number];
export const topicColours = (i: number): TopicColours => COLOURS[i % COLOURS.length];

/** The height of a plate, and the space on both sides of its name, in pixels. */
const PLATE = { height: 38, side: 18 };
/** The x of the tree, and of the friend who leans on it. */
const BESIDE = { tree: 98, friend: 142 };
/** How much nearer the land is than in other menus. So its sun is above the edge, and no slice of it looks out between the games. */
const NEAR = 1.45;

export abstract class Page<Start extends StartData = StartData> extends Menu<Start> {
  protected friendUnder(tree: Domain['tree'], grade: Grade): Friend {
    const land = this.surface.ground(`land-${grade}`);
    land.setOrigin(0.5, 1).setY(540).scale *= NEAR;
    this.surface.picture(tree, BESIDE.tree, 296, 420);
    return this.friend(grade, BESIDE.friend, 184);
  }

  /** Shows the name of a topic on a plate. (x, y) is its left end. */
  protected plate(on: Surface<'menus'>, x: number, y: number, title: string, color: number, width: number) {
    const { height, side } = PLATE;
    const plate = on.rect(x, y, width, height, color, height / 2).setOrigin(0, 0.5);
    const name = on.text(x + side, y, this.words(title), { size: 24, color: PALETTE.paper }).setOrigin(0, 0.5);
    keepWithin(name, { width: width - 2 * side, height: height - 3 });
    plate.setSize(name.displayWidth + 2 * side, height);
  }
}
