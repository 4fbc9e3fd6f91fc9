// Runners on a podium and trains on their platforms: the child puts them in the order of their times, from the first or from the
// last.
import { PALETTE } from '../../colours';
import { Slots } from '../../widgets/answers/slots';
import { Line } from '../../widgets/look/writing';
import { rejoice } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { different, muddled, type Random } from '../chance';
import { inDigits } from './colours';
import { along } from './rows';
import { at, type Time } from './time';

const RANKS = [
  { words: '1st', color: 0x3498db },
  { words: '2nd', color: 0xf39c12 },
  { words: '3rd', color: 0x2ecc71 },
  { words: '4th', color: 0x9b59b6 },
];

const RACES = {
  runner: { ground: 'playground', count: 3, pitch: 216, steps: 26, floor: 352 },
  train: { ground: 'station', count: 4, pitch: 196, steps: 0, floor: 306 },
} as const;
type Who = keyof typeof RACES;
/** The size of a frame with a runner or a train and its time, in pixels. */
const CARD = 160;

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
    const { ground, count, pitch, steps, floor } = RACES[who];
    stage.ground(ground);
    const xAt = (place: number) => along(480 + pitch * (place - (count - 1) / 2));
    const placeOf = (rank: number) => (from === 'first' ? rank : count - 1 - rank);

    const places = times.map((_, rank) => {
      const x = xAt(placeOf(rank));
      const top = 246 + steps * rank;
      stage.rect(x, (top + floor) / 2, pitch - 10, floor - top, RANKS[rank].color, 12);
      stage.text(x, top + 26, RANKS[rank].words, { size: 32, color: PALETTE.paper });
      const open = stage.rect(x, top - 88, 166, 166, PALETTE.paper, 24).setAlpha(0.55);
      return open.setStrokeStyle(6, RANKS[rank].color).setName(`place of the ${RANKS[rank].words}`);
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
