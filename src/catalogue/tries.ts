// What a report counts as tries. The kinds come from the games: reports of long ago must stay comparable with new ones.

/** How many tries a wrong one is, and a right one. */
type Each = readonly [wrong: number, right: number];

export interface TallyRules {
  answer: Each;
  /** A step on the way to the answer. */
  step?: Each;
  /** Each piece that is taken up is a try. */
  pieces?: true;
  /** The seconds are the time to think: they end when the first piece is taken up. */
  thinks?: true;
  /** Each question lays out so many scenes and is reported as the first of them. */
  scenes?: number;
  /** The scene of the first question, where the game's start counts as one too. */
  firstScene?: number;
  /** The demonstration is a scene before it, unless the child has skipped it. */
  countsDemonstration?: true;
  /**
   * After a wrong answer, a wrong step or both the scene counts as a new one: its seconds begin again, and of the tries only
   * this one counts on.
   */
  restarts?: 'answer' | 'step' | 'both';
  /** The scene keeps its number then. */
  keepsScene?: true;
  /** The seconds begin with the star before: the pause between two questions belongs to the second one. */
  fromStar?: true;
  /** After a wrong answer the play clock and the seconds stand still for so many milliseconds. */
  standsStill?: number;
  /** The joy over the right answer counts as well: so many seconds more. */
  joy?: number;
  /** An answer took so many seconds at least. */
  leastSeconds?: number;
}

const COUNTED = {
  all: { answer: [1, 1] },
  wrong: { answer: [1, 0] },
  right: { answer: [0, 1] },
} satisfies Record<string, TallyRules>;

/** What most states count has a name. The others tell what they count otherwise than `all`. */
export type Tries = keyof typeof COUNTED | Partial<TallyRules>;

export const tallyRulesOf = (tries: Tries): TallyRules =>
  typeof tries === 'string' ? COUNTED[tries] : { ...COUNTED.all, ...tries };
