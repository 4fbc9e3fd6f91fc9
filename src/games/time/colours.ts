// Hours are pink and minutes blue, wherever they are shown: in hands, written times, digits and boxes.
import { letters } from '../../widgets/letters';
import type { Surface } from '../../widgets/surface';
import type { Thing } from '../../widgets/thing';
import { digitsOf, faceHour, type Time } from './time';

export const HOURS = { fill: 0xe5508f, rim: 0xb93470, ink: '#C73C7C' };
export const MINUTES = { fill: 0x2f6fb0, rim: 0x24588e, ink: '#2F6FB0' };

/** A time for a written line: "4:30", or "04:30" with the hours of the whole day. */
export function inDigits({ scene }: Surface, time: Time, hours: 12 | 24 = 12, size = 56): (Thing | string)[] {
  const [hour, minute] = digitsOf(time);
  return [
    letters(scene, 0, 0, hours === 24 ? hour : faceHour(time), { size, color: HOURS.ink }),
    ':',
    letters(scene, 0, 0, minute, { size, color: MINUTES.ink }),
  ];
}
