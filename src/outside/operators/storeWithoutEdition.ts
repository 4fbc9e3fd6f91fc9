// The store of grades 1 to 5 for a backend that takes no `grade`: its rows do not name their edition. A page loads this file for
// such a backend, and then has this `vzqchmprmdsjsapi` in place of the other one. The app's own games do not report to it.
import { JUNIORS } from '../../records/editions';
import { Outbox } from '../../records/outbox';
import { CHALLENGE, PRACTICE, type Table } from '../../records/tables';
import { gameMaster } from './gameMaster';
import { posting, restManager, telemetry } from './stores';

const outbox = new Outbox({
  ...JUNIORS,
  databaseName: 'vzqchmprm-without-edition',
  steps: JUNIORS.steps.map(step => step.replace(', grade TEXT', '')),
  sending: undefined,
});
const tables: Table[] = [...Object.values(CHALLENGE), ...Object.values(PRACTICE)];
for (const table of tables) outbox.rows({ ...table, sent: table.sent.replace(' grade', '') });

export const vzqchmprmdsjsapi = Object.assign(telemetry(outbox), gameMaster(outbox));
export const RESTAPImgr = { ...restManager(outbox), invokeRESTAPI: posting(outbox) };

Object.assign(globalThis, { vzqchmprmdsjsapi, RESTAPImgr });
