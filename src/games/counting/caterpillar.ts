// The caterpillar: a head whose face answers the child, and a body that carries numbers.
import { rejoice } from '../../widgets/joy';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import { numbered } from './numbered';

export type Coat = 'green' | 'pink' | 'blue' | 'orange' | 'violet';
type Face = 'neutral' | 'happy' | 'sad';

const WIDTH = 900;
const BACK = 200;
/** The largest part, when there are few. */
const LARGEST = 112;
/** Parts overlap a little; the head takes the room of one and a half. */
const OVERLAP = 0.94;
const HEAD = 1.5;

export class Caterpillar {
  /** The empty places in their order. */
  readonly gaps: Thing[] = [];
  /** The size of one part, and of a number card that fits there. */
  readonly size: number;
  private readonly head: Thing;
  private readonly faces: Record<Face, Thing>;
  private readonly body: Thing[] = [];

  /** It creeps to the right, and its numbers run on to its head. */
  constructor(
    private readonly stage: Stage<'counting'>,
    coat: Coat,
    numbers: readonly number[],
    gaps: readonly number[],
  ) {
    const length = numbers.length + HEAD;
    this.size = Math.min(LARGEST, WIDTH / length / OVERLAP);
    const pitch = this.size * OVERLAP;
    const place = (i: number): Spot => ({ x: 480 + pitch * (i + 0.5 - length / 2), y: BACK + 16 * Math.sin(i * 1.3) });
    for (const [i, number] of numbers.entries()) {
      const { x, y } = place(i);
      if (gaps.includes(i)) this.gaps.push(stage.picture(`${coat}-gap`, x, y, this.size));
      else this.body.push(numbered(stage, `${coat}-body`, { x, y }, number, this.size));
    }
    const head = stage.part(place(numbers.length).x + pitch * 0.2, BACK - 14);
    const face = (name: Face) => head.picture(`${coat}-${name}`, 0, 0, pitch * HEAD);
    this.faces = { neutral: face('neutral'), happy: face('happy'), sad: face('sad') };
    this.head = head.box.setSize(pitch, pitch);
    this.face = 'neutral';
    void this.sway();
  }

  set face(shown: Face) {
    for (const [name, picture] of Object.entries(this.faces)) picture.setVisible(name === shown);
  }

  /** Its face answers the child. When all is right, it hops for joy with what fills its gaps. */
  answers(right: boolean, laid: readonly Thing[]) {
    this.face = right ? 'happy' : 'sad';
    if (right) rejoice(this.stage, [this.head, ...this.body, ...this.gaps, ...laid]);
  }

  private async sway() {
    for (let angle = 4; ; angle = -angle) await this.stage.tween(this.head, { angle }, 1100);
  }
}
