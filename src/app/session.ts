// Who plays, in which language and grade, and what the menus and games keep for the run.

export const LANGUAGES = [
  'English',
  'Hindi',
  'Kannada',
  'Gujarati',
  'Marathi',
  'Odiya',
  'Tamil',
  'Telugu',
  'Urdu',
] as const;
export type Language = (typeof LANGUAGES)[number];

/** A child as its local row or the backend knows it. `uid` is the access token: never log a user. */
export interface User {
  uid: string;
  name: string;
  language: Language;
  deviceId?: string;
  deviceid?: string;
  grade?: string;
}

export const session = {
  user: null as User | null,
  /** The access token; empty while nobody is logged in. */
  acctkn: '',
  avatarName: '',
  deviceId: '',
  languageSelected: '' as Language | '',
  /** The record's grade text until a grade menu sets the number 1 to 8. */
  gradeSelected: '' as string | number,
  /** The menu texts in the child's language. */
  selctedLang: null as Record<string, string> | null,
  /** Where the content packs lie. */
  baseUrl: '',
  /** The challenge wallet. */
  score: 50,
  /** The icon of the challenge concept that was opened last. */
  mcIcon: null as string | null,
  userProgress: false,
  /** Practice sets finished since the last rate prompt. */
  rateCount: 0,
  /** The menu of games that was opened last; games return to it. */
  menu: '',
  mode: null as 'practice' | 'challenge' | null,
  /** While set, challenge levels are single questions of a quiz. */
  quizQuest: false,
  quizText: '',
};
