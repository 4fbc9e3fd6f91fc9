// The parrot for whom the child works at the coin machine. It dreams of something that can be had there, and gets it.
import { BESIDE, Host } from '../../widgets/host';
import type { Stage } from '../../widgets/stage';
import { layMedal, partyIn } from '../../widgets/wreath';
import type { CoinMachine } from './machine';
import { type Shop, WISHES } from './wishes';

interface Place {
  /** It has had so many things. With the last one it still sits in the middle when the next question is laid out. */
  had?: number;
  /** Where the sheet leaves no room beside the machine it sits on its head, or stands further right. */
  stands?: 'on head' | 'right';
}

/** What it dreams of when it has had so many things. */
export function wishOf(stage: Stage<'coins'>, had: number) {
  const wishes = WISHES[stage.place as Shop];
  return stage.picture(`wish-${wishes[had % wishes.length]}`, 0, 0);
}

export function parrot(stage: Stage<'coins'>, machine: CoinMachine, { had = 0, stands }: Place) {
  const { face, middle } = machine;
  // The last party goes on for a moment, and closes over the new coins.
  const last = had
    ? layMedal(stage, middle).add(
        wishOf(stage, had - 1)
          .setPosition(-54, 8)
          .setDisplaySize(198, 198),
      )
    : undefined;
  const at = stands === 'on head' ? { x: face!.crown.x - 56, y: face!.crown.y } : { x: stands && 896 };
  const host = new Host(stage, 'parrot', at.x, at.y).wish(
    wishOf(stage, had),
    'arms',
    stands === 'right' ? undefined : BESIDE,
  );
  if (!last) return;
  void host.comeBack(partyIn(middle));
  void stage.pause(300).then(() => stage.tween(last, { scale: 0 }, 300, 'Back.easeIn'));
}
