// A frog crosses the water: the child reckons the stones beside it, and leaps where the value is right.
import { type Card, untried } from '../../widgets/card';
import { leap } from '../../widgets/crowd';
import { play } from '../../widgets/sounds';
import type { Stage } from '../../widgets/stage';
import { TaskCard } from '../../widgets/task';
import { unknown } from '../../widgets/writing';
import type { Activity } from '../activity';
import { COLUMNS, isAcross, near, next, type Water, waters } from './water';

const spot = (place: number) => ({ x: 178 + (place % COLUMNS) * 121, y: 206 + Math.floor(place / COLUMNS) * 118 });
/** The frog sits behind the words. */
const SEAT = -42;
const LEAP = { ms: 400, high: 56 };

export const maze: Activity<'expressions', Water> = {
  family: 'expressions',
  questions: waters,

  async play(stage, water) {
    const { n, value, stones, isGrand } = water;
    stage.ground('water');
    const task = new TaskCard(stage, [unknown('n'), '=', n, '     ', stage.picture('stone', 0, 0, 54), '=', value], {
      size: 'senior',
    });
    const cards = stones.map(({ words }, place) => {
      const { x, y } = spot(place);
      return stage.card(x, y, words, { width: 114, height: 104, size: 30, radius: 42 });
    });
    const trophy = stage.picture('trophy', 912, 324, 84);
    const frog = stage.picture('frog', 52, 324, 72);
    stage.ask('crossWater');

    const done = `= ${value}`;
    let at: number | undefined;
    await stage.solve(async () => {
      while (!isAcross(at)) {
        // The frog may also go back.
        const open = untried(near(at).map(place => cards[place]));
        const card = await tapped(stage, open, cards[next(water, at)]);
        const place = cards.indexOf(card);
        if (stones[place].value !== value) {
          // What it is worth shows why it does not carry.
          card.words = `= ${stones[place].value}`;
          play('splash');
          return { right: false, things: [card] };
        }
        at = place;
        const { x, y } = spot(place);
        stage.box.bringToTop(frog);
        await leap(stage, frog, { x, y: y + SEAT }, LEAP);
        play('snap');
        card.words = done;
        card.mood = 'right';
      }
      await leap(stage, frog, { x: 912, y: 420 }, LEAP);
      return { right: true, things: [] };
    });
    task.complete();
    const scale = trophy.scale * (isGrand ? 3 : 1.5);
    await stage.tween(trophy, { scale, x: isGrand ? 800 : 890, y: 270 }, 500, 'Back.easeOut');
  },
};

/** The stones within reach shine until the child taps one. */
async function tapped(stage: Stage, open: readonly Card[], right: Card) {
  const moods = open.map(({ mood }) => mood);
  for (const card of open) card.mood = 'focus';
  const card = await stage.touch(open, () => right);
  for (const [i, other] of open.entries()) other.mood = moods[i];
  return card;
}
