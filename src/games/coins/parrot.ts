// The parrot for whom the child works at the coin machine. It dreams of something that can be had there, and gets it.
import { BESIDE, Host } from '../../widgets/host';
import type { Stage } from '../../widgets/stage';
import { layMedal, partyIn } from '../../widgets/wreath';
import type { CoinMachine } from './machine';
import { type Shop, WISHES } from './wishes';

/** What it has got in the questions before. */
export class Gifts {
  private count = 0;
  /** The last one has just come. */
  private isNew = false;

  /** The question is over. */
  after(isRight: boolean) {
    if (isRight) this.count++;
    this.isNew = isRight;
    return this;
  }

  /** What it dreams of now. */
  wish(stage: Stage<'coins'>, count = this.count) {
    const wishes = WISHES[stage.place as Shop];
    return stage.picture(`wish-${wishes[count % wishes.length]}`, 0, 0);
  }

  /** The last one, once. */
  take(stage: Stage<'coins'>) {
    if (!this.isNew) return;
    this.isNew = false;
    return this.wish(stage, this.count - 1);
  }
}

/** Where the sheet leaves no room beside the machine it sits on its head, or stands further right. */
export function parrot(
  stage: Stage<'coins'>,
  { face, middle }: CoinMachine,
  gifts: Gifts,
  stands?: 'on head' | 'right',
) {
  const last = gifts.take(stage);
  const medal = last && layMedal(stage, middle).add(last.setPosition(-36, 7).setDisplaySize(147, 147));
  const at = stands === 'on head' ? { x: face!.crown.x - 56, y: face!.crown.y } : { x: stands && 896 };
  const host = new Host(stage, 'parrot', at.x, at.y);
  host.wish(gifts.wish(stage), 'arms', stands === 'right' ? undefined : BESIDE);
  if (!medal) return;
  // The last party goes on for a moment, over the new coins.
  void host.comeBack(partyIn(middle));
  void stage.pause(300).then(() => stage.tween(medal, { scale: 0 }, 300, 'Back.easeIn'));
}
