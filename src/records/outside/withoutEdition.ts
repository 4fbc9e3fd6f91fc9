// Kept for callers outside the app: the store of grades 1-5 as it was before its rows named their edition.
import { CHALLENGE, PRACTICE, STEPS, type Table } from '../tables';
import { challengesIn, practiceIn, TelemetryStore } from '../telemetryStore';
import { gameMaster } from './gameMaster';
import { challengeOperations, practiceOperations, restManager } from './operations';

const without = (table: Table): Table => ({ ...table, sent: table.sent.replace(/ grade\b/, '') });

const store = new TelemetryStore({
  label: 'VZQCHMPRMDSJSAPI',
  databasename: 'vzqchmprm-without-edition',
  providercode: 'zq',
  edition: 'ZQ',
  sender: ['RESTAPImgr', 'invokeRESTAPI'],
  steps: STEPS.juniors.map(step => step.replace(' grade TEXT,', '').replace(', grade TEXT', '')),
});
const [challengePlays, challengeAnswers] = [CHALLENGE.plays, CHALLENGE.answers].map(without);
const [plays, answers] = [PRACTICE.plays, PRACTICE.answers].map(without);

export const vzqchmprmdsjsapi = Object.assign(
  store,
  challengeOperations(challengesIn(store, { ...CHALLENGE, plays: challengePlays, answers: challengeAnswers })),
  practiceOperations(practiceIn(store, { ...PRACTICE, plays, answers })),
  gameMaster(store),
);
export const RESTAPImgr = restManager(store);
