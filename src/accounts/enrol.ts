// Makes a child known to the backend.
import { app } from '../app/app';
import { isConnectionUsable, post } from '../app/backend';
import type { Language, User } from '../app/session';
import { device } from '../device';
import type { Edition } from './editions';
import { MESSAGES, Trouble } from './trouble';

/** Every child is this one; a phone holds one child of each edition. */
const AVATAR = 'Fish';

/** The chosen language counts, whatever the backend remembers. */
export async function enrol(edition: Edition, language: Language): Promise<User> {
  const mark = { grade: edition.grade };
  const login = await ask('login', 'description', { ...mark, app_version_name: app.APP_VERSION_NAME! });
  const { name, deviceid, grade } = await ask('getchild', 'name', mark);
  return { uid: login.description, name, language, deviceid, grade: grade || edition.grade };
}

/** Resolves to the texts of a successful answer, which must have the one that is needed. */
async function ask(endpoint: 'login' | 'getchild', needed: string, values: Record<string, string>) {
  const deviceid = (await device.push?.installationId()) ?? device.info.uuid;
  if (!isConnectionUsable()) throw new Trouble(MESSAGES.offline);
  const reply = await post(endpoint, { name: AVATAR, deviceid, ...values }).catch(error => {
    console.warn(`${endpoint} failed:`, error);
    throw new Trouble(MESSAGES[endpoint]);
  });
  const isText = (field: [string, unknown]): field is [string, string] => typeof field[1] === 'string';
  const texts = Object.fromEntries(Object.entries(reply).filter(isText));
  const { status, description } = texts;
  if (status === 'success' && texts[needed]) return texts;
  throw new Trouble(status !== 'success' && status && description ? `${status}\n${description}` : MESSAGES[endpoint]);
}
