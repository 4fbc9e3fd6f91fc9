// The games on counting and number sequences: what each one plays, where it stands in the menus and where it ends.
import type { ChallengeGame, ConceptScreen, Game, Level, Place, PracticeGame } from '../../catalogue/game';
import type { TilePicture } from '../../catalogue/tiles';

/** A practice game has one level, and an end of its own. */
const practice = (
  game: string,
  { picture, ...place }: Place & { picture: TilePicture },
  level: Omit<Level, 'state'> = {},
): PracticeGame => ({
  frame: 'practice',
  id: `unity${game}`,
  levels: [{ state: `unity${game}level1`, ...level }],
  end: `unity${game}Score`,
  picture,
  places: [place],
});

type Fetch = NonNullable<Level['activity']>;
const mangoes =
  (shown: 'voice' | 'card'): Fetch =>
  async () =>
    (await import('./mangoes')).mangoes(shown);

/** Number in the menu texts, picture of the tile, activity. */
const COUNTING: readonly (readonly [string, TilePicture, Fetch?])[] = [
  ['CountingIcecreams', 'ice-cream'],
  ['PluckingMangoes1', 'mango', mangoes('voice')],
  ['CountingFish', 'fish'],
  ['CountingFlowers', 'flower'],
  ['PluckingMangoes2', 'mango-tree', mangoes('card')],
  ['BurstingBubbles', 'bubble'],
  ['TracingNumbers', 'pencil'],
];

const counting = COUNTING.map(([number, picture, activity], i) =>
  practice(`1_${i + 1}`, { screen: 'grade1NumberSense', topic: 'numberTitle', number, picture }, { activity }),
);

const GRADES = [1, 2, 3] as const;
const SCREENS = { 1: 'grade1NumberSense', 2: 'grade2NumberSense', 3: 'grade3NumberOperation' } as const;

const CATERPILLARS = [
  'caterpillar-choice',
  'caterpillar-gap',
  'caterpillar-gaps',
  'caterpillar-pair',
  'caterpillar-last',
] as const;

/** The sequence games of a grade in the order of their tiles: five caterpillars, the puzzle, the five in another coat. */
const sequence = GRADES.flatMap(grade => {
  const place = (number: string, picture: TilePicture) => ({
    screen: SCREENS[grade],
    topic: 'sequenceTitle' as const,
    number,
    picture,
  });
  const games = [1, 2, 3, 4, 5];
  return [
    ...games.map(game =>
      practice(`2_${game}_${grade}`, place(`MrCaterpillar2_${game}_${grade}`, CATERPILLARS[game - 1])),
    ),
    practice(`2_6_${grade}`, place(`NumberPuzzle2_6_${grade}`, 'parcel')),
    ...games.map(game => practice(`2_${game}_${grade}a`, place(String(game + 6), `${CATERPILLARS[game - 1]}-pink`))),
    ...(grade === 3
      ? [practice('2_7_3', place('12', 'caterpillar-order')), practice('2_7_3a', place('13', 'caterpillar-order-pink'))]
      : []),
  ];
});

/** A challenge game is known by its strand and number: "NSSG" and "1.1" make the state sequence_NSSG_1_1level1. */
const challenge = (
  { strand, code, number, concept }: { strand: string; code: string; number: string; concept: ConceptScreen },
  picture: TilePicture,
  opens: string | undefined,
  levels: readonly Omit<Level, 'state' | 'hint'>[],
): ChallengeGame => {
  const key = (game: string) => `${strand}_${code}_${game.replace('.', '_')}`;
  return {
    frame: 'challenge',
    id: code + number,
    levels: levels.map((level, i) => ({
      state: `${key(number)}level${i + 1}`,
      hint: { code: code + number, scene: `level${i + 1}` },
      ...level,
    })),
    picture,
    concept,
    key: key(number),
    opens: opens ? [key(opens)] : [],
    domain: 'numbersense',
  };
};

const numbers = (number: string, picture: TilePicture, opens?: string) =>
  challenge({ strand: 'number', code: 'NSNG', number, concept: 'numbersense1' }, picture, opens, [
    { rounds: 4 },
    { rounds: 4 },
  ]);

const sequences = (number: string, picture: TilePicture, rounds: readonly number[], opens?: string) =>
  challenge(
    { strand: 'sequence', code: 'NSSG', number, concept: 'numbersense2' },
    picture,
    opens,
    rounds.map(count => ({ rounds: count })),
  );

export const rows: Game[] = [
  ...counting,
  ...sequence,
  numbers('1.1', 'mango', '2.1'),
  numbers('2.1', 'fish'),
  sequences('1.1', 'caterpillar-choice', [2, 4, 3], '2.1'),
  sequences('2.1', 'parcel', [3, 3, 3], '3.2'),
  sequences('3.2', 'caterpillar-gap', [2, 4, 3], '4.2'),
  sequences('4.2', 'caterpillar-pair', [3, 3, 3], '5.3'),
  sequences('5.3', 'caterpillar-last', [2, 4, 3], '6.3'),
  sequences('6.3', 'caterpillar-order', [3, 3, 3]),
];
