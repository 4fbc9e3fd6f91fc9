// What a game is: a row of data that names its activities, its frame, its end and its places in the menus.
import type { Activity } from '../levels/activity';

// biome-ignore lint/suspicious/noExplicitAny: rows hold activities of every kind of question
export type AnyActivity = Activity<any, any>;

/** One state of a game. */
export interface Level {
  state: string;
  /** Fetched when the state opens. A level without an activity is not built yet. */
  activity?: () => Promise<AnyActivity>;
  /** How many questions it asks; six as a rule. */
  rounds?: number;
  /** The name under which its hints are known: game code and scene. */
  hint?: { code: string; scene: string };
}

/** Where a game's tile stands, and what its demonstration does there. */
export interface Place {
  /** The menu's state, such as "grade1NumberSense". */
  screen: string;
  /** The topic box on that screen: the key of its title in the menu texts. */
  topic: string;
  /** The key of the tile's number in the menu texts, or the number itself. */
  number: string;
  /** The key of the tile's picture. */
  picture: string;
  demo?: Partial<Demo>;
}

/** A demonstration before a game: a video and voices at their times. */
export interface Demo {
  /** Below the content root. */
  video: string;
  rate: number;
  /** Codes of the voices, each with its milliseconds after the first. */
  voices: readonly (readonly [code: string, after: number])[];
  /** When the skip arrow appears, in milliseconds. */
  skipAfter: number;
}

interface Row {
  /** What the game reports to telemetry. */
  id: string;
  levels: readonly Level[];
  places?: readonly Place[];
  /** Milliseconds between the verdict and what follows. */
  pause?: { right?: number; wrong?: number };
  /** Which tries a report counts: all of them, the wrong ones, or just the right one. */
  tries?: 'all' | 'wrong' | 'right';
  /** After a wrong answer the scene stays as the child left it, or is built anew. */
  afterWrong?: 'keep' | 'rebuild';
}

export type Strand =
  | `Number Systems${'' | 'G7' | 'G8'}`
  | `Algebra${'' | 'G7' | 'G8'}`
  | `Geometry${'' | 'G7' | 'G8'}`;

export interface PracticeGame extends Row {
  frame: 'practice';
  /** The game's own end state. */
  end: string;
}

export interface ChallengeGame extends Row {
  frame: 'challenge';
  /** The concept screen that the game returns to. */
  concept: string;
  /** Its name in the progress keys. */
  key: string;
  /** The keys of the games that a clean play opens. */
  opens: readonly string[];
  domain: 'numbersense' | 'numberoperation' | 'measurement';
}

export interface SeniorGame extends Row {
  frame: 'senior';
  /** The menu that the score screen's home button opens. */
  strand: Strand;
  /** A state of its own for the demonstration, started before the first level. */
  demoState?: string;
}

export type Game = PracticeGame | ChallengeGame | SeniorGame;
