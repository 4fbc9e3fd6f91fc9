// Lets a test hear what games report. Nothing is stored.
import { vi } from 'vitest';
import { challengeRecords, learningTime, practiceRecords } from '../../src/records';

/** An answer as a game reports it. Challenges report no tries. */
export interface Report {
  scene: number;
  /** The number under which the question is reported, if it is not 1. */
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
  const numbered = (question: number | string) => question !== 1 && { question };
  for (const records of [practiceRecords.juniors, practiceRecords.seniors]) {
    vi.spyOn(records, 'begin').mockImplementation(begins);
    vi.spyOn(records, 'answered').mockImplementation(({ question, scene, tries, seconds }) =>
      answers({ scene, ...numbered(question), pass: 'yes', tries, seconds }),
    );
  }
  vi.spyOn(challengeRecords, 'begin').mockImplementation(begins);
  vi.spyOn(challengeRecords, 'answered').mockImplementation(({ question, scene, right, seconds }) =>
    answers({ scene, ...numbered(question), pass: right ? 'yes' : 'no', seconds }),
  );
  vi.spyOn(challengeRecords, 'hintUsed').mockImplementation(() => {});
  vi.spyOn(challengeRecords, 'end').mockImplementation(() => {});
  vi.spyOn(learningTime.seniors, 'addTime').mockImplementation(() => {});
}
