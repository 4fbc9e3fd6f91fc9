// How long the child has played each game of grades 6 to 8. It stays on the phone.
import { session } from '../app/session';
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

export interface PlayedGame {
  gameId: string;
  grade: string | number;
  /** The strand, such as "Algebra" or "GeometryG7". */
  microConcept: string;
  /** The topic within the grade, such as "Integers". */
  gradeTopics: string;
}

const TIMES = 'totalLearingTimeinHrs, totalLearingTimeinMins, totalLearingTimeinSecs';

class LearningTime extends Store {
  constructor() {
    super('ZQXdbDetails', 'zqxdbdetails', {
      UserProgress: `id INTEGER PRIMARY KEY AUTOINCREMENT, deviceId TEXT, grade TEXT, microConcept TEXT, gradeTopics TEXT,
        gameId TEXT, totalLearingTimeinHrs TEXT, totalLearingTimeinMins TEXT, totalLearingTimeinSecs TEXT, score INTEGER`,
    });
  }

  initializeDB() {
    return this.open('initialiseDB');
  }

  /** Adds whole seconds of play to a game's time, in one step. A game played for the first time gets its row. */
  addTime({ gameId, grade, microConcept, gradeTopics }: PlayedGame, seconds: number) {
    const row = `INSERT INTO UserProgress (deviceId, grade, microConcept, gradeTopics, gameId, ${TIMES})
      SELECT ?, ?, ?, ?, ?, '0', '0', '0' WHERE NOT EXISTS (SELECT 1 FROM UserProgress WHERE gameId = ?)`;
    const sum = 'totalLearingTimeinHrs * 3600 + totalLearingTimeinMins * 60 + totalLearingTimeinSecs + ?';
    const time = `UPDATE UserProgress SET (${TIMES}) =
      (SELECT sum / 3600, sum / 60 % 60, sum % 60 FROM (SELECT ${sum} AS sum)) WHERE gameId = ?`;
    this.change('addTime', [
      { sql: row, values: [session.deviceId, String(grade), microConcept, gradeTopics, gameId, gameId] },
      { sql: time, values: [seconds, gameId] },
    ]);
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

export const ZQXdbDetails = new LearningTime();
