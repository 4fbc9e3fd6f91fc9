// What tells the rows of the two editions apart: on the phone, in the log and at the backend.
import { STEPS } from './tables';

export interface Edition {
  /** Opens the lines of its log. */
  label: string;
  databaseName: string;
  /** The statements that make its tables. */
  steps: readonly string[];
  /** Its name in the log line of each saved row. */
  name: 'ZQ' | 'ZQX';
  /** The first grade of the edition: its rows say so whichever grade the child plays. */
  grade: '1st Grade' | '6th Grade';
  /** Opens the id of every game play. */
  prefix: string;
  /** The log line when all waiting rows are sent, if there is one. */
  sending?: string;
  /** The names in the log for what posts the rows. */
  sender: readonly [object: string, operation: string];
  /** Its rows have access tokens, so the log does not show what is posted. */
  secret?: boolean;
}

export const JUNIORS: Edition = {
  label: 'VZQCHMPRMDSJSAPI',
  databaseName: 'vzqchmprm',
  steps: STEPS.juniors,
  name: 'ZQ',
  grade: '1st Grade',
  prefix: 'zq',
  sending: `syncTelemetryData inside zq${'&'.repeat(47)}`,
  sender: ['RESTAPImgr', 'invokeRESTAPI'],
};

export const SENIORS: Edition = {
  label: 'vzqprmdsjsapi',
  databaseName: 'vzqprm',
  steps: STEPS.seniors,
  name: 'ZQX',
  grade: '6th Grade',
  prefix: 'zqx',
  sending: `syncTelemetryData inside zqx${'[]'.repeat(14)}`,
  sender: ['RESTAPImgr_1', 'invokeRESTAPI_1'],
};
