// The types that describe a game: its states, its frame, its end and its places in the menus.
import type { Families } from '../app/pictures';
import type { AnyActivity } from '../games/activity';
import type { Spot } from '../maths/plane';
import type { Topic } from './topics';
import type { Tries } from './tries';

/** The picture of a tile. "mango" is "tile-mango" among the pictures of the menus. */
export type GamePicture = Tile<keyof Families['menus']['pictures']>;
type Tile<Key> = Key extends `tile-${infer Name}` ? Name : never;

/**
 * Pauses in milliseconds: after a right answer, after a wrong one, before the next question, and before the end. A level waits
 * longer as long as there is something to be seen.
 */
export interface Pauses {
  right: number;
  wrong: number;
  next: number;
  end: number;
}

/**
 * When a task is said by itself. 'always': each time it is asked. 'anew': unless the question before has asked the same.
 * 'once': once in a run, whatever its numbers. 'first': only in the first question.
 */
export type Speaks = 'always' | 'anew' | 'once' | 'first';

/** The setup of a level: what it plays, and how. The setups stand in the `levels.ts` of each family. */
export interface LevelSetup {
  /** Loads the activity when the state opens. */
  activity: () => Promise<AnyActivity>;
  /** How many questions it asks; 6 by default. */
  rounds?: number;
  /** The pauses that differ from those of its frame. */
  pause?: Partial<Pauses>;
  /** The way to count tries for the reports; by default each answer is one. */
  tries?: Tries;
  /** A wrong answer leaves the question open, even in a challenge. With 'anew' it is then laid out again. */
  staysOpen?: true | 'anew';
  /** By default 'always' in grades 1 to 5 and 'anew' in grades 6 to 8. The first question of a state is always said. */
  speaks?: Speaks;
  /** The task is said to its end after a wrong answer, or after any. By default an answer cuts it off. */
  speaksOn?: 'wrong' | 'always';
  /**
   * The steps that the hand shows in every question; 'always' means all of them. By default it shows a step only when it comes
   * for the first time.
   */
  points?: 'always' | readonly string[];
  /**
   * The only thing that explains a game of grades 6 to 8: its demonstration, the bulb, or the game itself. By default there are
   * both a demonstration and the bulb.
   */
  explainedBy?: 'demonstration' | 'bulb' | 'itself';
  /** The number under which a challenge level reports its questions; 1 by default. */
  number?: string;
  /** The whole game is reported as a single answer, once its last question is answered. */
  reports?: 'once';
  /**
   * The number of stars in the bar, if it is not that of the questions. When all are won, the bar starts with empty ones again.
   * A report counts the questions of one row of stars as one scene, and adds up their tries.
   */
  starRow?: number;
  /** The state that "next" opens after the end. By default it is the game of the next tile. `false`: there is no "next". */
  leadsTo?: string | false;
  /** 'fresh': all wands can be used again from this level on. 'none': this level has none. */
  wands?: 'fresh' | 'none';
  /** Milliseconds from the tap on replay to the first level. Stands in the setup of the last level. */
  replayAfter?: number;
}

/** A level as the tables of games know it: by the name of its state. */
export interface LevelName<State extends string = string> {
  state: State;
}

/** A level with what it plays. */
export type GameLevel = LevelName & LevelSetup;

/** The practice menus: one for each domain of a grade. */
export type DomainScreen =
  | `grade${1 | 2 | 3 | 4 | 5}${'NumberSense' | 'Measurement' | 'Shapes' | 'NumberOperation'}`
  | `grade${4 | 5}DataHandling`
  | `grade${6 | 7 | 8}${'NumberSystems' | 'Algebra' | 'Geometry'}`;

/** The challenge menus: one for each concept. */
export type ConceptScreen =
  `numbersense${1 | 2 | 3 | 4 | 5 | 6 | 7}` | `numberoperation${1 | 2 | 3 | 4}` | `measurement${1 | 2 | 3 | 4}`;

/** The place of a game's tile in the practice menus, and the demonstration that it opens there. */
export interface MenuPlace {
  screen: DomainScreen;
  topic: Topic;
  /** The key of the tile's number in the menu texts. Without one, the menu counts the tiles of the topic. */
  number?: string;
  demo?: Demo;
}

/** A demonstration before a game. Its voices come with the video. */
export interface Demo {
  /** The path of the video below the content root. */
  video: string;
  rate: number;
  /** Milliseconds after which the skip arrow appears. */
  skipAfter: number;
  /** The place of the skip arrow; in the bar by default. */
  skipAt?: Spot;
}

interface AnyGame<State extends LevelName> {
  /** The telemetry id. A game without one reports nothing. */
  id: string;
  levels: readonly State[];
  /** The picture of its tiles. */
  picture: GamePicture;
  places?: readonly MenuPlace[];
}

export type Strand = `Number Systems${'' | 'G7' | 'G8'}` | `Algebra${'' | 'G7' | 'G8'}` | `Geometry${'' | 'G7' | 'G8'}`;

export interface PracticeGame<State extends LevelName = GameLevel> extends AnyGame<State> {
  frame: 'practice';
  /** The state that follows the last level; as a rule the end of this game. */
  end: string;
}

export interface ChallengeGame<State extends LevelName = GameLevel> extends AnyGame<State> {
  frame: 'challenge';
  /** The concept screen that the game returns to. */
  concept: ConceptScreen;
  /** The name under which the phone stores the child's progress. */
  key: string;
  /** The keys of the games that open when this one is played without a miss. */
  opens: readonly string[];
  domain: 'numbersense' | 'numberoperation' | 'measurement';
  /** The demonstration before the first level. */
  demo?: Demo;
}

export interface SeniorGame<State extends LevelName = GameLevel> extends AnyGame<State> {
  frame: 'senior';
  /** The menu that the score screen's home button opens. */
  strand: Strand;
  /** The state that shows the demonstration, if it has one of its own. */
  demoState?: string;
  /** The demonstration has an arrow that leads back to the menu. */
  demoBack?: boolean;
}

export type Game<State extends LevelName = GameLevel> = PracticeGame<State> | ChallengeGame<State> | SeniorGame<State>;
