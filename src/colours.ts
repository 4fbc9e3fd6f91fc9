// The palette: every colour that has a meaning or comes up in several places. Drawings take it from here too.
const all = {
  bar: 0x2f6fb0,
  barDark: 0x24588e,
  barText: 0xadff2f,
  ink: 0x1f3f66,
  inkSoft: 0x5b7694,
  paper: 0xffffff,
  line: 0xc9dcef,
  shelf: 0xd6e4f2,
  ground: 0xeef5fc,
  skyTop: 0x9be0ff,
  skyLow: 0xe9faff,
  hill: 0x8fd16a,
  meadow: 0x7cc45a,
  leaf: 0x4fae4a,
  leafLight: 0x63c05b,
  wood: 0xd3a578,
  woodDark: 0xa56e46,
  /** The tray at the front of the table, where keys and loose things lie. */
  birch: 0xf8e8cb,
  birchDark: 0xebcb9a,
  sand: 0xebd5a4,
  water: 0x4fb7e8,
  waterLight: 0xa9e1fa,
  waterDark: 0x2e93c9,
  locked: 0xd5dfe9,
  lockedDark: 0x93a6ba,
  sunInk: 0x7a4b00,
  sun: 0xffc83d,
  sunDark: 0xe39a12,
  sunPale: 0xfff6d8,
  go: 0x3fb34f,
  goDark: 0x2c8a3b,
  goPale: 0xdff5e0,
  plus: 0xe5508f,
  plusDark: 0xb93470,
  plusPale: 0xfce4ee,
  minus: 0x2e9e68,
  minusDark: 0x1f7a4d,
  minusPale: 0xddf3e7,
  blue: 0x6fb6f2,
  red: 0xf4575b,
  black: 0x1c1c1c,
};
export type Colour = keyof typeof all;
export const PALETTE: Readonly<Record<Colour, number>> = all;

/** The colours of grades 1 to 8, from the entry screen on. */
export const GRADE_COLOURS = [all.plus, 0xe97408, 0x2c9a3f, all.bar, 0x8b4fbf, all.plus, 0x2c9a3f, all.bar] as const;

/** Writes a colour as drawings and texts want it: '#FFC83D'. */
export const css = (colour: number) => `#${colour.toString(16).padStart(6, '0').toUpperCase()}`;

/** Mixes two colours: with a `share` of 0 it is the first, with 1 the second. */
export const mix = (one: number, other: number, share: number) =>
  [16, 8, 0].reduce((sum, bits) => {
    const [a, b] = [(one >> bits) & 255, (other >> bits) & 255];
    return sum | (Math.round(a + (b - a) * share) << bits);
  }, 0);

const SIGNED = {
  plus: { fill: all.plus, rim: all.plusDark, pale: all.plusPale, ink: all.plusDark },
  minus: { fill: all.minus, rim: all.minusDark, pale: all.minusPale, ink: all.minusDark },
  zero: { fill: all.inkSoft, rim: all.ink, pale: all.paper, ink: all.ink },
};
/** Returns the colours of a number: pink above zero, green below. */
export const coloursOf = (number: number) => SIGNED[number > 0 ? 'plus' : number < 0 ? 'minus' : 'zero'];

/** The paper and the print of rupee notes, by value. */
export const NOTES = {
  1: { fill: 0xc9b48a, rim: 0x8a7347 },
  2: { fill: 0xe8a48c, rim: 0xa85b43 },
  5: { fill: 0x9ccb8b, rim: 0x4f8a43 },
  10: { fill: 0xd9a27a, rim: 0x93592f },
  20: { fill: 0xe4dc7a, rim: 0x9a8f1e },
  50: { fill: 0x7fd0e3, rim: 0x22809a },
  100: { fill: 0xbdaee0, rim: 0x6450a0 },
  200: { fill: 0xffc46b, rim: 0xb9660b },
};
