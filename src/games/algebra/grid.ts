// The area grid on the screen, which the child fills with the tiles of a product.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { nearest } from '../../maths/plane';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import { homesOf } from '../../widgets/stage/thing';
import type { Cell } from './board';
import type { Sized } from './hero';
import { alike, type Tile } from './polynomial';
import { isNear, LaidTile, Tools } from './tiles';

interface OpenCell extends Cell {
  frame: Phaser.GameObjects.Rectangle;
  laid?: LaidTile;
}

/** The cells of the area grid and the tiles that lie in them. */
export class Grid {
  private readonly places: OpenCell[];

  constructor(
    private readonly board: Surface<'algebra'>,
    cells: readonly Cell[],
  ) {
    const { hollow } = board.look;
    this.places = cells.map(cell => ({
      ...cell,
      frame: board.rect(cell.x, cell.y, cell.width - 4, cell.height - 4, hollow, 6).setName('cell'),
    }));
    this.light();
  }

  get tiles() {
    return this.places.flatMap(({ laid }) => laid ?? []);
  }

  /**
   * Returns the things that make the finished wall. Cells whose tiles have cancelled out become windows with somebody in them.
   */
  whole() {
    const { board, places } = this;
    return places.flatMap<Sized>(({ laid, frame, x, y, width, height }, i) => {
      if (laid?.active) {
        frame.destroy();
        return [laid];
      }
      frame.setFillStyle(PALETTE.sun).setStrokeStyle(5, board.look.edge);
      return [frame, board.picture(i % 2 ? 'ghost-glad' : 'slime-glad', x, y, 0.8 * Math.min(width, height))];
    });
  }

  /** Forgets tiles that were wiped off. */
  tidy() {
    for (const place of this.places) if (!place.laid?.active) place.laid = undefined;
    this.light();
  }

  /** Highlights the first empty cell. */
  private light() {
    const next = this.places.find(({ laid }) => !laid);
    const { hollow, edge } = this.board.look;
    for (const place of this.places) {
      place.frame.setFillStyle(hollow).setStrokeStyle(4, place === next ? PALETTE.sun : edge);
    }
  }

  /** The first cell whose tile has the wrong sign, or else the first empty one. */
  get open() {
    return this.places.find(place => place.laid && !alike(place.laid, place)) ?? this.places.find(({ laid }) => !laid);
  }

  isNear(spot: Spot) {
    return this.places.some(place => isNear(place, spot, 20));
  }

  /** Lays a tile in a free cell of its shape: the nearest to `spot`, or without a spot the one where its sign is right. */
  lay(tile: Tile, spot?: Spot): LaidTile | undefined {
    const free = this.places.filter(({ kind, laid }) => kind === tile.kind && !laid);
    const place = spot ? nearest(free, spot) : (free.find(cell => alike(tile, cell)) ?? free[0]);
    if (place) place.laid = this.board.add(new LaidTile(this.board.scene, tile, place));
    this.light();
    return place?.laid;
  }
}

/**
 * Lets the child fill the grid, until each cell has the right tile and the tick is tapped. A tapped tile goes where it belongs.
 */
export async function fillGrid(stage: Stage<'algebra'>, grid: Grid, choices: readonly LaidTile[]) {
  const home = homesOf(choices);
  const tools = new Tools(stage);
  const { eraser } = tools;
  const next = () => {
    const { open } = grid;
    if (!open) return;
    if (open.laid) return { thing: eraser, to: open.laid };
    return { thing: choices.find(tile => alike(tile, open))!, to: open.frame };
  };
  const lay = (choice: LaidTile, to?: Spot) => {
    const { x, y } = home.get(choice)!;
    choice.setPosition(x, y);
    if (to && !grid.isNear(to)) return;
    const tile = grid.lay(choice, to);
    if (!tile) return stage.refuse(choice);
    sound('snap');
    tools.remember(tile);
  };
  const hear = () =>
    stage.untilTick(tools.tick, {
      choice: () => ({ tap: [...choices, eraser], drag: [...choices, eraser], isReady: tools.areUsed }),
      use({ thing, to }) {
        if (thing instanceof LaidTile) return lay(thing, to);
        tools.wipe(to);
        grid.tidy();
      },
      next,
      things: () => (grid.open ? [grid.open.laid ?? grid.open.frame] : []),
    });
  await stage.step(hear);
  await tools.putAway();
}
