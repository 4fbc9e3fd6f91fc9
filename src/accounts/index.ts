// The account screens by the names of their states.
import type * as Phaser from 'phaser';
import { type Edition, JUNIORS, SENIORS } from './editions';
import { ForceUpdate } from './forceUpdate';
import { LanguageEdit } from './languageEdit';
import { Login } from './login';
import { MainScreen } from './mainScreen';
import { Profile } from './profile';
import { Registration } from './registration';
import { SessionStart } from './sessionStart';
import { Splash } from './splash';

/**
 * Gives each state name a function that builds its screen, so no screen exists until its function
 * is called. The names come from the edition and must differ between the two: both sets are spread
 * into one object, where a later entry replaces an earlier one of the same name.
 */
const screensOf = (edition: Edition): Record<string, () => Phaser.Scene> => ({
  [edition.login]: () => new Login(edition),
  [edition.registration]: () => new Registration(edition),
  [edition.splash]: () => new Splash(edition),
  [edition.profile]: () => new Profile(edition),
  [edition.languages]: () => new LanguageEdit(edition),
  [edition.session]: () => new SessionStart(edition),
});

export const accountScreens = {
  forceUpdate: () => new ForceUpdate(),
  mainScreen: () => new MainScreen(),
  ...screensOf(JUNIORS),
  ...screensOf(SENIORS),
};
