// Prints at the end of a build which backend the app will use. A wrong address stops the build, since a phone would only say
// that the login has failed.
import type { Plugin, ResolvedConfig } from 'vite';

/** The settings that are addresses. */
const FETCHED = ['VITE_BACKEND', 'VITE_PACKS', 'VITE_UPDATE_DOCUMENT'];

export function checkAddresses(env: Record<string, string>) {
  const wrong = FETCHED.filter(name => env[name] && !(/^https?:\/\//.test(env[name]) && URL.canParse(env[name])));
  if (wrong.length)
    throw new Error(wrong.map(name => `${name} must begin with https://, not "${env[name]}"`).join('\n'));
}

export function addresses(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'addresses',
    apply: 'build',
    configResolved(resolved) {
      config = resolved;
      checkAddresses(config.env);
    },
    closeBundle() {
      const { env, logger } = config;
      if (env.VITE_BACKEND) logger.info(`Backend: ${env.VITE_BACKEND}`);
      else logger.warn("Backend: the app's own host. A file .env.production (in UTF-8) would name another one.");
    },
  };
}
