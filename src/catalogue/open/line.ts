// Turns the lines of the tables in this folder into rows. A game that gets built moves with its line to its family's rows.
import type { TilePicture } from '../../../content/menus/tiles';
import type { ChallengeGame, ConceptScreen, Demo, DomainScreen, PracticeGame, SeniorGame, Strand } from '../game';
import type { Topic } from '../topics';

/** The states of a game: "name" + "level1" and so on; with a count of 0 the name itself. */
const levelsOf = (name: string, count = 1) =>
  count === 0 ? [{ state: name }] : Array.from({ length: count }, (_, i) => ({ state: `${name}level${i + 1}` }));

/** The tile's number, or the key of its number in the menu texts; with it the demonstration that plays before the game. */
type Tile = string | readonly [number: string, demo: Demo];

type PracticeLine = readonly [
  /** The states without "level1". */
  name: string,
  /** What it reports to telemetry. */
  id: string,
  picture: TilePicture,
  places: { readonly [screen in DomainScreen]?: Tile },
  /** How many states it has; one as a rule, 0 for a state without "level1". */
  levels?: number,
];

/** The practice games of a topic. */
export const practice = (topic: Topic, lines: readonly PracticeLine[]): PracticeGame[] =>
  lines.map(([name, id, picture, places, levels]) => ({
    frame: 'practice',
    id,
    levels: levelsOf(name, levels),
    end: `${name}Score`,
    picture,
    places: Object.entries(places).map(([screen, tile]) => {
      const [number, demo] = typeof tile === 'string' ? [tile] : tile;
      return { screen: screen as DomainScreen, topic, number, demo };
    }),
  }));

/** A demonstration: the name of its video, when it can be skipped, and how fast it runs. */
export const demo = (name: string, skipAfter: number, rate = 1): Demo => ({
  video: `assets/${name.startsWith('longdivision') ? 'newGames' : 'demoVideos'}/${name}.mp4`,
  skipAfter,
  rate,
});

type ChallengeLine = readonly [name: string, levels: number, picture: TilePicture, demo?: Demo];

/** The challenge games of a concept: each opens the next one. "length_MLG_1_1" reports itself as "MLG1.1". */
export const challenge = (concept: ConceptScreen, lines: readonly ChallengeLine[]): ChallengeGame[] =>
  lines.map(([name, levels, picture, demo], i) => {
    const [, code, game, grade] = name.split('_');
    return {
      frame: 'challenge',
      id: `${code}${game}.${grade}`,
      levels: levelsOf(name, levels),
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

type SeniorLine = readonly [
  name: string,
  picture: TilePicture,
  more?: {
    /** What it reports to telemetry; its name as a rule. */
    id?: string;
    demoState?: string;
    /** States that continue the first one. */
    next?: readonly string[];
  },
];

/** The games of a topic in grades 6 to 8; the tiles are numbered in the order of the lines. */
export function senior(strand: Strand, topic: Topic, lines: readonly SeniorLine[], first = 1): SeniorGame[] {
  const [, domain, grade = '6'] = strand.match(/^(.*?)(?:G([78]))?$/)!;
  const screen = `grade${grade}${domain.replace(' ', '')}` as DomainScreen;
  return lines.map(([name, picture, { id = name, demoState, next = [] } = {}], i) => ({
    frame: 'senior',
    id,
    levels: [name, ...next].map(part => ({ state: `${part}level1` })),
    picture,
    strand,
    demoState,
    places: [{ screen, topic, number: String(first + i) }],
  }));
}
