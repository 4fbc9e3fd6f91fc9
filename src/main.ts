// The page's script: gives the states their names and starts the app.
import { accountScreens } from './accounts';
import { watchRecords } from './accounts/trouble';
import { app, Game } from './app/app';
import { preloaders } from './app/preloader';

Object.assign(
  Game,
  accountScreens,
  preloaders(async game => (await import('./menus')).prepare(game)),
);
watchRecords();
app.initialize();
