// What practice games report: the start of a game, and each right answer. Six answers make a practice set.
import { session } from '../app/session';
import { timeSaveFunc } from '../app/time';
import { device } from '../device';
import { ZQdbDetails, ZQXdbDetails } from './learningTime';
import { juniorPractice, seniorPractice } from './stores';
import type { PracticeAnswer } from './tables';

/** So many answers complete a practice set by themselves. */
export const SET = 6;
/** Every so many sets the child's grown-ups are asked to rate the app. */
const SETS_TO_RATE = 5;
const RATE_DELAY = 500;

/** The game being played; both editions share it. */
export const practice = {
  gameID: '',
  /** What its answers count for in the child's progress: some games share their telemetry id, but none its first state. */
  firstState: '',
  saveGameplayReturnedValue: '',
  /** Right answers since the last full set. */
  checkForSix: 0,
};

const screenView = (name: string) => device.nativeApp.screenViewStringPass(name, name);

function askToRate() {
  const { store, nativeApp } = device;
  const askAtOnce = store.get('FirstTimeRate') === 'false';
  if (!askAtOnce && session.rateCount !== SETS_TO_RATE) return;
  session.rateCount = 0;
  nativeApp.RateApp();
  if (askAtOnce) store.set('FirstTimeRate', 'true');
}

function countAnswer() {
  screenView('Practice_screen');
  practice.checkForSix++;
  if (practice.checkForSix === SET) completeSet();
}

function completeSet() {
  screenView('practice_completion_screen');
  practice.checkForSix = 0;
  device.nativeApp.finishPracticeActivity(device.nativeApp.passStringToWebView);
  session.rateCount++;
  setTimeout(askToRate, RATE_DELAY);
}

/**
 * Names and arguments are those that games outside the app know as well. `count` hears of each right answer, for the child's own
 * progress.
 */
const front = ({ plays, answers }: typeof juniorPractice, count: (seconds: number) => void) => ({
  /** Each game starts a set of its own, also after one that was left in the middle. */
  gameIdInit(gameId: string, _grade: string | number, firstState = gameId) {
    practice.gameID = gameId;
    practice.firstState = firstState;
    practice.checkForSix = 0;
    this.tele_saveGamePlay(gameId);
  },

  tele_saveGamePlay(gameId: string) {
    const { avatarName: avatarname, deviceId: deviceid } = session;
    const play = { id_game: gameId, avatarname, deviceid, start_time: timeSaveFunc() };
    practice.saveGameplayReturnedValue = plays.begin(play) || '';
    device.nativeApp.startPracticeActivity(device.nativeApp.passStringToWebView);
  },

  /** Games tell of touches on the speaker; nobody keeps them. */
  tele_interactEvent(..._event: string[]) {},

  /** Only right answers are reported, whatever `pass` says. */
  tele_saveAssessment(question: number, _pass: string, seconds: number, attempts: number, sceneCount: number) {
    countAnswer();
    count(seconds);
    const answer: PracticeAnswer = {
      id_game_play: practice.saveGameplayReturnedValue,
      id_question: `${practice.gameID}-Q${question}#SCR-${sceneCount}`,
      pass: 'yes',
      time2answer: seconds,
      attempts,
      date_time_submission: timeSaveFunc(),
      avatarname: session.avatarName,
      deviceid: session.deviceId,
    };
    console.log(JSON.stringify(answer));
    answers.save(answer);
  },

  /** A game with fewer questions is over: its set is complete too. */
  endSet() {
    if (practice.checkForSix) completeSet();
  },
});

export const telInitializer = front(juniorPractice, seconds => ZQdbDetails.addAnswer(practice.firstState, seconds));
export const telInitializerzqx = front(seniorPractice, () => ZQXdbDetails.addAnswer(practice.gameID));
