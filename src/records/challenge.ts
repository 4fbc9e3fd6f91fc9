// What challenge games report: every answer of a game, right or wrong, and the wallet at its end.
import { session } from '../app/session';
import { timeSaveFunc } from '../app/time';
import { vzqchmprmdsjsapi } from './stores';

const child = () => ({ avatarname: session.avatarName, deviceid: session.deviceId });

/** One game from its first level to its last. */
const newPlay = (code: string) => ({
  code,
  start_time: timeSaveFunc(),
  hints: 0,
  ...child(),
  answers: [] as { id_question: string; pass: 'yes' | 'no'; time2answer: number; date_time_submission: string }[],
  question: undefined as { id: string; openedAt: number } | undefined,
});

let play: ReturnType<typeof newPlay> | undefined;

function answer(pass: 'yes' | 'no') {
  if (!play?.question) return;
  const { id, openedAt } = play.question;
  const time2answer = Math.floor((performance.now() - openedAt) / 1000);
  play.answers.push({ id_question: id, pass, time2answer, date_time_submission: timeSaveFunc() });
  play.question = undefined;
}

export const telInitializer2 = {
  gameIdInit2(code: string) {
    play = newPlay(code);
  },

  /** `sceneCount` is the question's place in the whole game, so that no two of its answers share an id. */
  gameQuestionStart({ sceneCount }: { sceneCount: number }, question: number) {
    if (play) play.question = { id: `${play.code}-Q${question}#SCR-${sceneCount}`, openedAt: performance.now() };
  },

  gameCorrectAns: () => answer('yes'),
  gameWrongAns: () => answer('no'),

  hintUsed() {
    if (play) play.hints++;
  },

  /** Stores the game as far as it went, once; the next sync sends it. */
  syncToServer() {
    if (!play) return;
    const { code, start_time, hints, answers, avatarname, deviceid } = play;
    play = undefined;
    const gamePlay = { id_game: code, avatarname, deviceid, start_time, hints: String(hints) };
    const id_game_play = vzqchmprmdsjsapi.chm_saveGameplay(gamePlay) || '';
    for (const each of answers) vzqchmprmdsjsapi.chm_saveAssessment({ id_game_play, ...each, avatarname, deviceid });
    const wallet = { ...child(), score: session.score, datetime_lastupdated: timeSaveFunc() };
    vzqchmprmdsjsapi.chm_saveWalletscore(wallet);
  },
};
