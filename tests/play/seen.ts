// Records some screens of a game, small and side by side in a file. A change of what is seen fails until somebody has looked at
// it.
import { expect } from 'vitest';
import { commands } from 'vitest/browser';
import { picturesHere } from '../../src/app/sheet';
import type { Child } from './child';

const WIDE = 160;
const HIGH = 80;
/** The height of the upper bar, as a fraction of the screen. It is left out, since it shows the time. */
const BAR = 50 / 540;
/** Milliseconds until things have stopped moving. */
export const SETTLING = 600;

/** The side of a square in pixels of the small picture. Screens are compared by the mean colour of each square. */
const BLOCK = 4;
/**
 * The difference in colour, from 0 to 255, from which screens count as different. A changed digit makes about 30. Letters can
 * differ a little between browsers.
 */
const ALIKE = 12;

export class Seen {
  private readonly looks: HTMLCanvasElement[] = [];

  /** Records what the child sees now. Endless movements are set to their start. */
  async look(child: Child) {
    await child.wait(SETTLING);
    await picturesHere();
    for (const tween of child.scene!.tweens.getTweens()) if (tween.isInfinite) tween.seek(0);
    const look = Object.assign(document.createElement('canvas'), { width: WIDE, height: HIGH });
    const pen = look.getContext('2d')!;
    pen.imageSmoothingQuality = 'high';
    const canvas = child.paint();
    const bar = BAR * canvas.height;
    pen.drawImage(canvas, 0, bar, canvas.width, canvas.height - bar, 0, 0, WIDE, HIGH);
    this.looks.push(look);
  }

  /** Compares the screens with the stored ones. With `-u` they are stored again. */
  async expectAsKept(path: string) {
    const now = await this.packed();
    const kept = await commands.readFile(path, 'base64').catch(() => undefined);
    const mode = (expect.getState().snapshotState as unknown as { _updateSnapshot: string })._updateSnapshot;
    if (kept && mode !== 'all') {
      const far = farthest(await blocks(now), await blocks(kept));
      expect(far, `"${path}" looks otherwise. Write it again with -u, and look at both`).toBeLessThan(ALIKE);
    } else if (mode !== 'none') await commands.writeFile(path, now, 'base64');
    else expect.fail(`"${path}" is missing`);
  }

  private async packed() {
    const sheet = new OffscreenCanvas(WIDE * this.looks.length, HIGH);
    const pen = sheet.getContext('2d')!;
    for (const [i, look] of this.looks.entries()) pen.drawImage(look, WIDE * i, 0);
    const file = await sheet.convertToBlob({ type: 'image/webp', quality: 0.6 });
    const bytes = new Uint8Array(await file.arrayBuffer());
    return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
  }
}

/** Returns the mean red, green and blue of each square. */
async function blocks(picture: string): Promise<number[]> {
  const image = new Image();
  image.src = `data:image/webp;base64,${picture}`;
  await image.decode();
  const [across, down] = [image.width / BLOCK, image.height / BLOCK];
  const pen = new OffscreenCanvas(across, down).getContext('2d')!;
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(image, 0, 0, across, down);
  return [...pen.getImageData(0, 0, across, down).data];
}

const farthest = (some: readonly number[], others: readonly number[]) =>
  some.length === others.length ? some.reduce((most, value, i) => Math.max(most, Math.abs(value - others[i])), 0) : 255;
