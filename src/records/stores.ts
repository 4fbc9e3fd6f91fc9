// The telemetry stores: one for grades 1-5, and one for the practice of grades 6-8.
import { gameMaster } from './gameMaster';
import { CHALLENGE, PRACTICE, STEPS } from './tables';
import { telemetryStore } from './telemetryStore';

const store = telemetryStore(
  {
    label: 'VZQCHMPRMDSJSAPI',
    databasename: 'vzqchmprm',
    providercode: 'zq',
    edition: 'ZQ',
    syncLine: `syncTelemetryData inside zq${'&'.repeat(47)}`,
    sender: ['RESTAPImgr', 'invokeRESTAPI'],
    steps: STEPS.juniors,
  },
  [...CHALLENGE, ...PRACTICE],
);

export const vzqchmprmdsjsapi = Object.assign(store, gameMaster(store));
export const RESTAPImgr = vzqchmprmdsjsapi.sender;

export const vzqprmdsjsapi = telemetryStore(
  {
    label: 'vzqprmdsjsapi',
    databasename: 'vzqprm',
    providercode: 'zqx',
    edition: 'ZQX',
    syncLine: `syncTelemetryData inside zqx${'[]'.repeat(14)}`,
    sender: ['RESTAPImgr_1', 'invokeRESTAPI_1'],
    steps: STEPS.seniors,
  },
  PRACTICE,
);
export const RESTAPImgr_1 = vzqprmdsjsapi.sender;
