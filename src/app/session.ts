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

/** A child of this phone. The phone's table and the backend have other names for these: they end where a child is read or sent. */
export interface Child {
  /** Its access token: never log a child. */
  acctkn: string;
  avatarName: string;
  deviceId: string;
  languageSelected: Language;
  /** Marks its edition: "1st Grade" or "6th Grade". */
  grade: string;
}

/** Nobody yet. */
const child: Child = { acctkn: '', avatarName: '', deviceId: '', languageSelected: 'English', grade: '' };

export const session = {
  ...child,
  /** The mark of the edition until a grade menu sets the number 1 to 8. */
  gradeSelected: '' as string | number,
  /** The menu texts in the child's language. */
  selctedLang: null as Record<string, string> | null,
  /** Where the content packs lie. */
  baseUrl: '',
  /** The challenge wallet. */
  score: 50,
  /** The icon of the challenge concept that was opened last. */
  mcIcon: null as string | null,
  /** Practice sets finished since the last rate prompt. */
  rateCount: 0,
  /** The menu of games that was opened last; games return to it. */
  menu: '',
  mode: null as 'practice' | 'challenge' | null,
  /** While set, challenge levels are single questions of a quiz. */
  quizQuest: false,
  quizText: '',
};

/** From here on this child is at the screen. */
export const welcome = (child: Child) => void Object.assign(session, child);
