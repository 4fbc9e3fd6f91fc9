// What things are called: tests touch by these names, and the scripts of the games are written with them.
import * as Phaser from 'phaser';
import { Eyes } from '../../src/widgets/friends/eyes';
import { Card } from '../../src/widgets/look/card';

/** Its own name, else what is written on it. A thing of several parts is called by all of them. */
export function nameOf(thing: Phaser.GameObjects.GameObject): string {
  if (thing.name) return thing.name;
  if (thing instanceof Card) return thing.words || 'box';
  if (thing instanceof Phaser.GameObjects.Text) return thing.text;
  if (thing instanceof Phaser.GameObjects.Container) return thing.list.map(nameOf).filter(Boolean).join(' ');
  return '';
}

/** All pictures and words that can be seen there, by their names. A card tells whether it is right. */
export const seenIn = (box: Phaser.GameObjects.Container): string[] =>
  box.list.flatMap(thing => {
    const { visible, alpha } = thing as Phaser.GameObjects.Image;
    if (!visible || !alpha) return [];
    if (thing instanceof Card && thing.mood === 'right') return `"${thing.words}" green`;
    // They are a part of somebody.
    if (thing instanceof Eyes) return [];
    if (thing instanceof Phaser.GameObjects.Container) return seenIn(thing);
    return thing instanceof Phaser.GameObjects.Text ? `"${thing.text}"` : nameOf(thing) || [];
  });
