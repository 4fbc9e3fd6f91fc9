// The games on counting and number sequences: what each one plays, where it stands in the menus and where it ends.
import type { ChallengeGame, Game, Level, PracticeGame } from '../../catalogue/game';
import type { TilePicture } from '../../catalogue/tiles';
import type { AnyActivity } from '../../levels/activity';
import type { Daytime, Missing } from './gaps';
import type { Grade } from './sequences';

type Activities = typeof import('./activities');

/** What a level plays; the code behind it is fetched when the level opens. */
const play = (choose: (all: Activities) => AnyActivity) => async () => choose(await import('./activities'));

type Play = ReturnType<typeof play>;
type Place = NonNullable<PracticeGame['places']>[number];

/** A practice game has one level, and an end of its own. */
const practice = (game: string, place: Place, picture: TilePicture, activity: Play): PracticeGame => ({
  frame: 'practice',
  id: `unity${game}`,
  levels: [{ state: `unity${game}level1`, activity }],
  end: `unity${game}Score`,
  picture,
  places: [place],
});

/** In the order of their tiles: the key of the tile's number, its picture, what is played. */
const COUNTING: readonly [string, TilePicture, Play, Partial<PracticeGame>?][] = [
  ['CountingIcecreams', 'ice-cream', play(all => all.groups('voice', 'ice-cream'))],
  ['PluckingMangoes1', 'mango', play(all => all.mangoes('voice'))],
  ['CountingFish', 'fish', play(all => all.fish)],
  ['CountingFlowers', 'flower', play(all => all.groups('card', 'flower'))],
  ['PluckingMangoes2', 'mango-tree', play(all => all.mangoes('card'))],
  ['BurstingBubbles', 'bubble', play(all => all.bubbles)],
  ['TracingNumbers', 'pencil', play(all => all.tracing), { pause: { wrong: 1000 } }],
];

const counting = COUNTING.map(([number, picture, activity, more], i) => ({
  ...practice(`1_${i + 1}`, { screen: 'grade1NumberSense', topic: 'numberTitle', number }, picture, activity),
  ...more,
}));

const GRADES = [1, 2, 3] as const;
const SCREENS = { 1: 'grade1NumberSense', 2: 'grade2NumberSense', 3: 'grade3NumberOperation' } as const;

/** How many numbers the third game of a grade hides, by day and in the evening. */
const SEVERAL = {
  1: { day: 'three', evening: 'three' },
  2: { day: 'four', evening: 'three' },
  3: { day: 'five', evening: 'five' },
} as const;

const caterpillars = (grade: Grade, set: Daytime) =>
  [
    ['caterpillar-choice', play(all => all.choice(grade, set))],
    ['caterpillar-gaps', play(all => all.gaps(grade, 'row', set))],
    ['caterpillar-several', play(all => all.gaps(grade, SEVERAL[grade][set], set))],
    ['caterpillar-pair', play(all => all.gaps(grade, 'two', set))],
    ['caterpillar-gap', play(all => all.gaps(grade, 'one', set))],
  ] as const;

/** The sequence games of a grade in the order of their tiles: five by day, the street, the five in the evening. */
const sequences = GRADES.flatMap(grade => {
  const place = (number: string): Place => ({ screen: SCREENS[grade], topic: 'sequenceTitle', number });
  return [
    ...caterpillars(grade, 'day').map(([picture, activity], i) =>
      practice(`2_${i + 1}_${grade}`, place(`MrCaterpillar2_${i + 1}_${grade}`), picture, activity),
    ),
    practice(
      `2_6_${grade}`,
      place(`NumberPuzzle2_6_${grade}`),
      'parcel',
      play(all => all.street(grade, 'on')),
    ),
    ...caterpillars(grade, 'evening').map(([picture, activity], i) =>
      practice(`2_${i + 1}_${grade}a`, place(String(i + 7)), `${picture}-pink`, activity),
    ),
    ...(grade === 3
      ? [
          practice(
            '2_7_3',
            place('12'),
            'caterpillar-order',
            play(all => all.inOrder('day')),
          ),
          practice(
            '2_7_3a',
            place('13'),
            'caterpillar-order-pink',
            play(all => all.inOrder('evening')),
          ),
        ]
      : []),
  ];
});

interface Chain {
  number: string;
  picture: TilePicture;
  /** The number of the game that a clean play opens. */
  opens?: string;
  replayAfter: number;
  levels: readonly Omit<Level, 'state' | 'hint'>[];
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
      hint: { code: id, scene: `level${i + 1}` },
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
