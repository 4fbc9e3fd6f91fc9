// Kept for callers outside the app: a game's learning time is overwritten, and read by topic or strand.
import type { Store } from '../store';

/** A game's learning time, as the table spells it. */
export interface Total {
  totalLearingTimeinHrs: string;
  totalLearingTimeinMins: string;
  totalLearingTimeinSecs: string;
}

/**
 * The keys spell Learning where the columns spell Learing, so values reach their columns by
 * position, not by name.
 */
interface Update {
  game_id: string;
  totalLearningTimeinHrs: string;
  totalLearningTimeinMins: string;
  totalLearningTimeinSecs: string;
}

type Count = { count: number };
type Take<Found> = (result: Found[]) => void;

const TIMES = 'totalLearingTimeinHrs, totalLearingTimeinMins, totalLearingTimeinSecs';

export function learningTimeOperations(store: Store) {
  // Refuses the empty text with false; otherwise returns undefined at once and hands the rows to
  // take later. The column names go into the SQL as text, so they must stay constants of this
  // code, while value is bound.
  function read<Found>(operation: string, columns: string, column: string, value: string, take: Take<Found>) {
    if (value === '') {
      store.error(`ERROR: ${operation}: values for input parameters are missing.`);
      return false;
    }
    const sql = `SELECT ${columns} FROM UserProgress WHERE ${column} = ?`;
    const found = store.perform(
      operation,
      database => database.all<Found>(sql, [value]),
      result => [`${operation}: success`, `resultSet ${JSON.stringify(result)}`],
      `. objData: ${value}`,
    );
    // No matching row gives [], which is truthy, so take is still called; without a result it is
    // not.
    void found.then(result => result && take(result));
  }

  return {
    updateRecordsUsingGameID(record: Update): false | undefined {
      const operation = 'updateRecordsUsingGameID';
      const { game_id, totalLearningTimeinHrs, totalLearningTimeinMins, totalLearningTimeinSecs } = record;
      // Must keep the order of TIMES. Hours 1, minutes 20 and seconds 5 are bound as 1, 20, 5, and
      // game_id follows for the fourth mark.
      const times = [totalLearningTimeinHrs, totalLearningTimeinMins, totalLearningTimeinSecs];
      // The required names are the record's own keys, not a fixed list as in gameMaster.
      if (!store.accepts(operation, { ...record }, Object.keys(record))) return false;
      void store.perform(
        operation,
        database =>
          database.run(`UPDATE UserProgress SET (${TIMES}) = (?, ?, ?) WHERE gameId = ?`, [...times, game_id]),
        ({ changes }) => [`${operation}: success`, `resultSet.rowsAffected: ${changes}`],
        `. objData: ${[game_id, ...times].join(', ')}`,
      );
    },

    // A count without grouping yields one row, so take gets [{ count: 0 }] when nothing matches.
    getCountofEachGradeTopics: ({ gradeTopics }: { gradeTopics: string }, take: Take<Count>) =>
      read('getCountofEachGradeTopics', 'count(*) AS count', 'gradeTopics', gradeTopics, take),

    getCountofEachMicroConcept: ({ microConcept }: { microConcept: string }, take: Take<Count>) =>
      read('getCountofEachMicroConcept', 'count(*) AS count', 'microConcept', microConcept, take),

    // Nothing is summed here: three matching rows give take three sets of hours, minutes and
    // seconds, and adding them up is left to it.
    getTotalLearingTimeofEachGradeTopics: ({ gradeTopics }: { gradeTopics: string }, take: Take<Total>) =>
      read('getTotalLearingTimeofEachGradeTopics', TIMES, 'gradeTopics', gradeTopics, take),

    getTotalLearingTimeofEachMicroConcept: ({ microConcept }: { microConcept: string }, take: Take<Total>) =>
      read('getTotalLearingTimeofEachMicroConcept', TIMES, 'microConcept', microConcept, take),
  };
}
