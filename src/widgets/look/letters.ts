// Text on the canvas: sharp, and with room for the marks above and below Indian and Urdu letters.
import type * as Phaser from 'phaser';
import { css, PALETTE } from '../../colours';

export const INK = PALETTE.ink;

export interface Lettering {
  size?: number;
  color?: number;
  /** Where longer text breaks, in pixels. */
  wrap?: number;
  /** The page's font by its name there. */
  font?: string;
}

/** Numbers and letters, with the signs between them. */
const SUM = /[-−]?[\w(](?:[\w ()+\-−–×÷*/=<>:.,²³]*[\w)²³])?/g;
/** Invisible marks: what lies beside the first reads from the right, what lies within the others from the left. */
const [FROM_RIGHT, FROM_LEFT, END] = ['\u200F', '\u2066', '\u2069'];

/**
 * The canvas reads from the left. Urdu reads from the right, but a sum in it from the left, and it never breaks. Its question
 * mark looks the other way.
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
      // The framework cuts off what stands above or below the plain letters.
      padding: { x: size * 0.1, y: size * 0.45 },
      resolution: scene.cameras.main.zoom,
      wordWrap: wrap ? { width: wrap } : undefined,
    })
    .setOrigin(0.5);
}

/** Long words shrink to the width that they have. */
export function shrink<T extends { width: number; setScale(scale: number): unknown }>(text: T, width: number): T {
  text.setScale(Math.min(1, width / text.width));
  return text;
}

/** How far the letters reach above and below the middle of their text. Some scripts have marks beyond its lines. */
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

/** Words shrink until no letter and no mark runs out of their room. */
export function keepWithin(text: Phaser.GameObjects.Text, { width, height }: Size) {
  return text.setScale(Math.min(1, width / text.width, height / (2 * Math.max(...reach(text)))));
}

/** Names of one row have one size: that in which all fit. */
export function alike(scene: Phaser.Scene, names: readonly string[], size: number, room: Size) {
  const scales = names.map(name => {
    const text = keepWithin(letters(scene, 0, 0, name, { size }), room);
    const { scale } = text;
    text.destroy();
    return scale;
  });
  return size * Math.min(...scales);
}
