// Pictures that turn round a pin. Their corners tell after which turns they look the same.
import { distance, ray, turned } from '../../maths/plane';
import { COATS, type Coat } from '../../widgets/fractions/piece';
import type { Spot } from '../../widgets/stage/stage';

const PIN = { x: 0, y: 0 };
type WheelPart = readonly Spot[];

const partOf = (corners: string): WheelPart =>
  corners.split(' ').map(corner => {
    const [x, y] = corner.split(',').map(Number);
    return { x, y };
  });

/** The parts of a picture round the pin at (0, 0). They reach up to 100 from it. */
export interface Wheel {
  parts: readonly WheelPart[];
  coat: (typeof COATS)[Coat];
}

/** Repeats one part a number of times round the pin. */
const wheel = (times: number, corners: string | WheelPart, coat: Coat): Wheel => ({
  parts: Array.from({ length: times }, (_, i) =>
    (typeof corners === 'string' ? partOf(corners) : corners).map(spot => turned(spot, (i * 360) / times)),
  ),
  coat: COATS[coat],
});

export const looksSameAfter = ({ parts }: Wheel, degrees: number): boolean =>
  parts.every(part => {
    const moved = part.map(spot => turned(spot, degrees));
    return parts.some(other => moved.every(spot => other.some(corner => distance(corner, spot) < 0.01)));
  });

/** Returns how often a picture looks the same in a whole turn. */
export const timesSame = (picture: Wheel): number =>
  [8, 7, 6, 5, 4, 3, 2, 1].find(times => looksSameAfter(picture, 360 / times))!;

/** Returns a petal that points away from the pin. */
const petal = (width: number): WheelPart =>
  Array.from({ length: 24 }, (_, i) => {
    const { x, y } = ray(PIN, i * 15 - 90, 1);
    return { x: x * width * (1 - y * 0.35), y: (y - 1) * 49 };
  });
/** A blade that is narrow at the pin. Its front is straighter than its back, so that it has no line of symmetry. */
const BLADE = '0,0 -11,-34 -12,-86 -5,-96 8,-99 26,-92 33,-78 28,-46';

export const WHEELS = {
  // Letters.
  N: wheel(1, '-56,-84 -22,-84 24,22 24,-84 56,-84 56,84 22,84 -24,-22 -24,84 -56,84', 'blue'),
  Z: wheel(1, '-62,-76 62,-76 62,-44 -14,44 62,44 62,76 -62,76 -62,44 14,-44 -62,-44', 'red'),
  H: wheel(1, '-60,-84 -26,-84 -26,-17 26,-17 26,-84 60,-84 60,84 26,84 26,17 -26,17 -26,84 -60,84', 'green'),
  F: wheel(1, '-48,-84 58,-84 58,-52 -14,-52 -14,-12 40,-12 40,20 -14,20 -14,84 -48,84', 'violet'),
  L: wheel(1, '-52,-88 -14,-88 -14,50 60,50 60,88 -52,88', 'orange'),
  T: wheel(1, '-76,-84 76,-84 76,-48 19,-48 19,84 -19,84 -19,-48 -76,-48', 'pink'),
  // Plain shapes.
  slab: wheel(1, '-92,-34 40,-34 92,34 -40,34', 'violet'),
  board: wheel(1, '-88,-44 88,-44 88,44 -88,44', 'orange'),
  tile: wheel(1, '-68,-68 68,-68 68,68 -68,68', 'green'),
  ramp: wheel(1, '-92,46 -46,-46 46,-46 92,46', 'blue'),
  tent: wheel(1, '-70,70 0,-90 70,70', 'red'),
  kite: wheel(1, '0,-94 56,-30 0,94 -56,-30', 'yellow'),
  // Toys that look the same two to six times in a turn.
  propeller: wheel(2, BLADE, 'blue'),
  hourglass: wheel(2, '0,0 58,-82 -58,-82', 'yellow'),
  bow: wheel(2, petal(40), 'pink'),
  fan: wheel(3, BLADE, 'green'),
  clover: wheel(3, petal(28), 'green'),
  windmill: wheel(4, '0,0 0,-96 62,-62', 'pink'),
  cross: wheel(4, '0,0 26,-26 26,-94 -26,-94 -26,-26', 'orange'),
  flower: wheel(4, petal(28), 'violet'),
  star: wheel(5, '0,0 23,-32 0,-98 -23,-32', 'yellow'),
  daisy: wheel(5, petal(28), 'pink'),
  snowflake: wheel(6, petal(15), 'blue'),
  sun: wheel(6, '0,0 26,-46 0,-98 -26,-46', 'orange'),
  // Things that look the same only after a whole turn.
  arrow: wheel(1, '0,-96 64,-24 26,-24 26,90 -26,90 -26,-24 -64,-24', 'blue'),
  heart: wheel(1, '0,-50 30,-82 68,-78 88,-42 76,0 0,88 -76,0 -88,-42 -68,-78 -30,-82', 'pink'),
  house: wheel(1, '0,-92 80,-22 56,-22 56,74 -56,74 -56,-22 -80,-22', 'red'),
  flag: wheel(1, '-13,-96 86,-62 13,-26 13,94 -13,94', 'green'),
  boot: wheel(1, '-46,-88 18,-88 18,22 84,34 84,78 -46,78', 'orange'),
  tree: wheel(1, '0,-96 54,-24 30,-24 70,44 14,44 14,90 -14,90 -14,44 -70,44 -30,-24 -54,-24', 'green'),
  cup: wheel(1, '-64,-56 46,-56 46,-36 88,-36 88,24 40,24 32,66 -50,66', 'blue'),
  fish: wheel(1, '-92,0 -34,-48 36,-10 84,-50 84,50 36,10 -34,48', 'orange'),
} satisfies Record<string, Wheel>;
export type WheelName = keyof typeof WHEELS;
