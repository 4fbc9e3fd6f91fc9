// The telemetry stores: one for grades 1-5, and one for the practice of grades 6-8.
import { gameMaster } from './outside/gameMaster';
import { challengeOperations, practiceOperations, restManager } from './outside/operations';
import { STEPS } from './tables';
import { challengesIn, practiceIn, TelemetryStore } from './telemetryStore';

const juniors = new TelemetryStore({
  label: 'VZQCHMPRMDSJSAPI',
  databasename: 'vzqchmprm',
  providercode: 'zq',
  edition: 'ZQ',
  syncLine: `syncTelemetryData inside zq${'&'.repeat(47)}`,
  sender: ['RESTAPImgr', 'invokeRESTAPI'],
  steps: STEPS.juniors,
});

const seniors = new TelemetryStore({
  label: 'vzqprmdsjsapi',
  databasename: 'vzqprm',
  providercode: 'zqx',
  edition: 'ZQX',
  syncLine: `syncTelemetryData inside zqx${'[]'.repeat(14)}`,
  sender: ['RESTAPImgr_1', 'invokeRESTAPI_1'],
  steps: STEPS.seniors,
});

export const challenges = challengesIn(juniors);
export const juniorPractice = practiceIn(juniors);
export const seniorPractice = practiceIn(seniors);

export const vzqchmprmdsjsapi = Object.assign(
  juniors,
  challengeOperations(challenges),
  practiceOperations(juniorPractice),
  gameMaster(juniors),
);
export const vzqprmdsjsapi = Object.assign(seniors, practiceOperations(seniorPractice));

export const RESTAPImgr = restManager(juniors);
const { invokeRESTAPI: invokeRESTAPI_1, ...manager } = restManager(seniors);
export const RESTAPImgr_1 = { ...manager, invokeRESTAPI_1 };
