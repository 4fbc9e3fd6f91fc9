// What a game is: a row of data that names its states, its frame, its end and its places in the menus.
import type { GamePicture } from '../../content/menus/tiles';
import type { AnyActivity } from '../games/activity';
import type { Spot } from '../maths/plane';
import type { Topic } from './topics';
import type { Tries } from './tries';

/** Milliseconds: after a right and a wrong answer, then before the next question and before the end. */
export interface Pauses {
  right: number;
  wrong: number;
  next: number;
  end: number;
}

/**
 * When a task is said by itself: each time it is asked, only when the question before has not asked the same, once in a play,
 * whatever its numbers, or once in the first question and never later.
 */
export type Speaks = 'always' | 'anew' | 'once' | 'first';

/** What a state plays, as its family tells it. */
export interface LevelSetup {
  /** Fetched when the state opens. */
  activity: () => Promise<AnyActivity>;
  /** How many questions it asks; six as a rule. */
  rounds?: number;
  /** Where it takes its time otherwise than its frame. */
  pause?: Partial<Pauses>;
  /** What a report counts as tries; all answers as a rule. */
  tries?: Tries;
  /** A wrong answer leaves the question open, also where there is one try a question. It may be laid out anew. */
  staysOpen?: true | 'anew';
  /** Grades 1 to 5 speak always, grades 6 to 8 anew, and each state's first question in any case. */
  speaks?: Speaks;
  /** After a wrong answer, or after any, the task that is being said goes on; as a rule an answer stops it. */
  speaksOn?: 'wrong' | 'always';
  /** The hand shows all steps in every question, or these, not only where they come for the first time. */
  points?: 'always' | readonly string[];
  /**
   * What shows how a game of grades 6 to 8 goes, if not its demonstration and the bulb: one of them alone, or neither, as the
   * game does so itself.
   */
  explainedBy?: 'demonstration' | 'bulb' | 'itself';
  /** What a challenge level reports as the number of its questions; 1 as a rule. */
  number?: string;
  /** The whole game is reported as one answer, with the last one. */
  reports?: 'once';
  /** So many stars stand in the bar, if not one for each question: when all are won, the row empties for the next ones. To a
   *  report each row is one scene, whose tries add up. */
  starRow?: number;
  /** The state of the game that "next" opens after the end; that of the next tile as a rule. Some games offer none. */
  leadsTo?: string | false;
  /** All wands can be used again from here on; or this level offers none. */
  wands?: 'fresh' | 'none';
  /** Milliseconds from the tap on replay to the first level; told by the last one. */
  replayAfter?: number;
}

/** One state of a game, as a row names it. */
export interface Named<State extends string = string> {
  state: State;
}

/** The same with what it plays. */
export type GameLevel = Named & LevelSetup;

/** The practice menus: a column of topics for each domain of a grade. */
export type DomainScreen =
  | `grade${1 | 2 | 3 | 4 | 5}${'NumberSense' | 'Measurement' | 'Shapes' | 'NumberOperation'}`
  | `grade${4 | 5}DataHandling`
  | `grade${6 | 7 | 8}${'NumberSystems' | 'Algebra' | 'Geometry'}`;

/** The challenge menus: a path of games for each concept. */
export type ConceptScreen =
  `numbersense${1 | 2 | 3 | 4 | 5 | 6 | 7}` | `numberoperation${1 | 2 | 3 | 4}` | `measurement${1 | 2 | 3 | 4}`;

/** Where a game's tile stands in the practice menus, and the demonstration that it shows there. */
export interface MenuPlace {
  screen: DomainScreen;
  topic: Topic;
  /** The key of the tile's number in the menu texts, or the number itself. */
  number: string;
  demo?: Demo;
}

/** A demonstration before a game. Its voices come with the video. */
export interface Demo {
  /** Below the content root. */
  video: string;
  rate: number;
  /** When the skip arrow appears, in milliseconds. */
  skipAfter: number;
  /** Where it stands; in the bar as a rule. */
  skipAt?: Spot;
}

interface Row<State extends Named> {
  /** What the game reports to telemetry; a game without an id reports nothing. */
  id: string;
  levels: readonly State[];
  /** What tells the game in the menus, wherever it stands. */
  picture: GamePicture;
  places?: readonly MenuPlace[];
}

export type Strand = `Number Systems${'' | 'G7' | 'G8'}` | `Algebra${'' | 'G7' | 'G8'}` | `Geometry${'' | 'G7' | 'G8'}`;

export interface PracticeGame<State extends Named = GameLevel> extends Row<State> {
  frame: 'practice';
  /** The state that follows: the game's own end as a rule. */
  end: string;
}

export interface ChallengeGame<State extends Named = GameLevel> extends Row<State> {
  frame: 'challenge';
  /** The concept screen that the game returns to. */
  concept: ConceptScreen;
  /** Its name in the progress keys. */
  key: string;
  /** The keys of the games that a clean play opens. */
  opens: readonly string[];
  domain: 'numbersense' | 'numberoperation' | 'measurement';
  /** Plays before the first level. */
  demo?: Demo;
}

export interface SeniorGame<State extends Named = GameLevel> extends Row<State> {
  frame: 'senior';
  /** The menu that the score screen's home button opens. */
  strand: Strand;
  /** A state of its own for the demonstration, started before the first level. */
  demoState?: string;
  /** An arrow leads from the demonstration back to the menu. */
  demoBack?: boolean;
}

export type Game<State extends Named = GameLevel> = PracticeGame<State> | ChallengeGame<State> | SeniorGame<State>;
