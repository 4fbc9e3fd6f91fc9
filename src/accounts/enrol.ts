// Registers children with the backend, and stores them on the phone.
import { ApiConfig } from '../app/apiConfig';
import { app } from '../app/app';
import { isConnectionUsable, post, refusedRowsKey } from '../app/backend';
import { MESSAGES } from '../app/messages';
import { offerTokenAgain } from '../app/push';
import { type Child, LANGUAGES, type Language, session } from '../app/session';
import { device } from '../device';
import type { Edition } from './editions';
import { Refusal, Trouble, tellNotStored } from './trouble';

/** The name of every child. A phone has one child in each edition. */
const AVATAR = 'Fish';

/** Registers a child. It gets the language that it has chosen, even if the backend remembers another one. */
export async function enrol(edition: Edition, language: Language): Promise<Child> {
  const deviceid = await installation();
  const login = await ask('login', { deviceid, grade: edition.grade, ...version() });
  const profile = await ask('getchild', { deviceid, grade: edition.grade });
  return keep(edition, deviceid, login, { ...profile, language });
}

/** Registers a child who is named after a picture, at an older address of the backend. */
export async function enrolAs(name: string, edition: Edition, root: string, language?: Language): Promise<Child> {
  const deviceid = await installation();
  const login = await ask('login', { name, deviceid }, root);
  const profile = await ask('getchild', { name, deviceid }, root);
  return keep(edition, deviceid, login, language ? { ...profile, language } : profile);
}

/** Finds a child again who was registered on this phone. */
export async function restore(edition: Edition): Promise<Child> {
  const deviceid = `${device.info.serial}_${device.info.uuid}`;
  const login = await ask('login', { deviceid });
  const profile = await ask('getchild', { deviceid, grade: edition.grade });
  return keep(edition, deviceid, login, profile);
}

/** Registers the child of the session again if the backend has refused its rows. The child can play meanwhile. */
export async function enrolAgain({ children, grade }: Edition) {
  const { avatarName: name, deviceId: deviceid } = session;
  if (!device.store.get(refusedRowsKey(grade))) return;
  const { description } = await ask('login', { name, deviceid, grade, ...version() });
  device.store.remove(refusedRowsKey(grade));
  await children.renew(description!);
  if (session.grade === grade) session.acctkn = description!;
  offerTokenAgain();
}

const version = () => ({ app_version_name: app.APP_VERSION_NAME! });

/** Returns the id of this installation. A child without one would leave no records. */
const installation = async () => (await device.push?.installationId()) || device.info.uuid;

type Texts = Partial<Record<string, string>>;

/** Stores a child as the backend describes it. `asked` is the device id that was sent to it, in case it returns none. */
async function keep({ children, grade: mark }: Edition, asked: string, login: Texts, profile: Texts) {
  const { name, language, deviceid, grade } = profile;
  const child: Child = {
    acctkn: login.description!,
    avatarName: name!,
    languageSelected: LANGUAGES.find(known => known === language) ?? 'English',
    deviceId: deviceid || asked,
    grade: grade || mark,
  };
  offerTokenAgain();
  // A child who cannot be stored plays all the same.
  await children.keep(child).catch(error => {
    console.warn('The child cannot be kept:', error);
    tellNotStored(child.languageSelected);
  });
  return child;
}

/** The field that a successful answer must have. */
const NEEDED = { login: 'description', getchild: 'name' };

async function ask(
  endpoint: 'login' | 'getchild',
  body: Record<string, string>,
  root = ApiConfig.base,
): Promise<Texts> {
  if (!isConnectionUsable()) throw new Trouble(MESSAGES.offline);
  const reply = await post(`${root}/${endpoint}`, { name: AVATAR, ...body }).catch(error => {
    console.warn(`${endpoint} failed:`, error);
    throw new Trouble(MESSAGES[endpoint]);
  });
  const isText = (field: [string, unknown]): field is [string, string] => typeof field[1] === 'string';
  const texts: Texts = Object.fromEntries(Object.entries(reply).filter(isText));
  const { status, description } = texts;
  if (status === 'success' && texts[NEEDED[endpoint]]) return texts;
  if (status && status !== 'success') throw new Refusal([status, description].filter(Boolean).join('\n'));
  console.warn(`${endpoint} failed: the answer has no "${status ? NEEDED[endpoint] : 'status'}"`);
  throw new Trouble(MESSAGES[endpoint]);
}
