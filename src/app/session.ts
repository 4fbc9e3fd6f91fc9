// The session: the child who plays, and what the menus and games remember until the app closes.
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

/**
 * A child on this phone. Its table and the backend have other names for these fields; they are translated where a child is read
 * or sent.
 */
export interface Child {
  /** The child's access token. Because of it, never log a child. */
  acctkn: string;
  avatarName: string;
  deviceId: string;
  languageSelected: Language;
  /** The edition that the child plays: "1st Grade" or "6th Grade". */
  grade: string;
}

const nobody: Child = { acctkn: '', avatarName: '', deviceId: '', languageSelected: 'English', grade: '' };

export const session = {
  ...nobody,
  /** The number of the chosen grade, 1 to 8. Before the child has chosen one, the name of its edition. */
  gradeSelected: '' as string | number,
  /** The menu texts in the child's language. */
  selctedLang: null as Record<string, string> | null,
  /** The folder in which the content packs are unpacked. */
  baseUrl: '',
  /** The points in the child's wallet. */
  score: 50,
  /** The icon of the challenge concept that was opened last. */
  mcIcon: null as string | null,
  /** Practice sets finished since the last rate prompt. */
  rateCount: 0,
  /** The menu of games that was opened last; games return to it. */
  menu: '',
  /** How far the child has scrolled that menu: the y of its column, 0 or less. */
  column: 0,
  mode: null as 'practice' | 'challenge' | null,
  /** While set, challenge levels are single questions of a quiz. */
  quizQuest: false,
  quizText: '',
};

/** Makes this child the one who plays. */
export const welcome = (child: Child) => void Object.assign(session, child);
