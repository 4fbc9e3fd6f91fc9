// How texts are written on the canvas.
import { expect, test } from 'vitest';
import { lettersReady } from '../../src/app/fonts';
import { inOrder } from '../../src/widgets/look/letters';

/** Returns the pixels of the first letters from the left. */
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
  ['آم?', '؟'],
])('"%s" ends at the left with "%s"', async (words, end) => {
  await lettersReady(words);
  const width = end.length === 1 ? 8 : 20;
  expect(left(inOrder(words), width)).toBe(left(end, width));
});

const code = import.meta.glob<string>('../../src/**/*.ts', { query: '?raw', import: 'default', eager: true });

test('the app has a letter of its own for each character that it can write', async () => {
  const written = Object.values(code)
    .join('\n')
    .replace(/\/\*.*?\*\/|\/\/ [^\n]*/gs, '');
  // A character that no font has is drawn as a box.
  const box = left('\uE000', 40);
  const missing = [];
  for (const character of new Set(written.match(/[^\p{C}\p{Z}]/gu))) {
    const files = await document.fonts.load('bold 32px myfont', character);
    if (files.length !== 1 || left(character, 40) === box) missing.push(character);
  }
  expect(missing).toEqual([]);
});
