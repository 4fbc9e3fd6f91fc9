// What the telemetry stores keep: one description a table, from which all operations on it are made.

export interface Table {
  name: string;
  /** Operations are named by these two: "chm_" and "Gameplay" give chm_saveGameplay. */
  mode: '' | 'chm_' | 'prm_';
  kind: 'Gameplay' | 'Assessment' | 'Walletscore' | 'InteractEvent';
  /** The name under which the backend takes its rows. */
  api: string;
  /** What a save is given. The grade and the id of a new game play are the store's own. */
  record: string;
  /** What is sent, after the row's id. */
  sent: string;
}

export const CHALLENGE = [
  {
    name: 'chmgameplaytbl',
    mode: 'chm_',
    kind: 'Gameplay',
    api: 'txvzqchmgameplay',
    record: 'id_game avatarname deviceid start_time hints',
    sent: 'id_game_play id_game avatarname deviceid grade start_time hints',
  },
  {
    name: 'chmgameplaydetailtbl',
    mode: 'chm_',
    kind: 'Assessment',
    api: 'txvzqchmgameplaydetail',
    record: 'id_game_play id_question pass time2answer date_time_submission avatarname deviceid',
    sent: 'id_game_play id_question pass time2answer date_time_submission avatarname deviceid grade',
  },
  {
    name: 'chmwalletscoretbl',
    mode: 'chm_',
    kind: 'Walletscore',
    api: 'txvzqchmwalletscore',
    record: 'avatarname deviceid score datetime_lastupdated',
    sent: 'avatarname deviceid score datetime_lastupdated',
  },
] as const satisfies readonly Table[];

export const PRACTICE = [
  {
    name: 'prmgameplaytbl',
    mode: 'prm_',
    kind: 'Gameplay',
    api: 'txvzqprmgameplay',
    record: 'id_game avatarname deviceid start_time',
    sent: 'avatarname deviceid grade id_game_play id_game start_time',
  },
  {
    name: 'prmgameplaydetailtbl',
    mode: 'prm_',
    kind: 'Assessment',
    api: 'txvzqprmgameplaydetail',
    record: 'id_game_play id_question pass time2answer attempts date_time_submission avatarname deviceid',
    sent: 'avatarname deviceid grade id_game_play id_question pass time2answer attempts date_time_submission',
  },
  {
    name: 'prminteracteventtbl',
    mode: 'prm_',
    kind: 'InteractEvent',
    api: 'txvzqprmtavrinevents',
    record: 'id_game_play id_question date_time_event event_type res_id avatarname deviceid',
    sent: 'avatarname deviceid id_game_play id_question date_time_event event_type res_id',
  },
] as const satisfies readonly Table[];
