// The browser for tests, benchmarks and videos: on Linux it comes with npm, elsewhere the installed one serves.
import packed from '@sparticuz/chromium';

const INSTALLED: Partial<Record<NodeJS.Platform, string>> = {
  darwin: '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  win32: 'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
};

export const browserPath = async () =>
  process.env.BROWSER_PATH ?? INSTALLED[process.platform] ?? packed.executablePath();
