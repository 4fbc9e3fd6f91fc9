// The time as the backend wants it: year:month:day:hour:minute:second, by the phone's clock.

/** Writes the time. Only month and day have a leading zero. */
export function timeSaveFunc(now = new Date()): string {
  const two = (number: number) => String(number).padStart(2, '0');
  const day = [now.getFullYear(), two(now.getMonth() + 1), two(now.getDate())];
  return [...day, now.getHours(), now.getMinutes(), now.getSeconds()].join(':');
}
