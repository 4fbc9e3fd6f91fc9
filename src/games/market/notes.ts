// Rupee notes can be told apart by their colours: those of the paper and of the print.
import type { Value } from './money';

export const NOTES: Record<Value, { fill: number; rim: number }> = {
  1: { fill: 0xc9b48a, rim: 0x8a7347 },
  2: { fill: 0xe8a48c, rim: 0xa85b43 },
  5: { fill: 0x9ccb8b, rim: 0x4f8a43 },
  10: { fill: 0xd9a27a, rim: 0x93592f },
  20: { fill: 0xe4dc7a, rim: 0x9a8f1e },
  50: { fill: 0x7fd0e3, rim: 0x22809a },
  100: { fill: 0xbdaee0, rim: 0x6450a0 },
  200: { fill: 0xffc46b, rim: 0xb9660b },
};

export const pictureOf = (value: Value) => `money-${value}` as const;
