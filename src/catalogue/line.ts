// Turns the lines of the tables in "rows" into games. Tiles are numbered and games open one another by their neighbours.
import type { GamePicture } from '../../content/menus/tiles';
import type { Spot } from '../maths/plane';
import type { ChallengeGame, ConceptScreen, Demo, DomainScreen, Named, PracticeGame, SeniorGame, Strand } from './game';
import type { Topic } from './topics';

/** How many states a game has; with 0 its state is the bare name. */
type Count = 0 | 1 | 2 | 3 | 5;
type Numbers = { 1: 1; 2: 1 | 2; 3: 1 | 2 | 3; 5: 1 | 2 | 3 | 4 | 5 };
/** "unity1_1" plays in the state "unity1_1level1". */
type StateOf<Name extends string, N extends Count = 1> = N extends keyof Numbers ? `${Name}level${Numbers[N]}` : Name;

function levelsOf<Name extends string, N extends Count>(name: Name, count: N): Named<StateOf<Name, N>>[] {
  const states = count === 0 ? [name] : Array.from({ length: count }, (_, i) => `${name}level${i + 1}`);
  return states.map(state => ({ state: state as StateOf<Name, N> }));
}

/** The tile's number, or the key of its number in the menu texts; with it the demonstration that plays before the game. */
type Tile = string | readonly [number: string, demo: Demo];

type PracticeLine = readonly [
  /** The states without "level1". */
  name: string,
  /** What it reports to telemetry. */
  id: string,
  picture: GamePicture,
  places: { readonly [screen in DomainScreen]?: Tile },
  /** How many states it has; one as a rule. */
  levels?: Count,
];

type PracticeState<Line> = Line extends readonly [
  infer Name extends string,
  unknown,
  unknown,
  unknown,
  infer N extends Count,
]
  ? StateOf<Name, N>
  : Line extends readonly [infer Name extends string, ...unknown[]]
    ? StateOf<Name>
    : never;

/** The practice games of a topic. */
export const practice = <const Lines extends readonly PracticeLine[]>(topic: Topic, lines: Lines) =>
  lines.map(
    ([name, id, picture, places, levels = 1]): PracticeGame<Named<PracticeState<Lines[number]>>> => ({
      frame: 'practice',
      id,
      levels: levelsOf(name, levels) as Named<PracticeState<Lines[number]>>[],
      end: `${name}Score`,
      picture,
      places: Object.entries(places).map(([screen, tile]) => {
        const [number, demo] = typeof tile === 'string' ? [tile] : tile;
        return { screen: screen as DomainScreen, topic, number, demo };
      }),
    }),
  );

/** A demonstration: the name of its video, when and where it can be skipped, and how fast it runs. */
export const demo = (name: string, skipAfter: number, rate = 1, skipAt?: Spot): Demo => ({
  video: `assets/${name.startsWith('longdivision') ? 'newGames' : 'demoVideos'}/${name}.mp4`,
  skipAfter,
  rate,
  skipAt,
});

type ChallengeLine = readonly [name: string, levels: Count, picture: GamePicture, demo?: Demo];
type ChallengeState<Line> = Line extends readonly [infer Name extends string, infer N extends Count, ...unknown[]]
  ? StateOf<Name, N>
  : never;

/** The challenge games of a concept: each opens the next one. "length_MLG_1_1" reports itself as "MLG1.1". */
export const challenge = <const Lines extends readonly ChallengeLine[]>(concept: ConceptScreen, lines: Lines) =>
  lines.map(([name, levels, picture, demo], i): ChallengeGame<Named<ChallengeState<Lines[number]>>> => {
    const [, code, game, grade] = name.split('_');
    return {
      frame: 'challenge',
      id: `${code}${game}.${grade}`,
      levels: levelsOf(name, levels) as Named<ChallengeState<Lines[number]>>[],
      picture,
      concept,
      key: progressKey(name),
      opens: lines.slice(i + 1, i + 2).map(([next]) => progressKey(next)),
      domain: concept.slice(0, -1) as ChallengeGame['domain'],
      demo,
    };
  });

/** The subtraction games keep their progress under another code than their states have. */
const progressKey = (name: string) => name.replace('subtraction_NOAG', 'subtraction_NOSG');

interface More {
  /** What it reports to telemetry; its name as a rule. */
  id?: string;
  demoState?: string;
  demoBack?: boolean;
  /** States that continue the first one. */
  next?: readonly string[];
}

type SeniorLine = readonly [name: string, picture: GamePicture, more?: More];
type SeniorState<Line> = Line extends readonly [
  infer Name extends string,
  unknown,
  { next: readonly (infer Next extends string)[] },
]
  ? StateOf<Name | Next>
  : Line extends readonly [infer Name extends string, ...unknown[]]
    ? StateOf<Name>
    : never;

/** The games of a topic in grades 6 to 8; the tiles are numbered in the order of the lines. */
export function senior<const Lines extends readonly SeniorLine[]>(
  grade: 6 | 7 | 8,
  domain: 'Number Systems' | 'Algebra' | 'Geometry',
  topic: Topic,
  lines: Lines,
) {
  const screen = `grade${grade}${domain.replace(' ', '')}` as DomainScreen;
  const strand: Strand = grade === 6 ? domain : `${domain}G${grade}`;
  return lines.map(
    (
      [name, picture, { id = name, demoState, demoBack, next = [] } = {}],
      i,
    ): SeniorGame<Named<SeniorState<Lines[number]>>> => ({
      frame: 'senior',
      id,
      levels: [name, ...next].flatMap(part => levelsOf(part, 1)) as Named<SeniorState<Lines[number]>>[],
      picture,
      strand,
      demoState,
      demoBack,
      places: [{ screen, topic, number: String(i + 1) }],
    }),
  );
}
