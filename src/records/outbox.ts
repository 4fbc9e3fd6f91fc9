// What games report waits here for the backend: each edition has an outbox, a store whose rows stay until they are taken.
import { session } from '../app/session';
import { type Edition, JUNIORS, SENIORS } from './editions';
import { Rows } from './rows';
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

export class Outbox extends Store {
  readonly tables: Rows<object>[] = [];

  constructor(readonly edition: Edition) {
    super(edition.label, edition.databaseName, edition.steps);
  }

  /** The rows of a table. Tables are sent in the order of these calls. */
  rows<Saved extends object>(table: Table): Rows<Saved> {
    const rows = new Rows<Saved>(this, table, this.edition);
    this.tables.push(rows);
    return rows;
  }

  /** Posts all waiting rows. */
  send() {
    if (this.edition.sending) console.log(this.edition.sending);
    for (const rows of this.tables) void rows.send();
  }
}

export const outboxes = { juniors: new Outbox(JUNIORS), seniors: new Outbox(SENIORS) };

export const challenges = {
  plays: outboxes.juniors.rows<ChallengePlay>(CHALLENGE.plays),
  answers: outboxes.juniors.rows<Answer>(CHALLENGE.answers),
  wallets: outboxes.juniors.rows<Wallet>(CHALLENGE.wallets),
};

const practiceIn = (outbox: Outbox) => ({
  plays: outbox.rows<GamePlay>(PRACTICE.plays),
  answers: outbox.rows<PracticeAnswer>(PRACTICE.answers),
  interactions: outbox.rows<Interaction>(PRACTICE.interactions),
});

export const practice = { juniors: practiceIn(outboxes.juniors), seniors: practiceIn(outboxes.seniors) };

/** What each row tells of the child at the screen. */
export const child = () => ({ avatarname: session.avatarName, deviceid: session.deviceId });
