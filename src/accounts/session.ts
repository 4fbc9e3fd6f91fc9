// Puts a child into the session.
import { session, type User } from '../app/session';
import type { Edition } from './editions';

/** The one who is at the screen. A stored row has the device id as `deviceId`, all others read `deviceid`. */
export function welcome(user: User) {
  user.deviceid ||= user.deviceId;
  session.user = user;
  session.acctkn = user.uid ?? '';
}

/** From here on the menus and games know who plays. */
export function beginSession(user: User, edition: Edition) {
  welcome(user);
  Object.assign(session, {
    avatarName: user.name,
    deviceId: user.deviceid ?? '',
    languageSelected: user.language,
    gradeSelected: user.grade ?? '',
    selctedLang: null,
    baseUrl: edition.contentRoot,
    score: 50,
    mcIcon: null,
    userProgress: false,
    rateCount: 0,
  } satisfies Partial<typeof session>);
}
