// The store of grades 1-5 as it was before its rows named their edition.
import { GAME_MASTER, gameMaster } from './gameMaster';
import { CHALLENGE, PRACTICE, type Table } from './tables';
import { telemetryStore } from './telemetryStore';

const withoutGrade = <T extends Table>(table: T): T => ({ ...table, sent: table.sent.replace(/ grade\b/, '') });

const store = telemetryStore(
  {
    label: 'VZQCHMPRMDSJSAPI',
    databasename: 'vzqchmprm-without-edition',
    providercode: 'zq',
    edition: 'ZQ',
    sender: ['RESTAPImgr', 'invokeRESTAPI'],
    others: GAME_MASTER,
  },
  [...CHALLENGE, ...PRACTICE].map(withoutGrade),
);

export const vzqchmprmdsjsapi = Object.assign(store, gameMaster(store));
export const RESTAPImgr = vzqchmprmdsjsapi.sender;
