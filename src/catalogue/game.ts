// What a game is: a row of data that names its activities, its frame, its end and its places in the menus.
import type { TilePicture } from '../../content/menus/tiles';
import type { AnyActivity } from '../levels/activity';
import type { Topic } from './topics';

/** Milliseconds: after a right and a wrong answer, then before the next question and before the end. */
export interface Pauses {
  right: number;
  wrong: number;
  next: number;
  end: number;
}

/** One state of a game. */
export interface Level {
  state: string;
  /** Fetched when the state opens. A level without an activity is not built yet. */
  activity?: () => Promise<AnyActivity>;
  /** How many questions it asks; six as a rule. */
  rounds?: number;
  /** Where this level takes its time otherwise than the rest of the game. */
  pause?: Partial<Pauses>;
}

/** The practice menus: a column of topics for each domain of a grade. */
export type DomainScreen =
  | `grade${1 | 2 | 3 | 4 | 5}${'NumberSense' | 'Measurement' | 'Shapes' | 'NumberOperation'}`
  | `grade${4 | 5}DataHandling`
  | `grade${6 | 7 | 8}${'NumberSystems' | 'Algebra' | 'Geometry'}`;

/** The challenge menus: a path of games for each concept. */
export type ConceptScreen =
  `numbersense${1 | 2 | 3 | 4 | 5 | 6 | 7}` | `numberoperation${1 | 2 | 3 | 4}` | `measurement${1 | 2 | 3 | 4}`;

/** Where a game's tile stands in the practice menus, and the demonstration that it shows there. */
export interface Place {
  screen: DomainScreen;
  topic: Topic;
  /** The key of the tile's number in the menu texts, or the number itself. */
  number: string;
  demo?: Demo;
}

/** A demonstration before a game. Its voices come with the video; without a video the game starts at once. */
export interface Demo {
  /** Below the content root. */
  video: string;
  rate: number;
  /** When the skip arrow appears, in milliseconds. */
  skipAfter: number;
}

interface Row {
  /** What the game reports to telemetry. */
  id: string;
  levels: readonly Level[];
  /** What tells the game in the menus, wherever it stands. */
  picture: TilePicture;
  places?: readonly Place[];
  pause?: Partial<Pauses>;
  /**
   * Which tries a report counts: all of them, the wrong ones, just the right one, or the pieces that were taken up. With
   * pieces its seconds are the time to think: they end when the first is taken up.
   */
  tries?: 'all' | 'wrong' | 'right' | 'pieces';
  /** After a wrong answer the scene stays as the child left it, or is built anew. */
  afterWrong?: 'keep' | 'rebuild';
}

export type Strand = `Number Systems${'' | 'G7' | 'G8'}` | `Algebra${'' | 'G7' | 'G8'}` | `Geometry${'' | 'G7' | 'G8'}`;

export interface PracticeGame extends Row {
  frame: 'practice';
  /** The game's own end state. */
  end: string;
}

export interface ChallengeGame extends Row {
  frame: 'challenge';
  /** The concept screen that the game returns to. */
  concept: ConceptScreen;
  /** Its name in the progress keys. */
  key: string;
  /** The keys of the games that a clean play opens. */
  opens: readonly string[];
  domain: 'numbersense' | 'numberoperation' | 'measurement';
  /** Milliseconds from the tap on replay to the first level. */
  replayAfter?: number;
  /** Plays before the first level. */
  demo?: Demo;
}

export interface SeniorGame extends Row {
  frame: 'senior';
  /** The menu that the score screen's home button opens. */
  strand: Strand;
  /** A state of its own for the demonstration, started before the first level. */
  demoState?: string;
}

export type Game = PracticeGame | ChallengeGame | SeniorGame;
