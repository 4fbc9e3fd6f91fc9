// The child chooses one of several decimals: the greatest, the smallest, the nearest or an equal one. Below a chosen card its
// number appears as chocolate on a board of a hundred squares.
import { PALETTE } from '../../colours';
import { pick } from '../../widgets/answers/choose';
import { Friend } from '../../widgets/friends/friend';
import { FRIENDS } from '../../widgets/friends/kinds';
import type { Card } from '../../widgets/look/card';
import { TaskCard } from '../../widgets/look/task';
import { BOX, type LinePart } from '../../widgets/look/writing';
import { leaveOnly } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { shuffle, some } from '../chance';
import { Amount, Table } from './amount';
import { feast } from './feast';
import { piecesFor } from './hundreds';
import { boards } from './mats';

type Asked = 'greatest' | 'smallest' | 'nearest' | 'equal';

interface Cards {
  asked: Asked;
  /** The number that is compared with, for `nearest` and `equal`. */
  to?: string;
  numbers: readonly string[];
}

const QUESTIONS: readonly Cards[] = [
  { asked: 'greatest', numbers: ['0.7', '0.5', '0.3', '0.1'] },
  { asked: 'greatest', numbers: ['0.5', '0.45', '0.4', '0.09'] },
  { asked: 'greatest', numbers: ['1.2', '1.02', '0.99', '0.9', '0.12'] },
  { asked: 'greatest', numbers: ['0.8', '0.78', '0.18', '0.08', '0.71'] },
  { asked: 'smallest', numbers: ['0.2', '0.4', '0.6', '0.8'] },
  { asked: 'smallest', numbers: ['0.25', '0.3', '0.31', '0.4'] },
  { asked: 'smallest', numbers: ['0.09', '0.9', '0.19', '0.1', '1.1'] },
  { asked: 'nearest', to: '1', numbers: ['0.9', '0.5', '1.3', '0.2'] },
  { asked: 'nearest', to: '0.5', numbers: ['0.48', '0.6', '0.05', '0.9'] },
  { asked: 'nearest', to: '0.7', numbers: ['0.72', '0.6', '0.07', '0.77', '1.07'] },
  { asked: 'equal', to: '0.5', numbers: ['0.50', '0.05', '0.55', '1.5'] },
  { asked: 'equal', to: '0.30', numbers: ['0.3', '0.03', '0.33', '1.3'] },
  { asked: 'equal', to: '1.1', numbers: ['1.10', '1.01', '0.11', '1.11', '0.10'] },
];

/** Returns the numbers that come closest to what is asked for. All are below 10. An equal one must be exactly equal. */
function fitting({ asked, to, numbers }: Cards) {
  const goal = Number({ greatest: 10, smallest: 0, nearest: to, equal: to }[asked]);
  const misses = numbers.map(number => Math.abs(Math.round(100 * (Number(number) - goal))));
  const least = asked === 'equal' ? 0 : Math.min(...misses);
  return numbers.filter((_, i) => misses[i] === least);
}

/** The cards on the blackboard, held up by friends, and the place of the chocolate below them. */
const BOARD = { left: 178, width: 600, y: 206 };
const BELOW = { y: 300, side: 76, pitch: 92 };
/** The silver foil and red paper under a bar of chocolate. */
const WRAPPERS = [
  { color: PALETTE.red, more: 14, down: 2 },
  { color: PALETTE.locked, more: 7, down: 0 },
];
const FRIEND = { floor: 436, size: 158 };
/** The scale and place of a friend that ducks to make room for the chocolate of a wrong number. */
const DUCKED = { scale: 0.54, y: FRIEND.floor - 0.27 * FRIEND.size };
/** The friend with the right number, and the chocolate it eats: `SERVED` is for one bar or for two. */
const GUEST = { x: 300, y: FRIEND.floor - 0.3 * FRIEND.size };
const SERVED = [
  { x: 480, side: 156 },
  { x: 510, side: 130 },
];
/** The other friends at the end, with small cards below. */
const AUDIENCE = { spots: [88, 178, 692, 774], wide: 74, sign: 306, scale: 0.6 };

/** Draws three bars that show without words what is asked: the highest or the lowest one is yellow. */
function threeBars(stage: Stage, lit: number): LinePart {
  const heights = [18, 32, 46].map((height, i) =>
    stage.scene.add
      .rectangle((i - 1) * 24, (46 - height) / 2, 18, height, i === lit ? PALETTE.sun : PALETTE.locked)
      .setRounded(4),
  );
  return stage.scene.add.container(0, 0, heights).setSize(72, 50);
}

const taskOf = (stage: Stage, { asked, to = '' }: Cards): readonly LinePart[] => {
  if (asked === 'greatest') return [threeBars(stage, 2)];
  if (asked === 'smallest') return [threeBars(stage, 0)];
  return [to, asked === 'equal' ? '=' : '≈', BOX];
};

export const cards: Activity<'decimals', Cards> = {
  family: 'decimals',
  kind: ({ asked }) => asked,
  questions: (random, rounds) =>
    some(random, QUESTIONS, rounds).map(question => ({ ...question, numbers: shuffle(random, question.numbers) })),
  fitting,

  async play(stage, question) {
    const { asked, to, numbers } = question;
    const [right] = fitting(question);
    stage.ground('classroom');
    new Friend(stage, 'owl', { x: 868, y: 436 }, 220).wish(stage.picture('gift-chocolate', 0, 0), 'belly');
    const task = new TaskCard(stage, taskOf(stage, question), { size: 'sum' });
    const pitch = BOARD.width / numbers.length;
    const places = numbers.map((_, i) => BOARD.left + (i + 0.5) * pitch);
    const friends = places.map((x, i) => {
      stage.rect(x, (BOARD.y + FRIEND.floor) / 2, 10, FRIEND.floor - BOARD.y, PALETTE.sunPale, 4);
      return new Friend(stage, FRIENDS[i], { x, y: FRIEND.floor }, FRIEND.size);
    });
    const laid = numbers.map((number, i) =>
      stage.card(places[i], BOARD.y, number, { width: pitch - 12, height: 92, size: 50 }),
    );
    const wanted = laid[numbers.indexOf(right)];
    stage.ask(asked);
    await stage.solve(() => pick(stage, laid, wanted), {
      async act({ picked }) {
        const shown = picked === wanted ? laid : [picked];
        const room = picked === wanted ? { alpha: 0 } : DUCKED;
        for (const card of shown) void stage.tween(friends[laid.indexOf(card)], room, 200);
        sound('spin');
        for (const card of shown)
          unwrap(stage, card, i => ({ x: card.x, y: BELOW.y + i * BELOW.pitch, side: BELOW.side }));
        await stage.pause(1000);
      },
      giveBack({ picked }) {
        picked.mood = 'plain';
      },
    });
    leaveOnly(stage, task, [...laid, ...friends]);
    const place = laid.indexOf(wanted);
    stepAside(stage, laid.toSpliced(place, 1), friends.toSpliced(place, 1));
    serve(stage, wanted, friends[place]);
    task.complete(to === undefined ? undefined : [to, asked === 'equal' ? '=' : '≈', right]);
  },
};

/** Makes room for the friend with the right number. The others look on, with their cards below them. */
function stepAside(stage: Stage, cards: readonly Card[], friends: readonly Friend[]) {
  const { spots, wide, sign, scale } = AUDIENCE;
  for (const [i, card] of cards.entries()) {
    void stage.tween(card, { x: spots[i], y: sign, scale: wide / card.width });
    const feet = { x: spots[i], y: FRIEND.floor - (scale * FRIEND.size) / 2 };
    void stage.tween(friends[i], { ...feet, scale, alpha: 1 });
  }
}

/** Lets the friend eat as much chocolate as its card says. */
function serve(stage: Stage<'decimals'>, card: Card, friend: Friend) {
  friend.isGlad = true;
  void stage.tween(friend, { x: GUEST.x, alpha: 1 }, 200);
  const { x, side } = SERVED[Number(Number(card.words) > 1)];
  void stage.glide(card, { x, y: card.y });
  const food = unwrap(stage, card, (i, bars) => ({
    x: x + (i - (bars - 1) / 2) * (side + 16),
    y: FRIEND.floor - side / 2 - 8,
    side,
  }));
  for (const amount of food) void feast(stage, amount, GUEST);
}

/** Draws the chocolate for a card's number: a bar for each whole that is begun, with the coloured pieces on it. */
function unwrap(
  stage: Stage<'decimals'>,
  { x, y, words }: Card,
  roomOf: (i: number, bars: number) => { x: number; y: number; side: number },
) {
  const worth = Math.round(Number(words) * 100);
  const heaps = worth > 100 ? [100, worth - 100] : [worth];
  return heaps.map((heap, i) => {
    const { side, ...middle } = roomOf(i, heaps.length);
    for (const { color, more, down } of WRAPPERS)
      stage.rect(middle.x, middle.y + down, side + more, side + more, color, 4);
    const mat = boards(1, { ...middle, width: side, height: side });
    new Table(stage, mat);
    const amount = new Amount(stage, mat);
    void amount.add(piecesFor(heap), { x, y, width: 20, height: 20 });
    return amount;
  });
}
