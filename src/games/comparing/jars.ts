// Place value: the child splits a number into its tens and ones. It labels two jars, and the coins drop into them.
import { Slots } from '../../widgets/answers/slots';
import { Friend } from '../../widgets/friends/friend';
import type { Card } from '../../widgets/look/card';
import { TaskCard } from '../../widgets/look/task';
import type { Stage } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { find, shuffle } from '../chance';
import { COUNT, type Coins, countCoins, layCoin, layCoins, VALUES } from './coins';

interface Parts {
  tens: number;
  ones: number;
  /** Both right parts and two wrong ones. The digit of the tens alone is not among them, since it would be right too. */
  cards: readonly number[];
}

const JARS = { 10: 240, 1: 600 };
const MIDDLE = 318;
const LID = 216;
const COINS = { y: 360, width: 236, height: 112 };
/** The height of the lowest coins. */
const FLOOR = 393;
const LABEL = { width: 124, height: 76, size: 50 };

export const jars: Activity<'comparing', Parts> = {
  family: 'comparing',
  // Numbers whose coins were counted in an earlier level don't come again.
  questions: (random, rounds, before) =>
    find(() => {
      const digits = shuffle(random, [1, 2, 3, 4, 5, 6, 7, 8, 9]);
      const drawn = digits.slice(0, rounds).map((tens, i) => [tens, digits[i + 1], digits[i + 2]]);
      if (before.some(({ asked }) => drawn.some(([tens, ones]) => asked === 10 * tens + ones))) return undefined;
      return drawn
        .sort(([a], [b]) => a - b)
        .map(([tens, ones, other]) => ({ tens, ones, cards: shuffle(random, [10 * tens, ones, 10 * ones, other]) }));
    }),

  async play(stage, { tens, ones, cards: numbers }) {
    stage.ground('shops');
    const task = new TaskCard(stage, [10 * tens + ones]);
    const mouse = new Friend(stage, 'mouse', { x: 846, y: 400 }, 218).wish(stage.picture('gift-kite', 0, 0), 'hands');
    const labels = VALUES.map(value => {
      stage.picture(`jar-${value}`, JARS[value], MIDDLE);
      layCoin(stage, value, { x: JARS[value], y: LID }, 64);
      return stage.picture('label', JARS[value], 284);
    });
    mouse.holdOn([
      { x: 752, y: 330 },
      { x: 896, y: 380 },
    ]);
    stage.text(420, 284, '+', 60);
    const cards = numbers.map((number, i) => stage.card(110 + i * 160, 498, number, LABEL));
    const right = [10 * tens, ones].map(part => cards[numbers.indexOf(part)]);
    const slots = new Slots(stage, cards, new Map(labels.map((label, i) => [label, right[i]])));
    stage.ask('tensAndOnes');

    const shown = stage.part();
    const drop = (parts: readonly number[]) => parts.map((part, i) => dropCoins(stage, shown, JARS[VALUES[i]], part));
    let total: Card | undefined;
    const { right: solved } = await stage.solve(() => slots.filled(), {
      async act({ right: isRight }) {
        const coins = drop(labels.map(label => Number((slots.on(label) as Card).words)));
        await stage.pause(500);
        total = shown.card(420, 372, '', { ...COUNT, mood: isRight ? 'right' : 'plain' });
        await countCoins(stage, coins, total);
      },
      reveal() {
        shown.clear();
        drop([10 * tens, ones]);
        for (const card of cards) card.setVisible(right.includes(card));
      },
    });
    if (!solved) return;
    // The task card shows the sum now.
    total?.destroy();
    task.complete([`${10 * tens + ones} = ${10 * tens} + ${ones}`]);
  },
};

/** Drops a part into its jar: 30 as three coins of ten, 4 as four coins of one. */
function dropCoins(stage: Stage<'comparing'>, on: Surface<'comparing'>, x: number, part: number): Coins {
  const value = part >= 10 ? 10 : 1;
  const coins = layCoins(on, value, part / value, { x, ...COINS });
  const low = Math.max(...coins.map(({ y }) => y));
  for (const coin of coins) {
    const y = coin.y + FLOOR - low;
    void stage.tween(coin.setY(y - 130).setAlpha(0.3), { y, alpha: 1 }, 450, 'Bounce.easeOut');
  }
  return { value, coins };
}
