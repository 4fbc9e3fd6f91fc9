// The pictures of stories and habits.
import { portraits } from '../../../drawing/friends';
import { box, C, type Drawing, disc, drawing, each, pic, stroke } from '../../../drawing/kit';
import { HABITS, type HabitName, type Scene, type ScenePlace, STORIES, type Standing, type Story } from './stories';

/** The colours of the background and of the floor. */
const PLACES = {
  dawn: ['#FFD2A6', '#9CCB7C'],
  day: ['#A6E3FF', C.meadow],
  evening: ['#FFAE78', '#7FA860'],
  night: ['#2C3B78', '#24304F'],
  room: ['#FFF1D6', C.wood],
  soil: ['#CFEEFF', '#B98252'],
} as const satisfies Record<ScenePlace, readonly [string, string]>;
const SIZE = 156;

/** The colour of all eggs in a story, and of the darker straw below them. */
const EGG = '#f3ad61';
const NEST = { [EGG]: '#A87237', '#00a6ed': EGG, '#26c9fc': '#FBCB95' };

/** Pictures that are drawn for these scenes, 100 pixels wide. */
const OWN: Readonly<Record<string, Drawing>> = {
  ...portraits,
  headboard: drawing(
    100,
    100,
    box(0, -4, 96, 64, 14, C.woodDark) + box(0, -4, 82, 50, 10, C.wood) + box(0, 4, 70, 34, 12, '#fff'),
  ),
  'nest-with-eggs': drawing(100, 100, pic('nest-with-eggs', 0, 0, 100, { paint: NEST })),
  'cracked-egg': drawing(
    100,
    100,
    pic('egg', 0, 0, 100) + stroke('M-30 -8l12 12l11 -15l12 16l11 -15l12 13', C.woodDark, 4),
  ),
  'hatching-chick': drawing(100, 100, pic('hatching-chick', 0, 0, 100, { paint: { '#d3d3d3': EGG } })),
  blanket: drawing(
    100,
    100,
    box(0, -2, 100, 44, 12, '#7A6BE0') +
      box(0, -18, 100, 12, 6, '#fff') +
      each(5, i => disc(-36 + 18 * i, i % 2 ? 0 : 9, 3.5, '#C9C0FF')) +
      box(-43, 22, 10, 12, 3, C.woodDark) +
      box(43, 22, 10, 12, 3, C.woodDark),
  ),
};
const put = ([name, x, y, size]: Standing) => {
  const own = OWN[name];
  if (!own) return pic(name, x, y, size);
  return `<g transform="translate(${x} ${y}) scale(${size / Math.max(own.width, own.height)})">${own.svg}</g>`;
};

const card = ([place, ...things]: Scene) => {
  const [sky, floor] = PLACES[place];
  const stars =
    place === 'night' ? disc(-44, -50, 3, '#fff') + disc(-10, -58, 2.5, '#fff') + disc(14, -34, 2, '#fff') : '';
  return drawing(
    SIZE,
    SIZE,
    `<defs><clipPath id="card"><rect x="-75" y="-75" width="150" height="150" rx="18"/></clipPath></defs>` +
      `<g clip-path="url(#card)">${box(0, 0, SIZE, SIZE, 0, sky)}${box(0, 64, SIZE, 40, 0, floor)}${stars}` +
      `${things.map(put).join('')}</g>` +
      box(0, 0, SIZE, SIZE, 20, 'none', C.bar),
  );
};

type Card = `${Story}-${0 | 1 | 2 | 3}`;
export const storyCards = Object.fromEntries(
  Object.entries(STORIES).flatMap(([story, { scenes }]) => scenes.map((scene, i) => [`${story}-${i}`, card(scene)])),
) as Record<Card, Drawing>;
/** The gift that a story brings at the end. */
export const storyGifts = Object.fromEntries(
  Object.entries(STORIES).map(([story, { brings }]) => [`${story}-brings`, drawing(140, 140, pic(brings, 0, 0, 140))]),
) as Record<`${Story}-brings`, Drawing>;

/** An open place for a story card: paper that hangs on a line by two pegs. */
export const storyPlace = drawing(
  172,
  190,
  box(0, 9, 172, 172, 24, C.paper, C.line, 6) +
    [-52, 52].map(x => box(x, -76, 14, 38, 5, C.wood, C.woodDark, 3)).join(''),
);

/** The scale of habits. They are drawn larger, because they come near. */
const LARGE = 1.6;
const habit = (does: readonly Standing[]) =>
  drawing(SIZE * LARGE, SIZE * LARGE, `<g transform="scale(${LARGE})">${does.map(put).join('')}</g>`);
/** Returns the same friend laughing. A sleeping one goes on sleeping. */
const glad = ([name, ...place]: Standing): Standing => [
  name.startsWith('friend-') && !name.endsWith('-asleep') ? `${name}-glad` : name,
  ...place,
];
export const habitPictures = Object.fromEntries(
  Object.entries(HABITS).flatMap(([name, { does }]) => [
    [name, habit(does)],
    [`${name}-glad`, habit(does.map(glad))],
  ]),
) as Record<HabitName | `${HabitName}-glad`, Drawing>;

/** Friends on skateboards, for the race. */
const onBoard = (who: string) =>
  drawing(140, 140, pic('skateboard', 0, 44, 108, { turn: 45 }) + put([who, 0, -16, 108]));
export const runners = {
  'runner-0': onBoard('friend-rabbit-glad'),
  'runner-1': onBoard('friend-dog-glad'),
  'runner-2': onBoard('friend-bear-glad'),
};

/** The height of the street of a day, in pixels. */
const HIGH = 168;
/** Draws a street from midnight to midnight, with a house for every second hour. Windows are lit where it is dark. */
export const street = (hour: number) => {
  const house = (i: number) => {
    const at = 2 * i + 1;
    const isDark = at < 6 || at > 18;
    const [x, wide, high] = [(at - 12) * hour, hour * [1.5, 1.25, 1.62][i % 3], [58, 76, 48][i % 3]];
    const wall = (isDark ? ['#4B5A9E', '#5B4F93', '#3F6A94'] : ['#F7B5A0', '#FFDF94', '#BFE3C2'])[i % 3];
    const roof = isDark ? '#2E3565' : ['#D9654F', '#C98A2E', '#5FA36F'][i % 3];
    const top = 66 - high;
    const windows = [-0.22, 0.22].map(side =>
      box(x + side * wide, top + 20, wide * 0.24, 15, 3, isDark ? '#FFE27A' : '#EAF7FF'),
    );
    return (
      box(x, 66 - high / 2, wide, high, 2, wall) +
      `<path d="M${x - wide * 0.6} ${top + 2}L${x} ${top - 22}L${x + wide * 0.6} ${top + 2}Z" fill="${roof}" stroke="${roof}" stroke-width="4" stroke-linejoin="round"/>` +
      windows.join('') +
      box(x, 56, wide * 0.22, 20, 3, roof)
    );
  };
  const wide = 24 * hour;
  const sky = [
    [0, '#27356E'],
    [0.17, '#4A5BA6'],
    [0.25, '#FFB890'],
    [0.33, C.skyTop],
    [0.67, C.skyTop],
    [0.76, '#FFB070'],
    [0.84, '#4A5BA6'],
    [1, '#27356E'],
  ];
  return drawing(
    wide,
    HIGH,
    `<defs><linearGradient id="sky">${sky.map(([at, color]) => `<stop offset="${at}" stop-color="${color}"/>`).join('')}</linearGradient>` +
      `<clipPath id="street"><rect x="${-wide / 2}" y="${-HIGH / 2}" width="${wide}" height="${HIGH}" rx="20"/></clipPath></defs>` +
      `<g clip-path="url(#street)">${box(0, 0, wide, HIGH, 0, 'url(#sky)')}` +
      [-10.4, 10.4].map(at => pic('crescent-moon', at * hour, -56, 30)).join('') +
      pic('sun', 0, -54, 42) +
      [-11.4, -9, -8.3, 8.6, 9.4, 11.4].map((at, i) => disc(at * hour, [-30, -66, -50][i % 3], 2.5, '#fff')).join('') +
      each(12, house) +
      box(0, 76, wide, 20, 0, '#6F7B90') +
      each(24, i => box((i - 11.5) * hour, 76, 16, 3, 1, '#fff')) +
      '</g>',
  );
};
