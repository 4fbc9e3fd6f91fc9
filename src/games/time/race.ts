// Runners on a podium and trains on their platforms: the child puts them in the order of their times, from the first or from the
// last.
import { mix, PALETTE } from '../../colours';
import { Slots } from '../../widgets/answers/slots';
import { Line } from '../../widgets/look/writing';
import { footing } from '../../widgets/stage/footing';
import { rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { different, muddled, type Random } from '../chance';
import { inDigits } from './colours';
import { along } from './rows';
import { at, type Time } from './time';

const RANKS = [
  { words: '1st', color: 0x1f80c8 },
  { words: '2nd', color: 0xd4620a },
  { words: '3rd', color: PALETTE.goDark },
  { words: '4th', color: 0x8451d0 },
];

/**
 * The ground of each race, the distance between its places, how much lower each step is than the one before, and the floor. At
 * the `end` the places come near, with their middle at `x` and the highest step at `top`.
 */
const RACES = {
  runner: { ground: 'playground', count: 3, pitch: 216, steps: 26, floor: 352, end: { x: 412, top: 376, scale: 1.22 } },
  train: { ground: 'station', count: 4, pitch: 196, steps: 0, floor: 306, end: { x: 480, top: 330, scale: 1.2 } },
} as const;
type Who = keyof typeof RACES;
/** The size of a frame with a runner or a train and its time, and the height of its middle above its step, in pixels. */
const CARD = 160;
const ABOVE = 88;
/** The top of the highest step while the child puts them in order. */
const TOP = 246;

interface Race {
  /** The times, earliest first. */
  times: readonly Time[];
  from: 'first' | 'last';
  /** The first place of each card. */
  mixed: readonly number[];
}

const races = (count: number) => (random: Random, rounds: number) =>
  different(rounds, (): Race => {
    const times = [at(random.between(8, 18), 5 * random.between(0, 11))];
    while (times.length < count) times.push(times.at(-1)! + 5 * random.between(1, 9));
    return { times, from: random.pick(['first', 'last']), mixed: muddled(random, [...times.keys()]) };
  });

export const race = (who: Who): Activity<'time', Race> => ({
  family: 'time',
  questions: races(RACES[who].count),

  async play(stage, { times, from, mixed }) {
    const { ground, count, pitch, steps, floor, end } = RACES[who];
    stage.ground(ground);
    stage.still();
    const xAt = (place: number) => along(480 + pitch * (place - (count - 1) / 2));
    const placeOf = (rank: number) => (from === 'first' ? rank : count - 1 - rank);

    const podium = times.map((_, rank) => {
      const part = stage.part(xAt(placeOf(rank)), TOP + steps * rank);
      const high = floor - part.box.y;
      if (who === 'runner') footing(stage, { x: 0, y: high }, pitch + 14, part.box);
      part.rect(0, high / 2, pitch - 10, high, RANKS[rank].color, 12);
      part.text(0, 26, RANKS[rank].words, { size: 38, color: PALETTE.paper });
      return part.box;
    });
    const places = podium.map(({ x, y }, rank) => {
      const { color, words } = RANKS[rank];
      const open = stage.rect(x, y - ABOVE, 166, 166, mix(color, PALETTE.paper, 0.75), 24);
      return open.setStrokeStyle(6, color).setName(`place of the ${words}`);
    });
    const all = times.map((time, rank) => compete(stage, `${who}-${mixed[rank] as 0}`, time, 104 + 172 * mixed[rank]));
    stage.ask(who === 'runner' ? 'whoCame' : 'whichTrain', { from });

    const cards = all.map(({ card }) => card);
    const belong = places.map((place, rank) => [place, cards[rank]] as const);
    // Cards that are tapped fill the places from the left.
    const slots = new Slots(stage, cards, new Map(from === 'first' ? belong : belong.reverse()));
    await stage.solve(() => slots.filled(), {
      async act({ right }) {
        if (!right) return;
        for (const place of places) place.setVisible(false);
        for (const [rank, step] of podium.entries()) {
          const { top, scale } = end;
          const x = end.x + scale * (step.x - 480);
          const y = top + scale * steps * rank;
          void stage.tween(step, { x, y, scale }, 400);
          void stage.tween(cards[rank], { x, y: y - scale * ABOVE, scale }, 400);
        }
        // The pauses between them are in proportion to their times.
        await Promise.all(
          all.map(async ({ go }, rank) => {
            await stage.pause((times[rank] - times[0]) * 16);
            await go();
          }),
        );
      },
    });
  },
});

/** Returns where a runner or a train enters. Trains go to the left. */
const startsAt = (picture: string) => (picture.startsWith('train') ? 1020 : -60);

/** Draws a runner or a train in a frame, with its time. `go` lets it arrive, larger than its frame. */
function compete(stage: Stage<'time'>, picture: PictureName<'time'>, time: Time, x: number) {
  const part = stage.part(x, 446);
  part.rect(0, 0, CARD - 5, CARD - 5, PALETTE.paper, 20).setStrokeStyle(5, PALETTE.bar);
  // Runners and trains look in the direction in which they move.
  const one: Thing = part.picture(picture, 0, -22, 106).setFlipX(picture.startsWith('train'));
  part.add(new Line(stage.scene, { x: 0, y: 52 }, [inDigits(stage, time, 24, 38)], { size: 'senior' }));
  const card = part.box.setSize(CARD, CARD).setName(picture);
  const go = async () => {
    sound(picture.startsWith('train') ? 'hoot' : 'snap');
    stage.box.bringToTop(card);
    one.setX(startsAt(picture) - card.x);
    await stage.tween(one, { x: 0, y: -40, scale: 1.2 * one.scaleY }, 600, 'Quad.easeOut');
    rejoice(stage, [one]);
  };
  return { card, go };
}
