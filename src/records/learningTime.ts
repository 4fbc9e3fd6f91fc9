// What the child has played, how long, and how many answers it gave. It stays on the phone, in a store of each edition.
import { session } from '../app/session';
import type { Statement } from '../device/database';
import { Store } from './store';

/** A game's learning time, as the table spells it. */
export interface Total {
  totalLearingTimeinHrs: string;
  totalLearingTimeinMins: string;
  totalLearingTimeinSecs: string;
}

interface Update {
  game_id: string;
  totalLearningTimeinHrs: string;
  totalLearningTimeinMins: string;
  totalLearningTimeinSecs: string;
}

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

const TIMES = 'totalLearingTimeinHrs, totalLearingTimeinMins, totalLearingTimeinSecs';

const SECONDS = 'totalLearingTimeinHrs * 3600 + totalLearingTimeinMins * 60 + totalLearingTimeinSecs';

class LearningTime extends Store {
  constructor(label: string, databasename: string) {
    super(label, databasename, STEPS);
  }

  initializeDB() {
    return this.open('initialiseDB');
  }

  /** Adds whole seconds of play to a game's time, in one step. */
  addTime({ gameId, grade, microConcept, gradeTopics }: PlayedGame, seconds: number) {
    const place = 'UPDATE UserProgress SET (grade, microConcept, gradeTopics) = (?, ?, ?) WHERE gameId = ?';
    this.change('addTime', [
      this.row(gameId),
      { sql: place, values: [String(grade), microConcept, gradeTopics, gameId] },
      this.longer(gameId, seconds),
    ]);
  }

  /** Counts an answer, and its seconds where nothing else tells of the time. */
  addAnswer(gameId: string, seconds = 0) {
    const count = { sql: 'UPDATE UserProgress SET score = ifnull(score, 0) + 1 WHERE gameId = ?', values: [gameId] };
    this.change('addAnswer', [this.row(gameId), count, this.longer(gameId, seconds)]);
  }

  /** A game played for the first time gets its row. */
  private row(gameId: string): Statement {
    const sql = `INSERT INTO UserProgress (deviceId, gameId, ${TIMES}, score)
      SELECT ?, ?, '0', '0', '0', 0 WHERE NOT EXISTS (SELECT 1 FROM UserProgress WHERE gameId = ?)`;
    return { sql, values: [session.deviceId, gameId, gameId] };
  }

  private longer(gameId: string, seconds: number): Statement {
    const sql = `UPDATE UserProgress SET (${TIMES}) =
      (SELECT sum / 3600, sum / 60 % 60, sum % 60 FROM (SELECT ${SECONDS} + ? AS sum)) WHERE gameId = ?`;
    return { sql, values: [seconds, gameId] };
  }

  /** All games that were opened. */
  getPlayedGames(callback: (games: Played[]) => void) {
    const sql = `SELECT gameId, ${SECONDS} AS seconds, ifnull(score, 0) AS answers FROM UserProgress`;
    this.perform('getPlayedGames', database => database.all<Played>(sql), callback);
  }

  updateRecordsUsingGameID(record: Update): false | undefined {
    const operation = 'updateRecordsUsingGameID';
    const { game_id, totalLearningTimeinHrs, totalLearningTimeinMins, totalLearningTimeinSecs } = record;
    const times = [totalLearningTimeinHrs, totalLearningTimeinMins, totalLearningTimeinSecs];
    if (!this.accepts(operation, { ...record }, Object.keys(record))) return false;
    this.debug(`Enter ${operation}. objData: ${[game_id, ...times].join(', ')}`);
    this.perform(
      operation,
      database => database.run(`UPDATE UserProgress SET (${TIMES}) = (?, ?, ?) WHERE gameId = ?`, [...times, game_id]),
      ({ changes }) => {
        this.debug(`${operation}: success`);
        this.debug(`resultSet.rowsAffected: ${changes}`);
      },
    );
    this.debug(`Exit ${operation}`);
  }

  getCountofEachGradeTopics({ gradeTopics }: { gradeTopics: string }, callback: (result: { count: number }[]) => void) {
    return this.read('getCountofEachGradeTopics', 'count(*) AS count', { gradeTopics }, callback);
  }

  getCountofEachMicroConcept(
    { microConcept }: { microConcept: string },
    callback: (result: { count: number }[]) => void,
  ) {
    return this.read('getCountofEachMicroConcept', 'count(*) AS count', { microConcept }, callback);
  }

  getTotalLearingTimeofEachGradeTopics({ gradeTopics }: { gradeTopics: string }, callback: (times: Total[]) => void) {
    return this.read('getTotalLearingTimeofEachGradeTopics', TIMES, { gradeTopics }, callback);
  }

  getTotalLearingTimeofEachMicroConcept(
    { microConcept }: { microConcept: string },
    callback: (times: Total[]) => void,
  ) {
    return this.read('getTotalLearingTimeofEachMicroConcept', TIMES, { microConcept }, callback);
  }

  private read<Found>(
    operation: string,
    columns: string,
    filter: Record<string, string>,
    callback: (result: Found[]) => void,
  ): false | undefined {
    const [[column, value]] = Object.entries(filter);
    if (value === '') {
      this.error(`ERROR: ${operation}: values for input parameters are missing.`);
      return false;
    }
    this.debug(`Enter ${operation}. objData: ${value}`);
    this.perform(
      operation,
      database => database.all<Found>(`SELECT ${columns} FROM UserProgress WHERE ${column} = ?`, [value]),
      result => {
        this.debug(`${operation}: success`);
        this.debug(`resultSet ${JSON.stringify(result)}`);
        callback(result);
      },
    );
    this.debug(`Exit ${operation}`);
  }
}

export const ZQdbDetails = new LearningTime('ZQdbDetails', 'zqdbdetails');
export const ZQXdbDetails = new LearningTime('ZQXdbDetails', 'zqxdbdetails');
