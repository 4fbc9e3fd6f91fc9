// Kept for callers outside the app: the store of grades 1-5 as it was before its rows named their edition.
import { STEPS } from '../tables';
import { challengesIn, practiceIn, TelemetryStore } from '../telemetryStore';
import { gameMaster } from './gameMaster';
import { challengeOperations, practiceOperations, restManager } from './operations';

const store = new TelemetryStore({
  label: 'VZQCHMPRMDSJSAPI',
  databasename: 'vzqchmprm-without-edition',
  providercode: 'zq',
  sender: ['RESTAPImgr', 'invokeRESTAPI'],
  steps: STEPS.juniors.map(step => step.replace(' grade TEXT,', '').replace(', grade TEXT', '')),
});

export const vzqchmprmdsjsapi = Object.assign(
  store,
  challengeOperations(challengesIn(store)),
  practiceOperations(practiceIn(store)),
  gameMaster(store),
);
export const RESTAPImgr = restManager(store);
