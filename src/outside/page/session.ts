// The session as global variables. The page around the app, and games that it brings along, read and set them. A page starts a
// quiz by them: it sets `quizQuest` to true and `quizText` to a title, and the next challenge that the child opens is the first
// question.
import { LANGUAGES, session, welcome } from '../../app/session';
import { gameID } from '../../records/practice';

const NAMES = [
  'acctkn',
  'avatarName',
  'deviceId',
  'languageSelected',
  'gradeSelected',
  'selctedLang',
  'baseUrl',
  'score',
  'mcIcon',
  'rateCount',
  'mode',
  'quizQuest',
  'quizText',
] as const satisfies (keyof typeof session)[];

const languageIn = (value: unknown) => LANGUAGES.find(known => known === value) ?? 'English';
const numberIn = (value: unknown) => Number.parseInt(String(value), 10) || 0;

/** Callers may set anything. The app would fail with an unknown language, and calculates with these numbers. */
const READ: Partial<Record<(typeof NAMES)[number], (value: unknown) => unknown>> = {
  languageSelected: languageIn,
  score: numberIn,
  rateCount: numberIn,
};

/** The child who plays, as its row on the phone. */
const user = {
  get() {
    const { acctkn: uid, avatarName: name, languageSelected: language, deviceId, grade } = session;
    return { uid, name, language, deviceId, deviceid: deviceId, grade };
  },
  set({ uid = '', name = '', language, deviceId = '', deviceid = deviceId, grade = '' }: Record<string, string>) {
    welcome({ acctkn: uid, avatarName: name, languageSelected: languageIn(language), deviceId: deviceid, grade });
  },
};

export function shareSession() {
  const share = (name: string, value: PropertyDescriptor) =>
    Object.defineProperty(globalThis, name, { ...value, enumerable: true, configurable: true });
  for (const name of NAMES) {
    const read = READ[name] ?? (value => value);
    share(name, { get: () => session[name], set: value => void Object.assign(session, { [name]: read(value) }) });
  }
  share('user', user);
  share('gameID', { get: gameID });
}
