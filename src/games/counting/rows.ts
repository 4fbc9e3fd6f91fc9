// The games on counting and number sequences: what each one plays, where it stands in the menus and where it ends.
import type { ChallengeGame, Game, Level, PracticeGame } from '../../catalogue/game';
import type { TilePicture } from '../../catalogue/tiles';
import type { Daytime, Missing } from './gaps';
import type { Kind } from './groups';
import type { Grade } from './sequences';

type Fetch = NonNullable<Level['activity']>;

// The activities, fetched when a game opens.
const groups =
  (shown: 'voice' | 'card', ...kinds: Kind[]): Fetch =>
  async () =>
    (await import('./groups')).groups(shown, ...kinds);
const mangoes =
  (shown: 'voice' | 'card'): Fetch =>
  async () =>
    (await import('./mangoes')).mangoes(shown);
const fish: Fetch = async () => (await import('./fish')).fish;
const bubbles: Fetch = async () => (await import('./bubbles')).bubbles;
const tracing: Fetch = async () => (await import('./tracing')).tracing;
const choice =
  (grade: Grade, ...sets: Daytime[]): Fetch =>
  async () =>
    (await import('./gaps')).choice(grade, ...sets);
const gaps =
  (grade: Grade, missing: Missing | Missing[], ...sets: Daytime[]): Fetch =>
  async () =>
    (await import('./gaps')).gaps(grade, missing, ...sets);
const inOrder =
  (set: Daytime): Fetch =>
  async () =>
    (await import('./gaps')).inOrder(set);
const street =
  (grade: Grade, light: 'on' | 'off'): Fetch =>
  async () =>
    (await import('./street')).street(grade, light);

type Place = NonNullable<PracticeGame['places']>[number];

/** A practice game has one level, and an end of its own. */
const practice = (game: string, place: Place, picture: TilePicture, activity: Fetch): PracticeGame => ({
  frame: 'practice',
  id: `unity${game}`,
  levels: [{ state: `unity${game}level1`, activity }],
  end: `unity${game}Score`,
  picture,
  places: [place],
});

/** In the order of their tiles: the key of the tile's number, its picture, what is played. */
const COUNTING: readonly [string, TilePicture, Fetch, Partial<PracticeGame>?][] = [
  ['CountingIcecreams', 'ice-cream', groups('voice', 'ice-cream')],
  ['PluckingMangoes1', 'mango', mangoes('voice')],
  ['CountingFish', 'fish', fish],
  ['CountingFlowers', 'flower', groups('card', 'flower')],
  ['PluckingMangoes2', 'mango-tree', mangoes('card')],
  ['BurstingBubbles', 'bubble', bubbles],
  ['TracingNumbers', 'pencil', tracing, { pause: { wrong: 1000 } }],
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
    ['caterpillar-choice', choice(grade, set)],
    ['caterpillar-gaps', gaps(grade, 'row', set)],
    ['caterpillar-last', gaps(grade, SEVERAL[grade][set], set)],
    ['caterpillar-pair', gaps(grade, 'two', set)],
    ['caterpillar-gap', gaps(grade, 'one', set)],
  ] as const;

/** The sequence games of a grade in the order of their tiles: five by day, the street, the five in the evening. */
const sequences = GRADES.flatMap(grade => {
  const place = (number: string): Place => ({ screen: SCREENS[grade], topic: 'sequenceTitle', number });
  return [
    ...caterpillars(grade, 'day').map(([picture, activity], i) =>
      practice(`2_${i + 1}_${grade}`, place(`MrCaterpillar2_${i + 1}_${grade}`), picture, activity),
    ),
    practice(`2_6_${grade}`, place(`NumberPuzzle2_6_${grade}`), 'parcel', street(grade, 'on')),
    ...caterpillars(grade, 'evening').map(([picture, activity], i) =>
      practice(`2_${i + 1}_${grade}a`, place(String(i + 7)), `${picture}-pink`, activity),
    ),
    ...(grade === 3
      ? [
          practice('2_7_3', place('12'), 'caterpillar-order', inOrder('day')),
          practice('2_7_3a', place('13'), 'caterpillar-order-pink', inOrder('evening')),
        ]
      : []),
  ];
});

/** A challenge game is known by its strand and number: "NSSG" and "1.1" make the state sequence_NSSG_1_1level1. */
const challenge = (
  strand: 'number_NSNG' | 'sequence_NSSG',
  number: string,
  picture: TilePicture,
  levels: readonly (readonly [rounds: number, Fetch])[],
  opens?: string,
): ChallengeGame => {
  const key = (game: string) => `${strand}_${game.replace('.', '_')}`;
  const id = strand.split('_')[1] + number;
  return {
    frame: 'challenge',
    id,
    levels: levels.map(([rounds, activity], i) => ({
      state: `${key(number)}level${i + 1}`,
      activity,
      rounds,
      hint: { code: id, scene: `level${i + 1}` },
    })),
    picture,
    concept: strand === 'number_NSNG' ? 'numbersense1' : 'numbersense2',
    key: key(number),
    opens: opens ? [key(opens)] : [],
    domain: 'numbersense',
  };
};

const things: Kind[] = ['ice-cream', 'flower', 'ball'];
/** Choose a number, put four in order, find several. */
const found = (number: string, grade: Grade, several: Missing[], opens: string) =>
  challenge(
    'sequence_NSSG',
    number,
    'caterpillar-choice',
    [
      [2, choice(grade, 'day', 'evening')],
      [4, gaps(grade, 'row', 'day', 'evening')],
      [3, gaps(grade, several, 'day', 'evening')],
    ],
    opens,
  );
/** Find two numbers, find one, bring parcels to a dark street. */
const sent = (number: string, grade: Grade, opens?: string) =>
  challenge(
    'sequence_NSSG',
    number,
    'caterpillar-pair',
    [
      [3, gaps(grade, 'two', 'day', 'evening')],
      [3, gaps(grade, 'one', 'day', 'evening')],
      [3, street(grade, 'off')],
    ],
    opens,
  );

export const rows: Game[] = [
  ...counting,
  ...sequences,
  challenge(
    'number_NSNG',
    '1.1',
    'ice-cream',
    [
      [4, groups('voice', ...things)],
      [4, mangoes('voice')],
    ],
    '2.1',
  ),
  challenge('number_NSNG', '2.1', 'fish', [
    [4, fish],
    [4, mangoes('card')],
  ]),
  found('1.1', 1, ['three'], '2.1'),
  sent('2.1', 1, '3.2'),
  found('3.2', 2, ['four', 'three'], '4.2'),
  sent('4.2', 2, '5.3'),
  found('5.3', 3, ['five'], '6.3'),
  sent('6.3', 3),
];
