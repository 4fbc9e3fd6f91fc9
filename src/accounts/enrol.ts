// Makes a child known to the backend and keeps it on the phone.
import { app } from '../app/app';
import { isConnectionUsable, notTaken, post } from '../app/backend';
import { MESSAGES } from '../app/messages';
import { offerTokenAgain } from '../app/push';
import { type Child, LANGUAGES, type Language, session } from '../app/session';
import { device } from '../device';
import type { Edition } from './editions';
import { Refusal, Trouble, tellForgotten } from './trouble';

/** Every child is this one; a phone holds one child of each edition. */
const AVATAR = 'Fish';

/** The chosen language counts, whatever the backend remembers. */
export async function enrol(edition: Edition, language: Language): Promise<Child> {
  const deviceid = await installation();
  const login = await ask('login', { deviceid, grade: edition.grade, ...version() });
  const profile = await ask('getchild', { deviceid, grade: edition.grade });
  return keep(edition, deviceid, login, { ...profile, language });
}

/** Finds a child again who was registered from this very phone. */
export async function restore(edition: Edition): Promise<Child> {
  const deviceid = `${device.info.serial}_${device.info.uuid}`;
  const login = await ask('login', { deviceid });
  const profile = await ask('getchild', { deviceid, grade: edition.grade });
  return keep(edition, deviceid, login, profile);
}

/** Makes the child in the session known to the backend once more, when its rows were not taken. It plays meanwhile. */
export async function enrolAgain({ children, grade }: Edition) {
  const { avatarName: name, deviceId: deviceid } = session;
  if (!device.store.get(notTaken(grade))) return;
  const { description } = await ask('login', { name, deviceid, grade, ...version() });
  device.store.remove(notTaken(grade));
  await children.renew(description!);
  if (session.grade === grade) session.acctkn = description!;
  offerTokenAgain();
}

const version = () => ({ app_version_name: app.APP_VERSION_NAME! });

/** A child without a device id would leave no records. */
const installation = async () => (await device.push?.installationId()) || device.info.uuid;

type Texts = Partial<Record<string, string>>;

/** Where the backend names no device, the child is on the one that was asked for. */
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
  // The child plays all the same.
  await children.keep(child).catch(error => {
    console.warn('The child cannot be kept:', error);
    tellForgotten(child.languageSelected);
  });
  return child;
}

/** What a successful answer must hold. */
const NEEDED = { login: 'description', getchild: 'name' };

async function ask(endpoint: 'login' | 'getchild', body: Record<string, string>): Promise<Texts> {
  if (!isConnectionUsable()) throw new Trouble(MESSAGES.offline);
  const reply = await post(endpoint, { name: AVATAR, ...body }).catch(error => {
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
