// The script of the page: registers the states and starts the app.
import { accountScreens } from './accounts';
import { preloaders } from './accounts/preloader';
import { watchRecords } from './accounts/trouble';
import { app, Game } from './app/app';
import './outside';

Object.assign(
  Game,
  accountScreens,
  preloaders(async game => (await import('./menus')).prepare(game)),
);
watchRecords();
app.initialize();
