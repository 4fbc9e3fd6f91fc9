// The telemetry store of the first games: rows belong to an access token, without an edition or a mode.
import type { Operations } from './recordTable';
import type { Row } from './store';
import type { Table } from './tables';
import { TelemetryStore } from './telemetryStore';

const TABLES = [
  {
    name: 'gameplaytbl',
    mode: '',
    kind: 'Gameplay',
    api: 'txvzsgameplay',
    record: 'id_game access_token start_time',
    sent: 'access_token id_game_play id_game start_time',
  },
  {
    name: 'assessmenttbl',
    mode: '',
    kind: 'Assessment',
    api: 'txvzsgameplaydetail',
    record: 'id_game_play id_question pass time2answer attempts date_time_submission access_token',
    sent: 'access_token id_game_play id_question pass time2answer attempts date_time_submission',
  },
  {
    name: 'interacteventtbl',
    mode: '',
    kind: 'InteractEvent',
    api: 'txtavrinevents',
    record: 'id_game_play id_question date_time_event event_type res_id access_token',
    sent: 'access_token id_game_play id_question date_time_event event_type res_id',
  },
] as const satisfies readonly Table[];

class OlderStore extends TelemetryStore {
  constructor() {
    super(
      {
        label: 'VZSJSAPI',
        databasename: 'vzs',
        providercode: 'zs',
        edition: 'ZQ',
        sender: ['RESTAPImgr', 'invokeRESTAPI'],
        secret: true,
      },
      TABLES,
    );
  }

  override accepts(operation: string, record: Row, required: readonly string[]) {
    const complete = super.accepts(operation, record, required);
    if (!complete) this.error(`${operation}: ${required.find(field => record[field] === '')} is null`);
    return complete;
  }

  deleteAllGameplayRecords() {
    this.remove('deleteAllGameplayRecords', [{ sql: 'DELETE FROM gameplaytbl' }]);
  }

  deleteAllAssessmentRecords() {
    this.remove('deleteAllAssessmentRecords', [{ sql: 'DELETE FROM assessmenttbl' }]);
  }

  deleteAllInteractEventRecords() {
    this.remove('deleteAllInteractEventRecords', [{ sql: 'DELETE FROM interacteventtbl' }]);
  }
}

export const vzsdsjsapi = new OlderStore() as OlderStore & Operations<(typeof TABLES)[number]>;
export const RESTAPImgr = vzsdsjsapi.sender;
