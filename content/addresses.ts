// Checks the settings of a build, and tells at its end which backend the app will use. What is certainly wrong stops the build,
// since a phone would only say that the login has failed.
import { existsSync, readFileSync } from 'node:fs';
import type { Plugin, ResolvedConfig } from 'vite';

const FILE = '.env.production';
/** The settings that are addresses. */
const FETCHED = ['VITE_BACKEND', 'VITE_PACKS', 'VITE_UPDATE_DOCUMENT'];
const SETTINGS = [...FETCHED, 'VITE_STORE_PAGE', 'VITE_PACKAGE_ZQ', 'VITE_PACKAGE_ZQX'];

type Settings = Readonly<Record<string, string>>;

/** Refuses a file whose first line would not be read. Some editors begin a file with a mark, or write two bytes for each letter. */
export function checkFile(content: Uint8Array) {
  if (content[0] > 127) throw new Error(`${FILE} must be saved as "UTF-8", without a byte order mark (BOM)`);
}

export function checkAddresses(env: Settings) {
  const wrong = FETCHED.filter(name => env[name] && !(/^https?:\/\//.test(env[name]) && URL.canParse(env[name])));
  if (wrong.length)
    throw new Error(wrong.map(name => `${name} must begin with https://, not "${env[name]}"`).join('\n'));
}

/** What may be meant, but is more likely a slip. */
export function doubtsAbout(env: Settings): string[] {
  const strange = Object.keys(env).filter(name => name.startsWith('VITE_') && !SETTINGS.includes(name));
  const open = FETCHED.filter(name => env[name]?.startsWith('http://'));
  return [
    ...strange.map(name => `${name} is not used. The settings are ${SETTINGS.join(', ')}.`),
    ...open.map(name => `${name} begins with http://, which an app on https cannot reach.`),
  ];
}

export function addresses(): Plugin {
  let config: ResolvedConfig;
  let hasFile = false;
  return {
    name: 'addresses',
    apply: 'build',
    configResolved(resolved) {
      config = resolved;
      const path = `${config.envDir}/${FILE}`;
      hasFile = existsSync(path);
      if (hasFile) checkFile(readFileSync(path));
      checkAddresses(config.env);
    },
    closeBundle() {
      const { env, logger } = config;
      for (const doubt of doubtsAbout(env)) logger.warn(doubt);
      if (env.VITE_BACKEND) logger.info(`Backend: ${env.VITE_BACKEND}`);
      else if (hasFile)
        logger.warn(`Backend: the app's own host. ${FILE} has no VITE_BACKEND, which would name another one.`);
      else logger.warn(`Backend: the app's own host. A file ${FILE} would name another one.`);
    },
  };
}
