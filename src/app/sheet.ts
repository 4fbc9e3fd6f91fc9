// A file of pictures in the game: many small ones side by side, or a large one by itself. Only what is shown is decoded.
import type * as Phaser from 'phaser';

/** The frame list of a file. */
export interface Atlas {
  frames: { filename: string; frame: { x: number; y: number; w: number; h: number } }[];
  meta: { size: { w: number; h: number }; scale: string };
}

/** Files that are being decoded. */
const coming = new Set<Promise<void>>();

let here: Promise<void> | undefined;

/** Resolves when all that is shown can be drawn, also what is laid out in the same breath. Who asks first hears first. */
export function picturesHere(): Promise<void> {
  here ??= untilHere();
  return here;
}

async function untilHere() {
  do await Promise.all(coming);
  while (coming.size);
  here = undefined;
}

export class Sheet {
  /** How many pixels make one of the world. */
  readonly density: number;
  /** What the game draws from. As long as it holds no pixels, its pictures take their room and cannot be seen. */
  private readonly source: Phaser.Textures.TextureSource;
  private pixels?: ImageBitmap;
  private isComing = false;

  constructor(
    textures: Phaser.Textures.TextureManager,
    readonly texture: string,
    private readonly file: Blob,
    { frames, meta }: Atlas,
  ) {
    this.density = Number(meta.scale);
    const { w, h } = meta.size;
    const made = textures.create(texture, document.createElement('canvas'), w, h)!;
    for (const { filename, frame } of frames) made.add(filename, 0, frame.x, frame.y, frame.w, frame.h);
    this.source = made.source[0];
  }

  /** Of the decoded picture. */
  get bytes() {
    return 4 * this.source.width * this.source.height;
  }

  show() {
    if (this.pixels || this.isComing) return;
    this.isComing = true;
    const come = this.decode().finally(() => {
      this.isComing = false;
      coming.delete(come);
    });
    coming.add(come);
  }

  /** A browser keeps hundreds of megabytes of decoded images that nobody uses. What we decode goes at once. */
  drop() {
    this.source.image = this.source.source as HTMLCanvasElement;
    this.pixels?.close();
    this.pixels = undefined;
  }

  private async decode() {
    try {
      this.pixels = await createImageBitmap(this.file);
      this.source.image = this.pixels as unknown as HTMLCanvasElement;
    } catch (error) {
      console.warn(`The pictures "${this.texture}" cannot be shown:`, error);
      this.source.image = this.pale();
    }
  }

  /** Spots in place of the pictures of a damaged file: they can still be touched. */
  private pale() {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: this.source.width, height: this.source.height });
    const paint = canvas.getContext('2d')!;
    paint.fillStyle = '#ffffff66';
    paint.fillRect(0, 0, canvas.width, canvas.height);
    return canvas;
  }
}
