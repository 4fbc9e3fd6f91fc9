// The colours of hours and minutes: pink and blue, in hands, written times, digits and boxes.
import { PALETTE } from '../../colours';
import { letters } from '../../widgets/look/letters';
import type { Surface } from '../../widgets/stage/surface';
import type { Thing } from '../../widgets/stage/thing';
import { digitsOf, faceHour, type Time } from './time';

export const HOURS = { fill: PALETTE.plus, rim: PALETTE.plusDark, ink: 0xc73c7c };
export const MINUTES = { fill: PALETTE.bar, rim: PALETTE.barDark, ink: PALETTE.bar };

/** Returns the parts of a written time: "4:30", or "04:30" with 24 hours. */
export function inDigits({ scene }: Surface, time: Time, hours: 12 | 24 = 12, size = 56): (Thing | string)[] {
  const [hour, minute] = digitsOf(time);
  return [
    letters(scene, 0, 0, hours === 24 ? hour : faceHour(time), { size, color: HOURS.ink }),
    ':',
    letters(scene, 0, 0, minute, { size, color: MINUTES.ink }),
  ];
}
