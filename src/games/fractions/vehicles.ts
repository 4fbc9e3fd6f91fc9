// What parks in the car park, seen from above. Each looks ahead through its windscreen.
import { box, C, disc, drawing, each, shape, stroke } from '../../../drawing/kit';
import { both } from '../../../drawing/shared/creatures';

const BLACK = '#1C1C1C';

const eyes = (y: number) => both(side => disc(side * 15, y, 13, '#fff') + disc(side * 14, y - 3, 7, BLACK));
const lamps = (x: number, y: number) => both(side => box(side * x, y, 16, 9, 4, '#FFF3C4'));

const vehicle = (svg: string) => drawing(104, 172, svg);

export const vehicles = {
  car: vehicle(
    both(side => box(side * 44, -24, 14, 11, 5, '#B8302C')) +
      box(0, 0, 80, 164, 26, C.red, '#B8302C') +
      lamps(24, -74) +
      shape('M-34 -18L-30 -50Q0 -60 30 -50L34 -18Z', '#BFE9FB') +
      eyes(-34) +
      box(0, 14, 58, 56, 10, '#FF8A7A') +
      shape('M-30 48H30L26 66H-26Z', '#BFE9FB'),
  ),
  bus: vehicle(
    both(side => box(side * 47, -60, 9, 20, 4, '#A86A00')) +
      box(0, 0, 88, 166, 14, C.sun, '#A86A00') +
      box(0, -54, 76, 38, 8, '#BFE9FB') +
      eyes(-54) +
      each(3, i => box(0, -8 + 32 * i, 60, 20, 5, '#fff')),
  ),
  tractor: vehicle(
    both(side => box(side * 38, 34, 26, 84, 8, '#2B3746') + box(side * 32, -50, 16, 40, 6, '#2B3746')) +
      stroke('M-34 -50H34M-34 34H34', '#7F90A6', 8) +
      box(0, -26, 44, 112, 12, C.go, C.goDark) +
      lamps(12, -76) +
      box(0, 40, 56, 72, 10, C.go, C.goDark) +
      eyes(20) +
      disc(0, 54, 13, C.sun),
  ),
  rickshaw: vehicle(
    box(0, -70, 14, 30, 6, '#2B3746') +
      `<path d="M-40 78V-20Q-34 -66 0 -70Q34 -66 40 -20V78Z" fill="#2E9E8E" stroke="#1C6E63" stroke-width="5" stroke-linejoin="round"/>` +
      shape('M-32 -8Q-28 -44 0 -50Q28 -44 32 -8Z', '#BFE9FB') +
      eyes(-22) +
      box(0, 34, 66, 74, 10, '#FFB23E') +
      stroke('M-33 22H33M-33 46H33', '#E39A12', 5),
  ),
};
