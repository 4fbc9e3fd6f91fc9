// The levels of the games on algebra tiles: a hero on the left, a chest on the right, and between them the blocks that the child
// lays.
import { hero, level, sprite } from '../../../drawing/shared/levels';

export const levels = {
  'cloud-level': level('cloud-level', 'cloud'),
  'lava-level': level('lava-level', 'volcano'),
  'cave-level': level('cave-level', 'crystal'),
  'jungle-level': level('jungle-level', 'tree'),
  'reef-level': level('reef-level', 'coral'),
  'castle-level': level('castle-level', 'tower'),
  'desert-level': level('desert-level', 'cactus'),
  'space-level': level('space-level', 'rocket'),
  'treasure-level': level('treasure-level', 'crystal'),
  'ice-level': level('ice-level', 'fir'),
  'night-level': level('night-level', 'tower'),

  hero: hero(4),
  chest: sprite(
    5,
    '..............',
    '..............',
    '.bbbbbbbbbbbb.',
    'bBBBBBBBBBBBBb',
    'bBBBBByyBBBBBb',
    'yyyyyywwyyyyyy',
    'bBBBBByyBBBBBb',
    'bBBBBBBBBBBBBb',
    'bbbbbbbbbbbbbb',
  ),
  'chest-open': sprite(
    5,
    '.bbbbbbbbbbbb.',
    'bBBBBBBBBBBBBb',
    'bkkkkkkkkkkkkb',
    'bkcckyykwwkyyb',
    'bccccyywwyyyyb',
    'yyyyyywwyyyyyy',
    'bBBBBByyBBBBBb',
    'bBBBBBBBBBBBBb',
    'bbbbbbbbbbbbbb',
  ),
  coin: sprite(4, '..yyyy..', '.yywwyy.', 'yywyyyoy', 'yywyyyoy', 'yywyyyoy', 'yywyyyoy', '.yyoooy.', '..yyyy..'),
  diamond: sprite(4, '........', '.cccccc.', 'cwwccccd', 'cwcccccd', '.cccccd.', '..cccd..', '...cd...', '........'),
  medal: sprite(4, '...ww...', '...ww...', 'wwwwwwww', '.wwwwww.', '..wwww..', '.wwwwww.', '.ww..ww.', '........'),
  potion: sprite(4, '..wwww..', '...ww...', '..wvvw..', '.wvvvvw.', 'wvwvvvvw', 'wvvvvvvw', '.wwwwww.', '........'),
};
