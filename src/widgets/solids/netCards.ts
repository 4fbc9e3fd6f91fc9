// Four nets on cards. The chosen ones fold up before the child's eyes, and unfold again if they were wrong.
import { closes, type Net } from '../../maths/net';
import type { Solid } from '../../maths/solid';
import { fourCards } from '../answers/fourCards';
import type { Card } from '../look/card';
import type { Stage } from '../stage/stage';
import type { Body, Coat } from './body';
import { close, foldedSize, layNet, open, sizeOf } from './lay';

const CARD = { width: 204, height: 226 };
const FLAT = { width: 176, height: 196 };
const FOLDED = { width: 144, height: 166 };

export class NetCards {
  readonly cards: readonly Card[];
  private readonly laid: readonly Body[];

  constructor(
    private readonly stage: Stage,
    private readonly solid: Solid,
    private readonly nets: readonly Net[],
    coat: Coat,
  ) {
    this.cards = fourCards(stage, 380, CARD);
    this.laid = nets.map((net, i) => layNet(stage, solid, net, this.cards[i], sizeOf(solid, net, FLAT), () => coat));
  }

  /** The cards whose nets make the solid. */
  get right() {
    return this.cards.filter((_, i) => closes(this.solid, this.nets[i]));
  }

  async close(picked: readonly Card[]) {
    const size = foldedSize(this.solid, FOLDED);
    await Promise.all(this.on(picked).map(net => close(this.stage, this.solid, net, { x: net.x, y: net.y, size })));
  }

  async open(picked: readonly Card[]) {
    const flat = (net: Body) => sizeOf(this.solid, this.nets[this.laid.indexOf(net)], FLAT);
    await Promise.all(this.on(picked).map(net => open(this.stage, net, { x: net.x, y: net.y, size: flat(net) })));
  }

  private on(picked: readonly Card[]) {
    return this.laid.filter((_, i) => picked.includes(this.cards[i]));
  }
}
