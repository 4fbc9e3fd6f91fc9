// The fonts of the page: one round style in all nine languages. The file of a script is fetched when a text first needs it.
import devanagari from '@fontsource/baloo-2/files/baloo-2-devanagari-700-normal.woff2';
import latin from '@fontsource/baloo-2/files/baloo-2-latin-700-normal.woff2';
import latinMore from '@fontsource/baloo-2/files/baloo-2-latin-ext-700-normal.woff2';
import gujarati from '@fontsource/baloo-bhai-2/files/baloo-bhai-2-gujarati-700-normal.woff2';
import urdu from '@fontsource/baloo-bhaijaan-2/files/baloo-bhaijaan-2-arabic-700-normal.woff2';
import odiya from '@fontsource/baloo-bhaina-2/files/baloo-bhaina-2-oriya-700-normal.woff2';
import kannada from '@fontsource/baloo-tamma-2/files/baloo-tamma-2-kannada-700-normal.woff2';
import tamil from '@fontsource/baloo-thambi-2/files/baloo-thambi-2-tamil-700-normal.woff2';
import telugu from '@fontsource/noto-sans-telugu/files/noto-sans-telugu-telugu-700-normal.woff2';
import signs from './signs.ttf';

/** The font names that texts ask for. All stand for the same letters. */
const NAMES = ['myfont', 'regfont1', 'regfont2', 'regfont3', 'regfont4', 'gradefont', 'Akzidenz-Grotesk BQ'];

const FILES = [
  [latin, 'U+0-2AF,U+2000-209F,U+20AC,U+2122,U+2191,U+2193,U+2212'],
  [latinMore, 'U+20B9'],
  // π → ≈ ≠, which the packages leave out: pyftsubset Baloo2-Bold.ttf --text=π→≈≠ --notdef-outline --no-hinting
  [signs, 'U+3C0,U+2192,U+2248,U+2260'],
  [devanagari, 'U+900-97F'],
  [gujarati, 'U+A80-AFF'],
  [odiya, 'U+B00-B7F'],
  [tamil, 'U+B80-BFF'],
  [telugu, 'U+C00-C7F'],
  [kannada, 'U+C80-CFF'],
  [urdu, 'U+600-6FF'],
];

for (const name of NAMES) {
  for (const [file, unicodeRange] of FILES) {
    document.fonts.add(new FontFace(name, `url("${file}")`, { unicodeRange, weight: '400 700' }));
  }
}

/** Milliseconds to wait for a font. After that the phone's own letters are used. */
const PATIENCE = 3000;

/** Characters that texts of all languages need: digits, and the rupee sign and π, which have files of their own. */
export const SIGNS = '0₹π';

/** Waits until all letters of a text can be drawn. The canvas does not redraw a text when a font comes late. */
export async function lettersReady(text = SIGNS, font = 'myfont') {
  const late = new Promise(done => setTimeout(done, PATIENCE));
  try {
    await Promise.race([document.fonts.load(`bold 32px "${font}"`, text), late]);
  } catch (error) {
    console.warn('Letters are missing:', error);
  }
}
