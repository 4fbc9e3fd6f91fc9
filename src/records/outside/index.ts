// The records by the names that callers outside the app know. The page has each of these as a global object.
export { telInitializer, telInitializer2, telInitializerzqx } from './games';
export { ZQXdbDetails } from './learningTime';
export { RESTAPImgr, RESTAPImgr_1, vzqchmprmdsjsapi, vzqprmdsjsapi } from './stores';
