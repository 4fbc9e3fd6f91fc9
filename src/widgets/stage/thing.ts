// Anything on a surface that can be touched: a picture, a text, a card.
import type * as Phaser from 'phaser';

export type Thing = Phaser.GameObjects.GameObject &
  Phaser.GameObjects.Components.Transform &
  Phaser.GameObjects.Components.Visible & { width: number; height: number; getBounds(): Phaser.Geom.Rectangle };
