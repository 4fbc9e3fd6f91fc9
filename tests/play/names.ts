// The names of things. Tests find things by them, and scripts are written with them.
import * as Phaser from 'phaser';
import { Eyes } from '../../src/widgets/friends/eyes';
import { Card } from '../../src/widgets/look/card';

/** Returns the name of a thing, or what is written on it. The name of a thing with several parts has all of theirs. */
export function nameOf(thing: Phaser.GameObjects.GameObject): string {
  if (thing.name) return thing.name;
  if (thing instanceof Card) return thing.words || 'box';
  if (thing instanceof Phaser.GameObjects.Text) return thing.text;
  if (thing instanceof Phaser.GameObjects.Container) return thing.list.map(nameOf).filter(Boolean).join(' ');
  return '';
}

/** Returns the names of all visible pictures and texts in a container. A card that was found right is called green. */
export const seenIn = (box: Phaser.GameObjects.Container): string[] =>
  box.list.flatMap(thing => {
    const { visible, alpha } = thing as Phaser.GameObjects.Image;
    if (!visible || !alpha) return [];
    if (thing instanceof Card && thing.mood === 'right') return `"${thing.words}" green`;
    // Eyes are a part of a friend.
    if (thing instanceof Eyes) return [];
    if (thing instanceof Phaser.GameObjects.Container) return seenIn(thing);
    return thing instanceof Phaser.GameObjects.Text ? `"${thing.text}"` : nameOf(thing) || [];
  });
