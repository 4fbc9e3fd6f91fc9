// The child's own progress: which games it has played, how long, and how many answers it gave. Each edition keeps it on the phone.
import { session } from '../app/session';
import type { Statement } from '../device/database';
import { Store } from './store';

interface PlayedGame {
  gameId: string;
  grade: string | number;
  /** The strand, such as "Algebra" or "GeometryG7". */
  microConcept: string;
  /** The topic within the grade, such as "Integers". */
  gradeTopics: string;
}

/** A game as the progress screens tell of it. */
export interface Played {
  gameId: string;
  seconds: number;
  answers: number;
}

/** A step that was released is never changed: a new column is a new step at the end. */
const STEPS = [
  `CREATE TABLE IF NOT EXISTS UserProgress (id INTEGER PRIMARY KEY AUTOINCREMENT, deviceId TEXT, grade TEXT,
    microConcept TEXT, gradeTopics TEXT, gameId TEXT, totalLearingTimeinHrs TEXT, totalLearingTimeinMins TEXT,
    totalLearingTimeinSecs TEXT, score INTEGER)`,
];

/** The columns of a game's time. */
export const TIMES = 'totalLearingTimeinHrs, totalLearingTimeinMins, totalLearingTimeinSecs';

const SECONDS = 'totalLearingTimeinHrs * 3600 + totalLearingTimeinMins * 60 + totalLearingTimeinSecs';

class LearningTime extends Store {
  protected override readonly opening = 'initialiseDB';

  constructor(label: string, databaseName: string) {
    super(label, databaseName, STEPS);
  }

  /** Adds whole seconds of play to a game's time. */
  addTime({ gameId, grade, microConcept, gradeTopics }: PlayedGame, seconds: number) {
    const place = 'UPDATE UserProgress SET (grade, microConcept, gradeTopics) = (?, ?, ?) WHERE gameId = ?';
    this.change('addTime', [
      firstRow(gameId),
      { sql: place, values: [String(grade), microConcept, gradeTopics, gameId] },
      moreSeconds(gameId, seconds),
    ]);
  }

  /** Counts an answer, and its seconds where `addTime` is not called. */
  addAnswer(gameId: string, seconds = 0) {
    const count = { sql: 'UPDATE UserProgress SET score = ifnull(score, 0) + 1 WHERE gameId = ?', values: [gameId] };
    this.change('addAnswer', [firstRow(gameId), count, moreSeconds(gameId, seconds)]);
  }

  /** All games that were opened, or none when they cannot be read. */
  async playedGames(): Promise<Played[]> {
    const sql = `SELECT gameId, ${SECONDS} AS seconds, ifnull(score, 0) AS answers FROM UserProgress`;
    return (await this.perform('playedGames', database => database.all<Played>(sql))) ?? [];
  }

  private change(operation: string, statements: readonly Statement[]) {
    void this.perform(operation, database => database.batch(statements));
  }
}

/** Inserts the row of a game that is played for the first time. */
function firstRow(gameId: string): Statement {
  const sql = `INSERT INTO UserProgress (deviceId, gameId, ${TIMES}, score)
    SELECT ?, ?, '0', '0', '0', 0 WHERE NOT EXISTS (SELECT 1 FROM UserProgress WHERE gameId = ?)`;
  return { sql, values: [session.deviceId, gameId, gameId] };
}

function moreSeconds(gameId: string, seconds: number): Statement {
  const sql = `UPDATE UserProgress SET (${TIMES}) =
    (SELECT sum / 3600, sum / 60 % 60, sum % 60 FROM (SELECT ${SECONDS} + ? AS sum)) WHERE gameId = ?`;
  return { sql, values: [seconds, gameId] };
}

export const learningTime = {
  juniors: new LearningTime('ZQdbDetails', 'zqdbdetails'),
  seniors: new LearningTime('ZQXdbDetails', 'zqxdbdetails'),
};
