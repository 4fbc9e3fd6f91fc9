// What the rest of the system uses of the records.
export { releaseGames, telInitializer2 } from './challenge';
export { ZQdbDetails, ZQXdbDetails } from './learningTime';
export { keepSending } from './online';
export { practice, SET, telInitializer, telInitializerzqx } from './practice';
export { RESTAPImgr, RESTAPImgr_1, vzqchmprmdsjsapi, vzqprmdsjsapi } from './stores';
