// A telemetry store: its rows wait on the phone until the backend has taken them.
import { type Operations, RecordTable } from './recordTable';
import { type Address, Sender } from './sender';
import { Store } from './store';
import type { Table } from './tables';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz0123456789';

interface Description extends Address {
  label: string;
  databasename: string;
  /** Opens the id of every game play. */
  providercode: string;
  edition: 'ZQ' | 'ZQX';
  /** Logged when a sync starts. */
  syncLine?: string;
  /** What makes the tables. */
  steps: readonly string[];
}

export class TelemetryStore extends Store {
  readonly sender: Sender;
  private readonly records: readonly RecordTable[];

  constructor(
    private readonly description: Description,
    tables: readonly Table[],
  ) {
    super(description.label, description.databasename, description.steps);
    this.records = tables.map(table => new RecordTable(this, table));
    this.sender = new Sender(description.label, description, (api, ids) => {
      this.records.find(({ table }) => table.api === api)?.deleteByIds(ids);
    });
    for (const table of this.records) Object.assign(this, table.named());
  }

  /** Each edition has a store of its own. */
  getCurrentGrade(): string {
    return this.description.edition;
  }

  /** Rows name their edition by its first grade, whichever grade the child plays. */
  editionMarker() {
    const edition = this.getCurrentGrade();
    console.log('grade', edition);
    return edition === 'ZQX' ? '6th Grade' : '1st Grade';
  }

  createGameplayId(): string {
    const letters = Array.from({ length: 12 }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]);
    return this.description.providercode + letters.join('');
  }

  /** Posts all rows that wait, table by table; none of a table whose last post is still under way. */
  syncTelemetryData() {
    if (this.description.syncLine) console.log(this.description.syncLine);
    const free = this.records.filter(({ table }) => !this.sender.underWay.has(table.api));
    for (const table of free) table.sync();
  }
}

/** A store with the operations of its tables under their own names. */
export const telemetryStore = <const T extends Table>(description: Description, tables: readonly T[]) =>
  new TelemetryStore(description, tables) as TelemetryStore & Operations<T>;
