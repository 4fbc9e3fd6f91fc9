// Text on the canvas, sharp at any zoom, and with room for the marks above and below Indian and Urdu letters.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';

export const INK = PALETTE.ink;

export interface Lettering {
  size?: number;
  color?: number;
  /** The width in pixels at which text breaks into lines. */
  wrap?: number;
  /** The name of a font that the page has loaded. */
  font?: string;
}

/** A sum: numbers and Latin letters with the signs between them. */
const SUM = /[-−]?[\w(](?:[\w ()+\-−–×÷*/=<>:.,²³]*[\w)²³])?/g;
/** Invisible marks for the direction of reading: from the right beside FROM_RIGHT, from the left between FROM_LEFT and END. */
const [FROM_RIGHT, FROM_LEFT, END] = ['\u200F', '\u2066', '\u2069'];

/**
 * Puts Urdu text in the right order, since the canvas reads from the left. Sums in it are still read from the left and never
 * break, and its question mark is mirrored.
 */
export function inOrder(words: string) {
  if (!/\p{Script=Arabic}/u.test(words) || /^[\p{L}\p{M}\s]*$/u.test(words)) return words;
  return words
    .replace(SUM, sum => FROM_RIGHT + FROM_LEFT + sum.replace(/ /g, '\u00A0') + END + FROM_RIGHT)
    .replace(/^|$/gm, FROM_RIGHT)
    .replaceAll('?', '؟');
}

export function letters(
  scene: Phaser.Scene,
  x: number,
  y: number,
  words: string | number,
  { size = 32, color = INK, wrap, font = 'myfont' }: Lettering = {},
) {
  return scene.add
    .text(x, y, inOrder(String(words)), {
      fontFamily: `${font}, sans-serif`,
      fontSize: size,
      fontStyle: 'bold',
      color: css(color),
      align: 'center',
      // The framework cuts off marks that reach above or below plain letters.
      padding: { x: size * 0.1, y: size * 0.45 },
      resolution: scene.cameras.main.zoom,
      wordWrap: wrap ? { width: wrap } : undefined,
    })
    .setOrigin(0.5);
}

/** Shrinks a text that is wider than `width`. */
export function shrink<T extends { width: number; setScale(scale: number): unknown }>(text: T, width: number): T {
  text.setScale(Math.min(1, width / text.width));
  return text;
}

/**
 * Returns how far the letters reach above and below the middle of their text, in pixels. Marks in some scripts reach beyond the
 * line.
 */
export function reach(text: Phaser.GameObjects.Text): [up: number, down: number] {
  const lines = text.getWrappedText().map(line => text.context.measureText(line));
  const { ascent, descent } = text.style.getTextMetrics();
  const { top = 0, bottom = 0 } = text.padding;
  const half = (text.height - top - bottom) / 2;
  return [
    half - ascent + lines[0].actualBoundingBoxAscent,
    half - descent + lines[lines.length - 1].actualBoundingBoxDescent,
  ];
}

export interface Size {
  width: number;
  height: number;
}

/** Shrinks a text until no letter or mark leaves its room. */
export function keepWithin(text: Phaser.GameObjects.Text, { width, height }: Size) {
  return text.setScale(Math.min(1, width / text.width, height / (2 * Math.max(...reach(text)))));
}

/** Returns the font size at which all names of a row fit, so that they are equally large. */
export function alike(scene: Phaser.Scene, names: readonly string[], size: number, room: Size) {
  const scales = names.map(name => {
    const text = keepWithin(letters(scene, 0, 0, name, { size }), room);
    const { scale } = text;
    text.destroy();
    return scale;
  });
  return size * Math.min(...scales);
}
