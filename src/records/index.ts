// What the rest of the system uses of the records.
import { releaseGames } from './challenge';
import { ZQdbDetails, ZQXdbDetails } from './learningTime';
import { vzqchmprmdsjsapi, vzqprmdsjsapi } from './stores';

export { telInitializer2 } from './challenge';
export { ZQdbDetails, ZQXdbDetails } from './learningTime';
export { keepSending } from './online';
export { practice, SET, telInitializer, telInitializerzqx } from './practice';
export { RESTAPImgr, RESTAPImgr_1, vzqchmprmdsjsapi, vzqprmdsjsapi } from './stores';

/** Opens all stores: once, before the first game. */
export function openRecords() {
  vzqchmprmdsjsapi.initializeDS();
  releaseGames();
  vzqprmdsjsapi.initializeDS();
  ZQdbDetails.initializeDB();
  ZQXdbDetails.initializeDB();
}
