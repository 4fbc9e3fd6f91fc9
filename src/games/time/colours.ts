// Colours that mean something in time: hours are pink and minutes blue, and each day of the week has its own.
import { PALETTE } from '../../colours';
import { letters } from '../../widgets/look/letters';
import type { Surface } from '../../widgets/stage/surface';
import type { Thing } from '../../widgets/stage/thing';
import { digitsOf, faceHour, type Time } from './time';

export const HOURS = { fill: PALETTE.plus, rim: PALETTE.plusDark, ink: 0xc73c7c };
export const MINUTES = { fill: PALETTE.bar, rim: PALETTE.barDark, ink: PALETTE.bar };
/** The colours of the days from Monday on. They also follow one another on the wagons of a train. */
export const ROW_COLOURS = [0x2c9ce4, PALETTE.go, 0xf78f24, 0x9d6de6, 0x15a3a3, 0xe0655f, 0x5b7fd6];

/** Returns the parts of a written time: "4:30", or "04:30" with 24 hours. */
export function inDigits({ scene }: Surface, time: Time, hours: 12 | 24 = 12, size = 56): (Thing | string)[] {
  const [hour, minute] = digitsOf(time);
  return [
    letters(scene, 0, 0, hours === 24 ? hour : faceHour(time), { size, color: HOURS.ink }),
    ':',
    letters(scene, 0, 0, minute, { size, color: MINUTES.ink }),
  ];
}
