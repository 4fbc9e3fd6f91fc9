// The play clock of a level: minutes without and seconds with a leading zero.

/** The clock as one level hands it to the next. */
export interface TimerState {
  min: number;
  /** The seconds as shown. */
  sec: string;
  counter: number;
}

export const START: TimerState = { min: 0, sec: '00', counter: 0 };

/** The clock one second later. */
export function updateTimer({ min, counter }: TimerState): TimerState {
  const next = counter < 59 ? { min, counter: counter + 1 } : { min: min + 1, counter: 0 };
  return { ...next, sec: String(next.counter).padStart(2, '0') };
}

export const shown = ({ min, sec }: TimerState) => `${min}:${sec}`;

export const inSeconds = ({ min, counter }: TimerState) => min * 60 + counter;
