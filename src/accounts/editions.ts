// The two editions of the games. Their account screens are the same; only these values differ.
import { settings } from '../app/settings';
import { zqreglogin, zqregloginzqx } from './children';

const packsOf = (name: string, folder: string) => `Android/data/${name}/Files/Download/${folder}/www/`;

export const JUNIORS = {
  title: 'Quorix 1-5 by Velmora',
  /** The name of the edition in what is sent to the backend. */
  grade: '1st Grade',
  children: zqreglogin,
  contentRoot: packsOf(settings.packages.zq, '.gameFilesZQV5_0_5'),
  login: 'appLoginScreen',
  registration: 'registrationLangSelectionScreen',
  splash: 'adSplashScreenzq',
  profile: 'appLoginEditScreen',
  languages: 'editLangScreen',
  session: 'index2',
  preloader: 'preloader',
};

export type Edition = typeof JUNIORS;

export const SENIORS: Edition = {
  title: 'Quorix 6-8 by Velmora',
  grade: '6th Grade',
  children: zqregloginzqx,
  contentRoot: packsOf(settings.packages.zqx, '.gameFilesZQXV10_2'),
  login: 'appLoginScreenzqx',
  registration: 'registrationLangSelectionScreenzqx',
  splash: 'adSplashScreenzqx',
  profile: 'appLoginEditScreenzqx',
  languages: 'editLangScreenzqx',
  session: 'index2zqx',
  preloader: 'preloaderzqx',
};
