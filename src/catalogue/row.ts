// Turns the rows of the catalogue into games. Their order is that of the tiles, and says which game opens which.
import type { Spot } from '../maths/plane';
import type {
  ChallengeGame,
  ConceptScreen,
  Demo,
  DomainScreen,
  GamePicture,
  LevelName,
  PracticeGame,
  SeniorGame,
  Strand,
} from './game';
import type { Topic } from './topics';

/** How many states a game has. With 0 it has one, whose name doesn't end in "level1". */
type LevelCount = 0 | 1 | 2 | 3 | 5;
type LevelNumbers = { 1: 1; 2: 1 | 2; 3: 1 | 2 | 3; 5: 1 | 2 | 3 | 4 | 5 };
/** "unity1_1" plays in the state "unity1_1level1". */
type StateOf<Name extends string, N extends LevelCount = 1> = N extends keyof LevelNumbers
  ? `${Name}level${LevelNumbers[N]}`
  : Name;

function levelsOf<Name extends string, N extends LevelCount>(name: Name, count: N): LevelName<StateOf<Name, N>>[] {
  const states = count === 0 ? [name] : Array.from({ length: count }, (_, i) => `${name}level${i + 1}`);
  return states.map(state => ({ state: state as StateOf<Name, N> }));
}

/**
 * The key of a tile's number in the menu texts, or `true` if the menu counts; and the demonstration that plays before the game, if
 * there is one.
 */
type Tile = true | string | readonly [number: true | string, demo: Demo];

type PracticeRow = readonly [
  /** The name of its states, without "level1". */
  name: string,
  /** The game's telemetry id. */
  id: string,
  picture: GamePicture,
  places: { readonly [screen in DomainScreen]?: Tile },
  /** The number of states; 1 by default. */
  levels?: LevelCount,
];

type PracticeState<Row> = Row extends readonly [
  infer Name extends string,
  unknown,
  unknown,
  unknown,
  infer N extends LevelCount,
]
  ? StateOf<Name, N>
  : Row extends readonly [infer Name extends string, ...unknown[]]
    ? StateOf<Name>
    : never;

/** Makes the practice games of a topic. */
export const practice = <const Rows extends readonly PracticeRow[]>(topic: Topic, rows: Rows) =>
  rows.map(
    ([name, id, picture, places, levels = 1]): PracticeGame<LevelName<PracticeState<Rows[number]>>> => ({
      frame: 'practice',
      id,
      levels: levelsOf(name, levels) as LevelName<PracticeState<Rows[number]>>[],
      end: `${name}Score`,
      picture,
      places: Object.entries(places).map(([screen, tile]) => {
        const [number, demo] = typeof tile === 'object' ? tile : [tile];
        return { screen: screen as DomainScreen, topic, number: number === true ? undefined : number, demo };
      }),
    }),
  );

/** Describes a demonstration. It can be skipped after `skipAfter` milliseconds; a `rate` of 0.5 plays it at half its speed. */
export const demo = (name: string, skipAfter: number, rate = 1, skipAt?: Spot): Demo => ({
  video: `assets/${name.startsWith('longdivision') ? 'newGames' : 'demoVideos'}/${name}.mp4`,
  skipAfter,
  rate,
  skipAt,
});

type ChallengeRow = readonly [name: string, levels: LevelCount, picture: GamePicture, demo?: Demo];
type ChallengeState<Row> = Row extends readonly [infer Name extends string, infer N extends LevelCount, ...unknown[]]
  ? StateOf<Name, N>
  : never;

/** Makes the challenge games of a concept. Each opens the next one. The telemetry id of "length_MLG_1_1" is "MLG1.1". */
export const challenge = <const Rows extends readonly ChallengeRow[]>(concept: ConceptScreen, rows: Rows) =>
  rows.map(([name, levels, picture, demonstration], i): ChallengeGame<LevelName<ChallengeState<Rows[number]>>> => {
    const [, code, game, grade] = name.split('_');
    return {
      frame: 'challenge',
      id: `${code}${game}.${grade}`,
      levels: levelsOf(name, levels) as LevelName<ChallengeState<Rows[number]>>[],
      picture,
      concept,
      key: progressKey(name),
      opens: rows.slice(i + 1, i + 2).map(([next]) => progressKey(next)),
      domain: concept.slice(0, -1) as ChallengeGame['domain'],
      demo: demonstration,
    };
  });

/** Returns the key of a game's progress. Subtraction games have another code there than in their states. */
const progressKey = (name: string) => name.replace('subtraction_NOAG', 'subtraction_NOSG');

interface SeniorOptions {
  /** The game's telemetry id; its name by default. */
  id?: string;
  demoState?: string;
  demoBack?: boolean;
  /** The states after the first one, without "level1". */
  next?: readonly string[];
}

type SeniorRow = readonly [name: string, picture: GamePicture, more?: SeniorOptions];
type SeniorState<Row> = Row extends readonly [
  infer Name extends string,
  unknown,
  { next: readonly (infer Next extends string)[] },
]
  ? StateOf<Name | Next>
  : Row extends readonly [infer Name extends string, ...unknown[]]
    ? StateOf<Name>
    : never;

/** Makes the games of a topic in grades 6 to 8. */
export function senior<const Rows extends readonly SeniorRow[]>(
  grade: 6 | 7 | 8,
  domain: 'Number Systems' | 'Algebra' | 'Geometry',
  topic: Topic,
  rows: Rows,
) {
  const screen = `grade${grade}${domain.replace(' ', '')}` as DomainScreen;
  const strand: Strand = grade === 6 ? domain : `${domain}G${grade}`;
  return rows.map(
    ([name, picture, { id = name, demoState, demoBack, next = [] } = {}]): SeniorGame<
      LevelName<SeniorState<Rows[number]>>
    > => ({
      frame: 'senior',
      id,
      levels: [name, ...next].flatMap(part => levelsOf(part, 1)) as LevelName<SeniorState<Rows[number]>>[],
      picture,
      strand,
      demoState,
      demoBack,
      places: [{ screen, topic }],
    }),
  );
}
