// The ways in which games count tries and seconds for their reports. They must stay as they are, so that new reports
// can be compared with old ones.

/** How many tries a wrong answer counts for, and a right one. */
type TriesFor = readonly [wrong: number, right: number];

export interface TallyRules {
  answer: TriesFor;
  /** The same for a step on the way to the answer. */
  step?: TriesFor;
  /** Each piece that the child picks up is a try. */
  pieces?: true;
  /** The seconds end when the first piece is picked up: only the time to think counts. */
  thinks?: true;
  /** Each question counts as so many scenes, and is reported under the number of the first one. */
  scenes?: number;
  /** The scene number of the first question, where the start of the game counts as a scene. */
  firstScene?: number;
  /** The demonstration counts as a scene, unless the child has skipped it. */
  countsDemonstration?: true;
  /**
   * After a wrong answer, a wrong step or either, a new scene begins: the seconds start again, and only this last try is kept.
   */
  restarts?: 'answer' | 'step' | 'both';
  /** A scene that begins because of `restarts` keeps the number of the one before. */
  keepsScene?: true;
  /** The pause between two questions belongs to the second one. */
  fromStar?: true;
  /** Milliseconds after a wrong answer that count neither for the question nor for the run. */
  standsStill?: number;
  /** Seconds that are added for the joy over a right answer. */
  joy?: number;
  /** The least number of seconds that is reported. */
  leastSeconds?: number;
}

const COUNTED = {
  all: { answer: [1, 1] },
  wrong: { answer: [1, 0] },
  right: { answer: [0, 1] },
} satisfies Record<string, TallyRules>;

/** The usual ways to count have names. Others are described by how they differ from `all`. */
export type Tries = keyof typeof COUNTED | Partial<TallyRules>;

export const tallyRulesOf = (tries: Tries): TallyRules =>
  typeof tries === 'string' ? COUNTED[tries] : { ...COUNTED.all, ...tries };
