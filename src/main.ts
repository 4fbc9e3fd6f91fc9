// The page's script: gives the states their names and starts the app.
import { app } from './app/app';

app.initialize();
