// Finds words on the screen that are too small to read, or that run out of their card, button or board.
import * as Phaser from 'phaser';
import { between } from '../../src/maths/plane';
import { reach } from '../../src/widgets/look/letters';
import type { Thing } from '../../src/widgets/stage/thing';

const { Container, Image, Rectangle, Text } = Phaser.GameObjects;

/** The least size of letters, in pixels. It is a little less than that of our smallest texts, since long words shrink. */
const SMALLEST = 17;

/** Returns whether a text has words. Numbers, signs and units are the same in all languages. */
export const hasWords = (text: string) => /\p{L}[\p{L}\p{M}]{2}/u.test(text);

/** Returns all visible things, from the back to the front. */
const seenIn = (things: readonly Phaser.GameObjects.GameObject[]): Thing[] =>
  things.flatMap(thing => {
    const { visible, alpha } = thing as Phaser.GameObjects.Image;
    if (!visible || !alpha) return [];
    return thing instanceof Container ? seenIn(thing.list) : [thing as Thing];
  });

/** Returns a line for each text that is too small or too long. */
export function misfits({ children, cameras }: Phaser.Scene): string[] {
  const seen = seenIn(children.list);
  return seen.flatMap((text, i) => {
    if (!(text instanceof Text) || !hasWords(text.text)) return [];
    const { width, height, originX, originY, padding, style } = text;
    const matrix = text.getWorldTransformMatrix();
    const size = Math.round(Number.parseFloat(String(style.fontSize)) * matrix.scaleY);
    if (size < SMALLEST) return `"${text.text}" is only ${size} high`;

    const [x, y] = [width * (0.5 - originX), height * (0.5 - originY)];
    const half = width / 2 - (padding.left ?? 0);
    const [up, down] = reach(text);
    const corners = [matrix.transformPoint(x - half, y - up), matrix.transformPoint(x + half, y + down)] as const;
    const middle = between(...corners);
    const grounds = seen.slice(0, i).filter(thing => thing instanceof Rectangle || thing instanceof Image);
    const place =
      grounds.map(thing => thing.getBounds()).findLast(ground => ground.contains(middle.x, middle.y)) ??
      cameras.main.worldView;
    return corners.every(({ x, y }) => place.contains(x, y)) ? [] : `"${text.text}" runs out of its place`;
  });
}
