// What the log tells of the stores. Operators search it by these names and words: they stay as they are.
import type { Row, Table } from './tables';

/** An operation as the log tells of it. */
export interface Entry<Result> {
  operation: string;
  /** Follows the name where the operation begins. */
  details?: string;
  /** The lines of its success. */
  success?(result: Result): readonly string[];
}

/** The log of one store. Each of its lines opens with the store's label. */
export class Log {
  debugs = false;
  errors = true;

  constructor(readonly label: string) {}

  debug(line: string) {
    if (this.debugs) console.log(`${this.label}: ${line}`);
  }

  error(line: string) {
    if (this.errors) console.error(`${this.label}: ${line}`);
  }

  /** Tells how the work goes. Resolves to its result, or to nothing when it fails. */
  async follow<Result>(entry: Entry<Result>, work: () => Promise<Result>): Promise<Result | undefined> {
    const { operation, details = '', success = () => [`${operation}: success`] } = entry;
    this.debug(`Enter ${operation}${details}`);
    const working = work();
    this.debug(`Exit ${operation}`);
    try {
      const result = await working;
      if (this.debugs) for (const line of success(result)) this.debug(line);
      return result;
    } catch (error) {
      this.error(`${operation}: failed${(error as Error).message}`);
    }
  }
}

/** An access token lets anybody play as the child, so the log never has one. */
export const told = (value: unknown) =>
  JSON.stringify(value, (key, part) => (key === 'access_token' ? undefined : part));

export const inserted = (
  operation: string,
  { grade, access_token, ...row }: Row,
): Entry<{ lastId: number; changes: number }> => ({
  operation,
  details: `. objData: ${Object.values(row).slice(0, 7).join(', ')}`,
  success: ({ lastId, changes }) => [
    `${operation}: success`,
    ...(operation.endsWith('InteractEvent')
      ? []
      : [`resultSet.insertId: ${lastId}`, `resultSet.rowsAffected: ${changes}`]),
  ],
});

export const fetched = <Found extends object>(operation: string): Entry<Found[]> => ({
  operation,
  success: rows => [
    `${operation}: success. Number of records:${rows.length}`,
    `${/Gameplay|Walletscore/.test(operation) ? `${operation}: ` : ''}arrObjs: ${told(rows)}`,
  ],
});

export const deleted = (operation: string): Entry<number> => ({
  operation,
  success: count => [`${operation}: success. resultSet.rowsAffected: ${count}`],
});

/** The names of a table's operations, as "prm_saveGameplay". Callers outside know them as well. */
export const namesOf = ({ mode, kind }: Table) => ({
  save: `${mode}save${kind}`,
  fetch: `${mode}fetchUnsynced${kind}Records`,
  post: `${mode}fetchUnsynced${kind}Records_cbf`,
  markSynced: `${mode}markSynced${kind}Records`,
  deleteSynced: `${mode}deleteSynced${kind}Records`,
  deleteByIds: `${mode}delete${kind}RecordsByIds`,
});
