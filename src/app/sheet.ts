// A sheet is an image file with many small pictures side by side, or with a single large one. It is decoded only when one of
// its pictures is shown.
import type * as Phaser from 'phaser';

/** The frame list of a sheet. */
export interface Atlas {
  frames: { filename: string; frame: { x: number; y: number; w: number; h: number } }[];
  meta: { size: { w: number; h: number }; scale: string };
}

/** Sheets that are being decoded. */
const coming = new Set<Promise<void>>();

let here: Promise<void> | undefined;

/** Waits until all pictures on the screen are decoded, including those that are added while it waits. */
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
  /** Pixels of the sheet for a pixel of the world. */
  readonly density: number;
  /** The image that the game draws from. Until the sheet is decoded, its pictures have their size but cannot be seen. */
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

  /** The memory that the decoded sheet takes. */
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

  /** Frees the memory at once. A browser would keep hundreds of megabytes of decoded images that nobody uses. */
  drop() {
    // A texture's `source` is the empty canvas that it was made with, its `image` what is drawn now.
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

  /** Returns a pale surface in place of a damaged file, so that its pictures can still be found and touched. */
  private pale() {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: this.source.width, height: this.source.height });
    const paint = canvas.getContext('2d')!;
    paint.fillStyle = '#ffffff66';
    paint.fillRect(0, 0, canvas.width, canvas.height);
    return canvas;
  }
}
