// The tiles of grades 1 to 5 on measuring and data.
import { card, clock, polygon, write } from '../../../drawing/figures';
import { portraits } from '../../../drawing/friends';
import { box, C, disc, pic, stroke } from '../../../drawing/kit';
import { pictures as data } from '../../../src/games/data/pictures';
import { pictures as length } from '../../../src/games/length/pictures';
import { pictures as market } from '../../../src/games/market/pictures';
import { pictures as time } from '../../../src/games/time/pictures';
import { pictures as weight } from '../../../src/games/weight/pictures';
import { own, scales, standing, vessel } from './parts';
import { at } from './places';

const bars = (...heights: number[]) =>
  heights.map((h, i) => box(-30 + i * 20, 38 - h / 2, 15, h, 3, [C.go, C.red, C.sun, C.blue][i % 4])).join('') +
  stroke('M-44 -40V39H44', C.ink, 4);

const ruler = (y: number, marks: number) =>
  box(0, y, 96, 30, 4, C.sun, C.sunDark, 3) +
  stroke(
    Array.from({ length: marks + 1 }, (_, i) => `M${-41 + (82 * i) / marks} ${y - 12}v${i % 5 ? 8 : 13}`).join(''),
    C.sunInk,
    2.5,
  );

const kilo = (x: number, y: number, size: number, words: string | number = '') =>
  own(weight.kilograms, x, y, size) + write(words, x, y + size * 0.14, size * 0.34, '#fff');

/** Wagons on their rails, pulled by an engine. */
const train = (words: number, colours: readonly string[]) =>
  colours
    .map((colour, i) => {
      const [x, y] = [i % 2 ? 27 : -23, i < 2 ? -22 : 26];
      return i
        ? box(x, y, 44, 28, 5, '#fff', colour, 5) +
            disc(x - 12, y + 17, 5, C.ink) +
            disc(x + 12, y + 17, 5, C.ink) +
            (i === 1 ? write(words, x, y, 16) : '')
        : own(time['train-bear'], x, y, 48);
    })
    .join('');

export const measures = {
  // Length and weight
  'high-low':
    at.meadow +
    own(length['thing-cloud'], -12, -26, 66) +
    own(length['thing-bird'], -12, -26, 32) +
    own(length['thing-honeybee'], 18, 24, 50),
  'big-small': at.meadow + own(length['thing-tyre-wide'], -16, 0, 84) + own(length['thing-tyre-narrow'], 34, 8, 66),
  'length-order':
    at.blue +
    [length['thing-spoon'], length['thing-screwdriver'], length['thing-pencil'], length['thing-flute']]
      .map((thing, i) => own(thing, 22 * i - 33, 28 - 9.5 * i, 34 + 19 * i))
      .join(''),
  feet:
    at.blue +
    own(length['lying-baguette'], 0, -16, 94) +
    own(length['unit-pencil'], -23, 24, 46) +
    own(length['unit-pencil'], 23, 24, 46),
  tape: at.mint + own(length['thing-key'], 0, -18, 72, 90) + ruler(24, 10),
  'tape-pieces': at.blue + own(length['thing-flute'], 0, -32, 86, 90) + ruler(0, 5) + ruler(33, 5),
  'heavy-light':
    at.meadow +
    `<g transform="rotate(-14 0 20)">${box(0, 18, 96, 9, 4.5, C.plus, C.plusDark, 2)}<g transform="translate(0 14)">${standing(portraits['friend-elephant'], 52, -21)}${standing(weight.feather, 24, 34)}</g></g>` +
    polygon('0,20 16,46 -16,46', { fill: C.bar, rim: C.bar }, 2),
  balance: at.apricot + scales(standing(weight['thing-key'], 36), standing(weight['thing-book'], 42), '<'),
  'balance-things':
    at.blue +
    scales(
      standing(weight['thing-melon'], 46),
      standing(weight.tangerine, 22, -11) + standing(weight.tangerine, 22, 11),
      '>',
    ),
  'balance-weights':
    at.blue + scales(standing(portraits['friend-duck'], 56), kilo(-11, -11, 22, 1) + kilo(11, -11, 22, 1), '>'),
  'balance-read':
    at.leaf + scales(standing(portraits['friend-rooster'], 54), kilo(-11, -11, 22, 2) + kilo(11, -11, 22, 1), '='),
  kilograms: at.leaf + scales(standing(weight['thing-basket'], 46), kilo(0, -15, 30, 5), '>'),
  'kilograms-tap':
    at.leaf + scales(standing(portraits['friend-rooster'], 50, -8) + kilo(14, -9, 18, 2), kilo(0, -15, 30, 5), '='),
  grams:
    at.apricot +
    scales(standing(weight['thing-handbag'], 44), kilo(-11, -12, 24, 1) + own(weight.grams, 12, -10, 19), '='),
  market:
    at.street +
    own(portraits['friend-man'], -14, -6, 82) +
    own(market['money-100'], 14, 18, 50, -14) +
    own(market['money-20'], 20, 32, 50, 4),

  // Capacity
  'half-full': at.mint + [0.95, 0.5, 0.2].map((full, i) => vessel('glass', 32 * i - 32, 24, 42, full)).join(''),
  'jug-order':
    at.apricot +
    vessel('glass', -36, 44, 26, 0.8, C.plus) +
    vessel('jar', -12, 44, 42, 0.8, C.bar) +
    vessel('bottle', 26, 44, 86, 0.85, '#E3A512'),
  'jug-signs':
    at.apricot +
    vessel('bottle', -30, 36, 78, 0.85, '#E3A512') +
    write('>', 2, 4, 24) +
    vessel('glass', 32, 36, 42, 0.85, C.plus),
  'fill-tank': at.blue + vessel('can', -16, 44, 84, 0.35, C.minus) + vessel('bottle', 32, 44, 50, 0.85),
  'fill-compare':
    at.rose +
    vessel('glass', -30, 4, 38, 0, '#7E57C2') +
    vessel('bowl', 18, 4, 23, 0, '#D9434A') +
    vessel('cup', -4, 44, 26, 0.85) +
    write('?', -34, 30, 20) +
    write('?', 28, 30, 20),
  'fill-two':
    at.apricot +
    vessel('mug', -18, 42, 66, 0.4, C.minus) +
    vessel('glass', 35, 42, 32, 0.85) +
    vessel('glass', 35, 2, 32, 0.85, C.sunDark, '#FF9F45'),
  'jar-small':
    at.butter + vessel('tank', -14, 40, 62, 0.3) + vessel('glass', 36, 40, 30, 0.85) + stroke('M-42 -12H16', C.plus, 4),
  'jar-bottle': at.apricot + vessel('jug', -18, 44, 74, 0.4, '#D9434A') + vessel('jar', 35, 44, 34, 0.95),
  'jar-sum': at.butter + vessel('jar', -30, 22, 52, 0.9) + write('+', 2, -4, 24) + vessel('jar', 32, 22, 40, 0.9),

  // Time
  'day-events':
    at.blue +
    pic('sunrise', -22, -20, 46) +
    pic('school', 22, -20, 46) +
    pic('fork-and-knife-with-plate', -22, 24, 44) +
    pic('bed', 22, 24, 46),
  week: at.meadow + train(7, ['', C.bar, C.goDark, '#FF9F45']),
  months: at.meadow + train(12, ['', '#7E57C2', C.sunDark, C.minus]),
  calendar: pic('calendar', 0, 0, 88),
  'calendar-days': pic('tear-off-calendar', 0, 0, 88),
  'clock-read': at.mint + clock(0, 0, 44, 3, 0),
  'clock-set':
    at.mint + clock(-6, -6, 38, 10, 10) + pic('backhand-index-pointing-up-medium', 28, 28, 42, { halo: true }),
  'clock-digital': at.mint + clock(0, -20, 27, 4, 30) + card('4:30', 0, 28, 82, 40),
  'clock-world': at.meadow + pic('globe-showing-asia-australia', -12, -10, 66) + clock(26, 24, 22, 9, 0),

  // Data
  'bar-graph': bars(40, 66, 26, 52),
  'toy-racks': [-33, 0, 33]
    .map(
      (x, i) =>
        box(x, 0, 30, 94, 5, '#fff', C.woodDark, 4) +
        [data['square-green'], data['circle-red'], data['triangle-blue']]
          .slice(i, i + 1)
          .flatMap(toy => Array.from({ length: 3 - i }, (_, row) => own(toy, x, 30 - row * 26, 24)))
          .join(''),
    )
    .join(''),
  tally:
    own(data['any-red'], -34, -24, 28) +
    stroke('M-10 -38V-10M2 -38V-10M14 -38V-10M26 -38V-10M-16 -16L34 -32', C.ink, 5) +
    own(data['any-blue'], -34, 24, 28) +
    stroke('M-10 10V38M2 10V38M14 10V38', C.ink, 5),
};
