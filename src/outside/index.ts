// The names by which callers outside the app know it. They are global on the page, and they stay. Files of the three folders that
// are not named here are loaded by the page that needs them; each then adds its names itself.
import { zqreglogin, zqregloginzqx } from '../accounts/children';
import { ApiConfig } from '../app/apiConfig';
import { app, Game } from '../app/app';
import {
  flushPendingNotification,
  getStoredAccessToken,
  sendFcmTokenToBackend,
  syncFcmTokenSimple,
  tracknotificationopen,
} from '../app/push';
import { timeSaveFunc } from '../app/time';
import { telInitializer, telInitializer2, telInitializerzqx } from './games/reports';
import { RESTAPImgr, RESTAPImgr_1, vzqchmprmdsjsapi, vzqprmdsjsapi } from './operators/stores';
import { parser } from './page/address';
import { ZQXdbDetails } from './page/learningTime';
import { shareSession } from './page/session';

/** For the page around the app. */
const page = {
  app,
  Game,
  ApiConfig,
  parser,
  ZQXdbDetails,
  zqreglogin,
  zqregloginzqx,
  getStoredAccessToken,
  syncFcmTokenSimple,
  sendFcmTokenToBackend,
  tracknotificationopen,
  flushPendingNotification,
};

/** For games that such a page brings along. */
const games = { telInitializer, telInitializer2, telInitializerzqx, timeSaveFunc };

/** For whoever looks after the phones. */
const operators = { vzqchmprmdsjsapi, vzqprmdsjsapi, RESTAPImgr, RESTAPImgr_1 };

Object.assign(globalThis, page, games, operators);
shareSession();
