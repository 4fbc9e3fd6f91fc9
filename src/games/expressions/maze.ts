// A frog crosses the water. The child calculates what the stones beside it are worth, and lets it leap where the value is
// right.
import type * as Phaser from 'phaser';
import { PALETTE } from '../../colours';
import { leap } from '../../widgets/amounts/crowd';
import { type Card, untried } from '../../widgets/look/card';
import type { CARDS } from '../../widgets/look/looks';
import { TaskCard } from '../../widgets/look/task';
import { unknown } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { COLUMNS, isAcross, near, next, type Water, waters } from './water';

const spot = (place: number) => ({ x: 216 + (place % COLUMNS) * 113, y: 230 + Math.floor(place / COLUMNS) * 118 });
/**
 * The colours of the stones. They are like sand at first and get moss where the frog has been. Those that don't carry it are
 * under water.
 */
const STONES: typeof CARDS = {
  plain: { fill: 0xffe0a6, rim: 0xb9783c, ink: PALETTE.ink },
  focus: { fill: PALETTE.sunPale, rim: PALETTE.sun, ink: PALETTE.ink },
  right: { fill: 0xc4e8a4, rim: PALETTE.go, ink: PALETTE.goDark },
  locked: { fill: 0x8fc9e8, rim: 0x5aa6d0, ink: PALETTE.ink },
};
/** The frog's distance above the middle of its stone, in pixels. There it hides neither the words on the stone nor the task. */
const SEAT = -54;
/** The frog's height in pixels, on the bank and on the stones. */
const FROG = { waits: 176, leaps: 90 };
const WINNER = { x: 838, y: 398, size: 268 };
const LEAP = { ms: 400, high: 56 };

export const maze: Activity<'expressions', Water> = {
  family: 'expressions',
  questions: waters,

  async play(stage, water) {
    const { n, value, stones } = water;
    stage.ground('water');
    const task = new TaskCard(stage, [unknown('n'), '=', n, '     ', stage.picture('stone', 0, 0, 54), '=', value], {
      size: 'senior',
    });
    const cards = stones.map(({ words }, place) => {
      const { x, y } = spot(place);
      const card = stage.card(x, y, words, { width: 108, height: 108, size: 32, radius: 46, moods: STONES });
      card.addAt(stage.picture('stone-shine', 0, 0), 1);
      return card;
    });
    const trophy = stage.picture('trophy', 908, 340, 104);
    const frog = stage.picture('frog', 72, 330, FROG.waits);
    stage.ask('crossWater');

    const small = (FROG.leaps / FROG.waits) * frog.scale;
    const done = `= ${value}`;
    let at: number | undefined;
    await stage.solve(async () => {
      while (!isAcross(at)) {
        // The frog may also go back.
        const open = untried(near(at).map(place => cards[place]));
        const card = await tapped(stage, open, cards[next(water, at)]);
        const place = cards.indexOf(card);
        if (stones[place].value !== value) {
          // The value of the stone shows why it does not carry the frog.
          card.words = `= ${stones[place].value}`;
          sound('splash');
          void threaten(stage, card);
          return { right: false, things: [card] };
        }
        at = place;
        const { x, y } = spot(place);
        stage.box.bringToTop(frog);
        await leap(stage, frog, { x, y: y + SEAT }, { ...LEAP, scale: small });
        sound('snap');
        card.words = done;
        card.mood = 'right';
      }
      await leap(stage, frog, { x: 912, y: 420 }, LEAP);
      return { right: true, things: [] };
    });
    task.complete();
    frog.destroy();
    // The frog's way stays. The other stones sink, and so do those where the winner will be.
    for (const card of cards) {
      if (card.mood === 'right' && card.x < WINNER.x - 120) continue;
      void stage.tween(card, { y: card.y + 24, alpha: 0 }, 300);
    }
    await celebrate(stage, trophy, water);
  },
};

/** Shows the frog on the bank, with its trophy above it. */
async function celebrate(stage: Stage<'expressions'>, trophy: Phaser.GameObjects.Image, { isGrand }: Water) {
  const { x, y, size } = WINNER;
  // The bank moves in, so that the winner has room on it.
  const bank = stage.picture('bank', x + 170, 330);
  void stage.tween(bank, { x: x + 36 }, 300);
  const winner = stage.picture('frog-wins', 912, 420, size);
  const { scale } = winner;
  stage.box.bringToTop(trophy);
  void stage.tween(winner.setScale(scale / 3), { x, y, scale }, 500, 'Back.easeOut');
  const larger = isGrand ? 2 : 1.45;
  const above = { x, y: y - 0.38 * size - (larger * trophy.displayHeight) / 2 };
  await stage.tween(trophy, { ...above, scale: larger * trophy.scale }, 500, 'Back.easeOut');
}

/** Shows a crocodile under a wrong stone. */
async function threaten(stage: Stage<'expressions'>, { x, y }: Card) {
  const crocodile = stage.picture('crocodile', x, y - 26);
  const { scale } = crocodile;
  await stage.tween(crocodile.setScale(0), { y: y - 46, scale }, 260, 'Back.easeOut');
}

/** Marks the stones within reach until the child taps one. Returns that stone. */
async function tapped(stage: Stage, open: readonly Card[], right: Card) {
  const moods = open.map(({ mood }) => mood);
  for (const card of open) card.mood = 'focus';
  const card = await stage.touch(open, () => right);
  for (const [i, other] of open.entries()) other.mood = moods[i];
  return card;
}
