// The children registered on this phone. Each edition has a table, with a row for each child.
import type { Child } from '../app/session';
import { openDatabase } from '../device/database';

/** A step that was released is never changed: a new column is a new step at the end. */
const STEPS = [
  'create table if not exists user (uid text, name text primary key, language text, deviceId text, grade text)',
];
const CHILD = 'uid as acctkn, name as avatarName, language as languageSelected, deviceId, grade';
const KEEP = `insert or replace into user(uid, name, language, deviceId, grade) values (?,?,?,?,?) returning ${CHILD}`;

class Children {
  readonly zqdbhandler;

  constructor(database: string) {
    this.zqdbhandler = openDatabase(database, STEPS);
  }

  all() {
    return this.zqdbhandler.all<Child>(`select ${CHILD} from user`);
  }

  /** Stores a child, or replaces its row, and returns what is stored. */
  async keep({ acctkn, avatarName, languageSelected, deviceId, grade }: Child) {
    const [row] = await this.zqdbhandler.all<Child>(KEEP, [acctkn, avatarName, languageSelected, deviceId, grade]);
    return row;
  }

  /** Stores a child's new access token. */
  renew(token: string) {
    return this.zqdbhandler.run('update user set uid = ?', [token]);
  }
}

export const zqreglogin = new Children('zqreglogin');
export const zqregloginzqx = new Children('zqregloginzqx');
