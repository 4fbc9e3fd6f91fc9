// The places of some countries, and how far their clocks are ahead of India's. None of them changes its clocks in summer.
import type { countries } from '../../words/countries';

export type Country = keyof typeof countries;

interface CountryPlace {
  /** The place in degrees. */
  east: number;
  north: number;
  /** How far its clocks are ahead, in minutes. */
  ahead: number;
}

export const WORLD: Readonly<Record<Country, CountryPlace>> = {
  india: { east: 79, north: 22, ahead: 0 },
  japan: { east: 138, north: 36, ahead: 210 },
  thailand: { east: 101, north: 15, ahead: 90 },
  bangladesh: { east: 90, north: 24, ahead: 30 },
  nepal: { east: 84, north: 28, ahead: 15 },
  mauritius: { east: 57.5, north: -20, ahead: -90 },
  nigeria: { east: 8, north: 9.5, ahead: -270 },
};

/** The part of the world that the map shows, and its size on the screen. */
export const MAP = { west: -20, east: 152, north: 58, south: -38, width: 390, height: 218 };

/** Returns the spot of a place, from the middle of the map. */
export const onMap = ({ east, north }: Pick<CountryPlace, 'east' | 'north'>) => ({
  x: MAP.width * ((east - MAP.west) / (MAP.east - MAP.west) - 0.5),
  y: MAP.height * ((MAP.north - north) / (MAP.north - MAP.south) - 0.5),
});

/** Returns how far another clock is ahead or behind, in words. */
export function difference(minutes: number): string {
  if (!minutes) return '0 minutes';
  const sign = minutes > 0 ? '+' : '-';
  const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
  if (!hours) return `${sign} ${rest} minutes`;
  return `${sign} ${hours} hour${rest ? ` ${String(rest).padStart(2, '0')} min` : ''}`;
}
