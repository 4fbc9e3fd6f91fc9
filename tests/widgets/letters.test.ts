// How texts are written on the canvas.
import { expect, test } from 'vitest';
import { lettersReady } from '../../src/app/fonts';
import { LANGUAGES } from '../../src/app/session';
import { textsIn } from '../../src/menus/lang';
import { inOrder } from '../../src/widgets/letters';

/** The first letters from the left, as they look. */
function left(words: string, width: number, font = 'myfont') {
  const canvas = document.createElement('canvas');
  canvas.width = 400;
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.font = `bold 32px ${font}`;
  context.fillText(words, 0, 40);
  return context.getImageData(0, 0, width, 60).data.join();
}

test.each(['8 - 3', '7 > 5', '-12', '2x + 3 = 7'])('"%s" reads from left to right within Urdu', async sum => {
  await lettersReady(`${sum}آم کتنے؟`);
  const alone = left(sum, 20);
  expect(left(inOrder(`آم ${sum}`), 20)).toBe(alone);
  expect(left(inOrder(`آم کتنے؟ ${sum}`), 20)).toBe(alone);
});

test.each([
  ['5 آم', 'آم'],
  ['آم!', '!'],
])('"%s" ends at the left with "%s"', async (words, end) => {
  await lettersReady(words);
  const width = end === '!' ? 8 : 20;
  expect(left(inOrder(words), width)).toBe(left(end, width));
});

test.each(LANGUAGES)('each letter of %s has one file, which draws it', async language => {
  const letters = new Set(Object.values(textsIn(language)).join('').match(/\p{L}/gu));
  const looks = new Set<string>();
  for (const letter of letters) {
    expect(await document.fonts.load('bold 32px myfont', letter), letter).toHaveLength(1);
    // What a file lacks is a box, or the phone's own letter.
    const look = left(letter, 40);
    expect(looks.has(look) || look === left(letter, 40, 'nofont'), letter).toBe(false);
    looks.add(look);
  }
});
