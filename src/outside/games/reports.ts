// Games that the page around the app brings along report here what the child does. The app's own games use the records
// themselves.
import { session } from '../../app/session';
import { challengeRecords } from '../../records/challenge';
import { type PracticeRecords, practiceRecords } from '../../records/practice';

const practiceFront = (records: PracticeRecords) => ({
  /** Called when a game begins. */
  gameIdInit: (game: string, _grade?: string | number) => records.begin(game),
  tele_saveGamePlay: (game: string) => records.savePlay(game),
  /** Called for a touch on the speaker, which is not kept. */
  tele_interactEvent(..._event: string[]) {},
  /** Called for each right answer. It counts as right whatever `pass` says. */
  tele_saveAssessment: (question: number, _pass: string, seconds: number, tries: number, scene: number) =>
    records.answered({ question, scene, tries, seconds }),
  /** Called by the home button of a game's own end screen, which relies on this to leave it. */
  tele_end() {
    records.endSet();
    const [screen] = game.scene.getScenes(true);
    screen.scene.start(session.menu || 'mainScreen', {});
  },
});

export const telInitializer = practiceFront(practiceRecords.juniors);
export const telInitializerzqx = practiceFront(practiceRecords.seniors);

/** A level of a challenge game, as far as its report needs it. */
interface Level {
  scene: { key: string };
  sceneCount: number;
  /** The seconds since the question was asked. */
  AnsTimerCount: number;
}

let asked: { level: Level; question: number | string } | undefined;

/** The first answer to a question counts. */
function answer(right: boolean) {
  if (!asked) return;
  const { level, question } = asked;
  asked = undefined;
  const { scene, sceneCount, AnsTimerCount: seconds } = level;
  challengeRecords.answered({ state: scene.key, question, scene: sceneCount, right, seconds });
}

export const telInitializer2 = {
  /** Called when a game begins, not with each of its levels. */
  gameIdInit2: (game: string) => challengeRecords.begin(game),
  gameQuestionStart(level: Level, question: number | string) {
    asked = { level, question };
  },
  gameCorrectAns: () => answer(true),
  gameWrongAns: () => answer(false),
  /** Called when a game is over, or left. */
  syncToServer: () => challengeRecords.end(),
};
