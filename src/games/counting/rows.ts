// The games on counting and number sequences: what each one plays, where it stands in the menus and where it ends.
import type { TilePicture } from '../../../content/menus/tiles';
import type { ChallengeGame, Game, Level, PracticeGame } from '../../catalogue/game';
import type { AnyActivity } from '../../levels/activity';
import type { Daytime, Missing } from './gaps';
import type { Grade } from './sequences';

type Activities = typeof import('./activities');

/** What a level plays; the code behind it is fetched when the level opens. */
const play = (choose: (all: Activities) => AnyActivity) => async () => choose(await import('./activities'));

/** What tells a practice game from the others. */
type Told = Pick<PracticeGame, 'picture' | 'tries' | 'pause'> & { activity: ReturnType<typeof play> };
type Place = NonNullable<PracticeGame['places']>[number];

/** A practice game has one level, and an end of its own. */
const practice = (game: string, place: Place, { activity, ...told }: Told): PracticeGame => ({
  frame: 'practice',
  id: `unity${game}`,
  levels: [{ state: `unity${game}level1`, activity }],
  end: `unity${game}Score`,
  places: [place],
  ...told,
});

/** By the keys of their numbers on the tiles. */
const COUNTING: Record<string, Told> = {
  CountingIcecreams: { picture: 'ice-cream', activity: play(all => all.groups('voice', 'ice-cream')) },
  PluckingMangoes1: { picture: 'mango', activity: play(all => all.mangoes('voice')) },
  CountingFish: { picture: 'fish', activity: play(all => all.fish) },
  CountingFlowers: { picture: 'flower', activity: play(all => all.groups('card', 'flower')) },
  PluckingMangoes2: { picture: 'mango-tree', activity: play(all => all.mangoes('card')) },
  BurstingBubbles: { picture: 'bubble', activity: play(all => all.bubbles) },
  TracingNumbers: { picture: 'pencil', activity: play(all => all.tracing), pause: { wrong: 1000 } },
};

const counting = Object.entries(COUNTING).map(([number, told], i) =>
  practice(`1_${i + 1}`, { screen: 'grade1NumberSense', topic: 'numberTitle', number }, told),
);

const GRADES = [1, 2, 3] as const;
const SCREENS = { 1: 'grade1NumberSense', 2: 'grade2NumberSense', 3: 'grade3NumberOperation' } as const;

/** How many numbers the third game of a grade hides, by day and in the evening. */
const SEVERAL = {
  1: { day: 'three', evening: 'three' },
  2: { day: 'four', evening: 'three' },
  3: { day: 'five', evening: 'five' },
} as const;

/** The caterpillars are green by day and pink in the evening, on their tiles too. */
const COLOURS = { day: '', evening: '-pink' } as const;

const caterpillars = (grade: Grade, set: Daytime): Told[] => {
  const colour = COLOURS[set];
  const tries = 'pieces';
  return [
    { picture: `caterpillar-choice${colour}`, activity: play(all => all.choice(grade, set)) },
    { picture: `caterpillar-gaps${colour}`, activity: play(all => all.gaps(grade, 'row', set)), tries },
    {
      picture: `caterpillar-several${colour}`,
      activity: play(all => all.gaps(grade, SEVERAL[grade][set], set)),
      tries,
    },
    { picture: `caterpillar-pair${colour}`, activity: play(all => all.gaps(grade, 'two', set)), tries },
    { picture: `caterpillar-gap${colour}`, activity: play(all => all.gaps(grade, 'one', set)), tries },
  ];
};

const ordering = (set: Daytime): Told => ({
  picture: `caterpillar-order${COLOURS[set]}`,
  activity: play(all => all.inOrder(set)),
  tries: 'pieces',
});

/** The sequence games of a grade in the order of their tiles: five by day, the street, the five in the evening. */
const sequences = GRADES.flatMap(grade => {
  const place = (number: string): Place => ({ screen: SCREENS[grade], topic: 'sequenceTitle', number });
  const street: Told = { picture: 'parcel', activity: play(all => all.street(grade, 'on')) };
  return [
    ...caterpillars(grade, 'day').map((told, i) =>
      practice(`2_${i + 1}_${grade}`, place(`MrCaterpillar2_${i + 1}_${grade}`), told),
    ),
    practice(`2_6_${grade}`, place(`NumberPuzzle2_6_${grade}`), street),
    ...caterpillars(grade, 'evening').map((told, i) => practice(`2_${i + 1}_${grade}a`, place(String(i + 7)), told)),
    ...(grade === 3
      ? [practice('2_7_3', place('12'), ordering('day')), practice('2_7_3a', place('13'), ordering('evening'))]
      : []),
  ];
});

interface Chain {
  number: string;
  picture: TilePicture;
  /** The number of the game that a clean play opens. */
  opens?: string;
  replayAfter: number;
  levels: readonly Omit<Level, 'state'>[];
}

/** A challenge game is known by its strand and number: "NSSG" and "1.1" make the state sequence_NSSG_1_1level1. */
function challenge(strand: 'number_NSNG' | 'sequence_NSSG', { number, opens, levels, ...row }: Chain): ChallengeGame {
  const key = (game: string) => `${strand}_${game.replace('.', '_')}`;
  const id = strand.split('_')[1] + number;
  return {
    frame: 'challenge',
    id,
    levels: levels.map((level, i) => ({
      state: `${key(number)}level${i + 1}`,
      ...level,
    })),
    concept: strand === 'number_NSNG' ? 'numbersense1' : 'numbersense2',
    key: key(number),
    opens: opens ? [key(opens)] : [],
    domain: 'numbersense',
    ...row,
  };
}

const numbers = [
  challenge('number_NSNG', {
    number: '1.1',
    opens: '2.1',
    picture: 'ice-cream',
    replayAfter: 3000,
    levels: [
      {
        rounds: 4,
        activity: play(all => all.groups('voice', 'ice-cream', 'flower', 'ball')),
        pause: { wrong: 2200, next: 0 },
      },
      { rounds: 4, activity: play(all => all.mangoes('voice')), pause: { right: 2500, next: 0 } },
    ],
  }),
  challenge('number_NSNG', {
    number: '2.1',
    picture: 'fish',
    replayAfter: 3500,
    levels: [
      { rounds: 4, activity: play(all => all.fish), pause: { wrong: 2200, next: 0 } },
      { rounds: 4, activity: play(all => all.mangoes('card')), pause: { right: 2500, next: 0 } },
    ],
  }),
];

type Course = Omit<Chain, 'picture' | 'levels'> & { grade: Grade; pause?: Level['pause'] };

/** Choose a number, put four in order, find several. The pause is that of the choice. */
const chooseAndFind = ({ grade, pause, several, ...chain }: Course & { several: Missing | Missing[] }) =>
  challenge('sequence_NSSG', {
    ...chain,
    picture: 'caterpillar-choice',
    levels: [
      { rounds: 2, activity: play(all => all.choice(grade, 'day', 'evening')), pause },
      { rounds: 4, activity: play(all => all.gaps(grade, 'row', 'day', 'evening')) },
      { rounds: 3, activity: play(all => all.gaps(grade, several, 'day', 'evening')) },
    ],
  });

/** Find two numbers, find one, bring parcels to a dark street. The pause is that of the street. */
const findAndBring = ({ grade, pause, ...chain }: Course) =>
  challenge('sequence_NSSG', {
    ...chain,
    picture: 'caterpillar-pair',
    levels: [
      { rounds: 3, activity: play(all => all.gaps(grade, 'two', 'day', 'evening')) },
      { rounds: 3, activity: play(all => all.gaps(grade, 'one', 'day', 'evening')) },
      { rounds: 3, activity: play(all => all.street(grade, 'off')), pause },
    ],
  });

const LONG = { wrong: 2000, next: 0 };
const SHORT = { right: 1000, wrong: 500, next: 0 };

export const rows: Game[] = [
  ...counting,
  ...sequences,
  ...numbers,
  chooseAndFind({ number: '1.1', grade: 1, several: 'three', opens: '2.1', replayAfter: 3000, pause: LONG }),
  findAndBring({ number: '2.1', grade: 1, opens: '3.2', replayAfter: 3500 }),
  chooseAndFind({ number: '3.2', grade: 2, several: ['four', 'three'], opens: '4.2', replayAfter: 3500, pause: SHORT }),
  findAndBring({ number: '4.2', grade: 2, opens: '5.3', replayAfter: 3200, pause: { wrong: 1000 } }),
  chooseAndFind({ number: '5.3', grade: 3, several: 'five', opens: '6.3', replayAfter: 3000, pause: LONG }),
  findAndBring({ number: '6.3', grade: 3, replayAfter: 3000, pause: { wrong: 1000 } }),
];
