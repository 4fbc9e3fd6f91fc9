// What practice games report: that a game begins, and each right answer. Six answers make a practice set.
import { session } from '../app/session';
import { timeSaveFunc } from '../app/time';
import { device } from '../device';
import { learningTime } from './learningTime';
import { child, practice } from './outbox';
import type { PracticeAnswer } from './tables';

/** The number of answers in a practice set. */
export const SET = 6;
/** After so many sets the child's grown-ups are asked to rate the app. */
const SETS_TO_RATE = 5;
/** The milliseconds between the end of a set and that request. */
const RATE_DELAY = 500;

interface RightAnswer {
  question: number;
  /** The question's place in the whole game, as the game counts it. */
  scene: number;
  tries: number;
  seconds: number;
}

/** The game being played. Both editions share it. */
const play = {
  /** The id of its row. */
  id: '',
  game: '',
  /** The game's first state. */
  state: '',
  /** Its answers since the last full set. */
  answers: 0,
};

/** Returns the telemetry id of the practice game that is played, or was played last. */
export const gameID = () => play.game;

export class PracticeRecords {
  constructor(
    private readonly rows: typeof practice.juniors,
    /** Adds a right answer to the child's own progress. */
    private readonly count: (seconds: number) => void,
  ) {}

  /** Begins a game and with it a practice set, also when the last set was left in the middle. */
  begin(game: string, state = game) {
    Object.assign(play, { game, state, answers: 0 });
    this.savePlay(game);
  }

  savePlay(game: string) {
    play.id = this.rows.plays.begin({ id_game: game, ...child(), start_time: timeSaveFunc() });
    device.nativeApp.startPracticeActivity(device.nativeApp.passStringToWebView);
  }

  answered({ question, scene, tries, seconds }: RightAnswer) {
    screenView('Practice_screen');
    play.answers++;
    if (play.answers === SET) completeSet();
    this.count(seconds);
    const answer: PracticeAnswer = {
      id_game_play: play.id,
      id_question: `${play.game}-Q${question}#SCR-${scene}`,
      pass: 'yes',
      time2answer: seconds,
      attempts: tries,
      date_time_submission: timeSaveFunc(),
      ...child(),
    };
    console.log(JSON.stringify(answer));
    this.rows.answers.save(answer);
  }

  /** Completes the open set of a game that is over. */
  endSet() {
    if (play.answers) completeSet();
  }
}

export const practiceRecords = {
  // Some games share their id, but none its first state.
  juniors: new PracticeRecords(practice.juniors, seconds => learningTime.juniors.addAnswer(play.state, seconds)),
  // The level itself adds the seconds.
  seniors: new PracticeRecords(practice.seniors, () => learningTime.seniors.addAnswer(play.game)),
};

function completeSet() {
  screenView('practice_completion_screen');
  play.answers = 0;
  device.nativeApp.finishPracticeActivity(device.nativeApp.passStringToWebView);
  session.rateCount++;
  setTimeout(askToRate, RATE_DELAY);
}

const screenView = (name: string) => device.nativeApp.screenViewStringPass(name, name);

function askToRate() {
  const { store, nativeApp } = device;
  const askAtOnce = store.get('FirstTimeRate') === 'false';
  if (!askAtOnce && session.rateCount !== SETS_TO_RATE) return;
  session.rateCount = 0;
  nativeApp.RateApp();
  if (askAtOnce) store.set('FirstTimeRate', 'true');
}
