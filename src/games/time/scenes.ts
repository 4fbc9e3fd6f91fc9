// The pictures of what happens at its hour, for the packs.
import { box, C, type Drawing, disc, drawing, pic } from '../../../drawing/kit';
import { HABITS, type HabitName, type Place, type Scene, STORIES, type Story } from './stories';

/** The sky or the wall behind, and the floor. */
const PLACES = {
  dawn: ['#FFD2A6', '#9CCB7C'],
  day: ['#A6E3FF', C.meadow],
  evening: ['#FFAE78', '#7FA860'],
  night: ['#2C3B78', '#24304F'],
  room: ['#FFF1D6', C.wood],
  soil: ['#CFEEFF', '#B98252'],
} as const satisfies Record<Place, readonly [string, string]>;
const SIZE = 156;

const card = ([place, ...things]: Scene) => {
  const [sky, floor] = PLACES[place];
  const stars =
    place === 'night' ? disc(-44, -50, 3, '#fff') + disc(-10, -58, 2.5, '#fff') + disc(14, -34, 2, '#fff') : '';
  return drawing(
    SIZE,
    SIZE,
    `<defs><clipPath id="card"><rect x="-75" y="-75" width="150" height="150" rx="18"/></clipPath></defs>` +
      `<g clip-path="url(#card)">${box(0, 0, SIZE, SIZE, 0, sky)}${box(0, 64, SIZE, 40, 0, floor)}${stars}` +
      `${things.map(([name, x, y, size]) => pic(name, x, y, size)).join('')}</g>` +
      box(0, 0, SIZE, SIZE, 20, 'none', C.bar),
  );
};

type Card = `${Story}-${0 | 1 | 2 | 3}`;
export const storyCards = Object.fromEntries(
  Object.entries(STORIES).flatMap(([story, scenes]) => scenes.map((scene, i) => [`${story}-${i}`, card(scene)])),
) as Record<Card, Drawing>;

/** An open place for one of them. */
export const storyPlace = drawing(
  172,
  172,
  box(0, 0, 172, 172, 24, C.sunPale, C.sunDark, 6) +
    `<path d="M-52 42L-16-10L8 22L24 4L56 42Z" fill="#F3D98B"/><circle cx="30" cy="-32" r="15" fill="#F3D98B"/>`,
);

export const habitCards = Object.fromEntries(
  Object.entries(HABITS).map(([name, { scene }]) => [name, card(scene)]),
) as Record<HabitName, Drawing>;
