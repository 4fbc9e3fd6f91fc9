// The browser for tests, benchmarks and videos. On Linux it comes with npm, elsewhere the installed one is used.
import { fileURLToPath } from 'node:url';
import packed from '@sparticuz/chromium';

const INSTALLED: Partial<Record<NodeJS.Platform, string>> = {
  darwin: '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  win32: 'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
};

/**
 * Returns the launch options. On Linux the browser sees no fonts of the machine, so a character that the app's own fonts lack
 * shows as a box.
 */
export const browserOptions = async () => ({
  executablePath: process.env.BROWSER_PATH ?? INSTALLED[process.platform] ?? (await packed.executablePath()),
  env: { ...process.env, FONTCONFIG_FILE: fileURLToPath(new URL('fonts.conf', import.meta.url)) },
});
