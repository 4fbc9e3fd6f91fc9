// Draws the pictures of the account screens, as sharp as the display.
import type * as Phaser from 'phaser';
import type { Drawing } from '../../drawing/kit';
import { type AccountPicture, pictures } from './pictures';

/** Draws all pictures, unless they are sharp enough already. They are part of the app, so nothing is fetched. */
export async function paintPictures({ textures, cameras }: Phaser.Scene, all: Record<string, Drawing> = pictures) {
  const density = cameras.main.zoom;
  const [[first, { width }]] = Object.entries(all);
  const painted = textures.exists(first) ? textures.get(first).source[0].width / width : 0;
  if (painted >= density) return;
  await Promise.all(
    Object.entries(all).map(async ([key, { width, height, svg }]) => {
      const [w, h] = [Math.ceil(width * density), Math.ceil(height * density)];
      const image = new Image();
      image.src = `data:image/svg+xml,${encodeURIComponent(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="${-width / 2} ${-height / 2} ${width} ${height}">${svg}</svg>`,
      )}`;
      await image.decode();
      if (textures.exists(key)) textures.remove(key);
      textures.createCanvas(key, w, h)!.draw(0, 0, image);
    }),
  );
}

/** Shows a picture. A `size` of 2 makes it twice as large. */
export function picture(scene: Phaser.Scene, x: number, y: number, key: AccountPicture, size = 1) {
  const { width, height } = pictures[key];
  return scene.add.image(x, y, key).setDisplaySize(width * size, height * size);
}
