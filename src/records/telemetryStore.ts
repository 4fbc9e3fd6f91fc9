// A store of rows for the backend. It marks them as its edition's, and sends what waits in its tables.
import { Rows } from './rows';
import type { Sender } from './sender';
import { Store } from './store';
import {
  type Answer,
  CHALLENGE,
  type ChallengePlay,
  type GamePlay,
  type Interaction,
  PRACTICE,
  type PracticeAnswer,
  type Table,
  type Wallet,
} from './tables';

const LETTERS = 'abcdefghijklmnopqrstuvwxyz0123456789';

interface Description extends Sender {
  databasename: string;
  /** Opens the id of every game play. */
  providercode: string;
  edition: 'ZQ' | 'ZQX';
  /** Logged when a sync starts. */
  syncLine: string;
  /** What makes the tables. */
  steps: readonly string[];
}

export class TelemetryStore extends Store {
  private readonly tables: Pick<Rows<object>, 'table' | 'sync' | 'deleteByIds'>[] = [];

  constructor(readonly description: Description) {
    super(description.label, description.databasename, description.steps);
  }

  /** The rows of a table. Tables are sent in the order in which they are asked for here. */
  rows<Saved extends object>(table: Table) {
    const rows = new Rows<Saved>(this, table);
    this.tables.push(rows);
    return rows;
  }

  /** Posts all rows that wait. */
  syncTelemetryData() {
    console.log(this.description.syncLine);
    for (const table of this.tables) void table.sync();
  }

  /** Forgets rows that the backend has under the name of their table. */
  clear(api: string, ids: readonly number[]) {
    this.tables.find(({ table }) => table.api === api)?.deleteByIds(ids);
  }

  /** Each edition has a store of its own. */
  getCurrentGrade() {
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
}

export const challengesIn = (store: TelemetryStore) => ({
  plays: store.rows<ChallengePlay>(CHALLENGE.plays),
  answers: store.rows<Answer>(CHALLENGE.answers),
  wallets: store.rows<Wallet>(CHALLENGE.wallets),
});

export const practiceIn = (store: TelemetryStore) => ({
  plays: store.rows<GamePlay>(PRACTICE.plays),
  answers: store.rows<PracticeAnswer>(PRACTICE.answers),
  interactions: store.rows<Interaction>(PRACTICE.interactions),
});
