// The browser for tests, benchmarks and videos: on Linux it comes with npm, elsewhere the installed one serves.
import { fileURLToPath } from 'node:url';
import packed from '@sparticuz/chromium';

const INSTALLED: Partial<Record<NodeJS.Platform, string>> = {
  darwin: '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  win32: 'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
};

/** How it is launched. On Linux it sees no fonts of the machine: a character that the app's own letters lack shows as a box. */
export const browserOptions = async () => ({
  executablePath: process.env.BROWSER_PATH ?? INSTALLED[process.platform] ?? (await packed.executablePath()),
  env: { ...process.env, FONTCONFIG_FILE: fileURLToPath(new URL('fonts.conf', import.meta.url)) },
});
