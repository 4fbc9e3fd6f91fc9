// The page's script: gives the states their names and starts the app.
import { accountScreens } from './accounts';
import { watchRecords } from './accounts/trouble';
import { app, Game } from './app/app';

Object.assign(Game, accountScreens);
watchRecords();
app.initialize();
