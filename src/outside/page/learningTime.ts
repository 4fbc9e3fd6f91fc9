// The page around the app overwrites a game's learning time with these, and reads the times by topic or by strand.
import { learningTime, TIMES } from '../../records/learningTime';
import { service } from '../operators/stores';

/** A game's learning time, as the table spells it. */
export interface Total {
  totalLearingTimeinHrs: string;
  totalLearingTimeinMins: string;
  totalLearingTimeinSecs: string;
}

/**
 * These fields spell "Learning" where the columns spell "Learing". The update pairs them by
 * position, so the order of hours, minutes and seconds counts, not the spelling.
 */
interface Update {
  game_id: string;
  totalLearningTimeinHrs: string;
  totalLearningTimeinMins: string;
  totalLearningTimeinSecs: string;
}

type Count = { count: number };
type Take<Found> = (result: Found[]) => void;

/**
 * The very store to which `addTime` writes for the seniors, so both change the same rows.
 */
const store = learningTime.seniors;
const COUNT = 'count(*) AS count';

/** Returns false when the value is the empty text. */
function read<Found>(operation: string, columns: string, column: string, value: string, take: Take<Found>) {
  if (value === '') {
    store.log.error(`ERROR: ${operation}: values for input parameters are missing.`);
    return false;
  }
  // A placeholder can stand only for a value, so the column names go into the text: pass constants
  // here, as the callers below do.
  const sql = `SELECT ${columns} FROM UserProgress WHERE ${column} = ?`;
  const details = `. objData: ${value}`;
  const success = (result: Found[]) => [`${operation}: success`, `resultSet ${JSON.stringify(result)}`];
  const found = store.perform({ operation, details, success }, database => database.all<Found>(sql, [value]));
  // The rows arrive after `read` has returned. An empty array is truthy, so `take` also hears that
  // nothing matched; only a missing result is skipped.
  void found.then(result => result && take(result));
}

export const ZQXdbDetails = Object.assign(service(store), {
  initializeDB(): true {
    store.open();
    return true;
  },

  updateRecordsUsingGameID(record: Update): false | undefined {
    const operation = 'updateRecordsUsingGameID';
    const { game_id, totalLearningTimeinHrs, totalLearningTimeinMins, totalLearningTimeinSecs } = record;
    const times = [totalLearningTimeinHrs, totalLearningTimeinMins, totalLearningTimeinSecs];
    if (!store.accepts(operation, [game_id, ...times])) return false;
    // Replaces the time, where `addTime` adds to it: "1", "5", "30" leave 1:05:30 whatever was
    // there. A game without a row stays without one, and the log then tells of 0 rows.
    const sql = `UPDATE UserProgress SET (${TIMES}) = (?, ?, ?) WHERE gameId = ?`;
    const details = `. objData: ${[game_id, ...times].join(', ')}`;
    const success = (count: number) => [`${operation}: success`, `resultSet.rowsAffected: ${count}`];
    void store.perform({ operation, details, success }, database =>
      database.batch([{ sql, values: [...times, game_id] }]),
    );
  },

  // A count gives one row even when nothing matches: `[{ count: 0 }]`.
  getCountofEachGradeTopics: ({ gradeTopics }: { gradeTopics: string }, take: Take<Count>) =>
    read('getCountofEachGradeTopics', COUNT, 'gradeTopics', gradeTopics, take),

  getCountofEachMicroConcept: ({ microConcept }: { microConcept: string }, take: Take<Count>) =>
    read('getCountofEachMicroConcept', COUNT, 'microConcept', microConcept, take),

  // Gives a row for each game of the topic, not their sum: three games make three rows.
  getTotalLearingTimeofEachGradeTopics: ({ gradeTopics }: { gradeTopics: string }, take: Take<Total>) =>
    read('getTotalLearingTimeofEachGradeTopics', TIMES, 'gradeTopics', gradeTopics, take),

  getTotalLearingTimeofEachMicroConcept: ({ microConcept }: { microConcept: string }, take: Take<Total>) =>
    read('getTotalLearingTimeofEachMicroConcept', TIMES, 'microConcept', microConcept, take),
});
