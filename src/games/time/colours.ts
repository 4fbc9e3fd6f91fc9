// Colours that mean something in time: hours are pink and minutes blue, and each day of the week has its own.
import { PALETTE } from '../../colours';
import { letters } from '../../widgets/look/letters';
import type { Surface } from '../../widgets/stage/surface';
import type { Thing } from '../../widgets/stage/thing';
import { digitsOf, faceHour, type Time } from './time';

export const HOURS = { fill: PALETTE.plus, rim: PALETTE.plusDark, ink: 0xc73c7c };
export const MINUTES = { fill: PALETTE.bar, rim: PALETTE.barDark, ink: PALETTE.bar };
/** The colours of the days from Monday on. They also follow one another on the wagons of a train. */
export const ROW_COLOURS = [0x1f80c8, PALETTE.goDark, 0xd4620a, 0x8451d0, 0x0f8585, 0xd0453f, 0x4a68c4];

/** Returns the parts of a written time: "4:30", or "04:30" with 24 hours. */
export function inDigits({ scene }: Surface, time: Time, hours: 12 | 24 = 12, size = 56): (Thing | string)[] {
  const [hour, minute] = digitsOf(time);
  return [
    letters(scene, 0, 0, hours === 24 ? hour : faceHour(time), { size, color: HOURS.ink }),
    ':',
    letters(scene, 0, 0, minute, { size, color: MINUTES.ink }),
  ];
}
