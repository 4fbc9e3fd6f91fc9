// The store of grades 1-5 as it was before its rows named their edition.
import { gameMaster } from './gameMaster';
import { CHALLENGE, PRACTICE, STEPS, type Table } from './tables';
import { telemetryStore } from './telemetryStore';

const withoutGrade = <T extends Table>(table: T): T => ({ ...table, sent: table.sent.replace(/ grade\b/, '') });

const store = telemetryStore(
  {
    label: 'VZQCHMPRMDSJSAPI',
    databasename: 'vzqchmprm-without-edition',
    providercode: 'zq',
    edition: 'ZQ',
    sender: ['RESTAPImgr', 'invokeRESTAPI'],
    steps: STEPS.juniors.map(step => step.replace(' grade TEXT,', '').replace(', grade TEXT', '')),
  },
  [...CHALLENGE, ...PRACTICE].map(withoutGrade),
);

export const vzqchmprmdsjsapi = Object.assign(store, gameMaster(store));
export const RESTAPImgr = vzqchmprmdsjsapi.sender;
