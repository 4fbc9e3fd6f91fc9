// Hears what games tell the records, in place of storing it.
import { vi } from 'vitest';
import { telInitializer, telInitializer2, telInitializerzqx, ZQXdbDetails } from '../../src/records';

/** One answer as a game reports it. Challenges count no tries. */
export interface Report {
  scene: number;
  /** Its number, if not 1. */
  question?: number | string;
  pass: string;
  tries?: number;
  seconds: number;
}

interface Ear {
  begins?(id: string): void;
  answers?(report: Report): void;
}

export function hearRecords({ begins = () => {}, answers = () => {} }: Ear = {}) {
  for (const front of [telInitializer, telInitializerzqx]) {
    vi.spyOn(front, 'gameIdInit').mockImplementation(begins);
    vi.spyOn(front, 'tele_saveAssessment').mockImplementation((question, pass, seconds, tries, scene) =>
      answers({ scene, ...(question !== 1 && { question }), pass, tries, seconds }),
    );
  }
  let asked: Parameters<typeof telInitializer2.gameQuestionStart>;
  const answer = (pass: string) => {
    const [{ sceneCount: scene, AnsTimerCount: seconds }, question] = asked;
    answers({ scene, ...(question !== 1 && { question }), pass, seconds });
  };
  vi.spyOn(telInitializer2, 'gameIdInit2').mockImplementation(begins);
  vi.spyOn(telInitializer2, 'gameQuestionStart').mockImplementation((...asking) => {
    asked = asking;
  });
  vi.spyOn(telInitializer2, 'gameCorrectAns').mockImplementation(() => answer('yes'));
  vi.spyOn(telInitializer2, 'gameWrongAns').mockImplementation(() => answer('no'));
  vi.spyOn(telInitializer2, 'hintUsed').mockImplementation(() => {});
  vi.spyOn(telInitializer2, 'syncToServer').mockImplementation(() => {});
  vi.spyOn(ZQXdbDetails, 'addTime').mockImplementation(() => {});
}
