// The drawings of what rolls and what slides, of the ramp, and of the signs for both.
import { cylinder } from '../../../drawing/figures';
import { box, C, type Drawing, disc, drawing, pic, shape, stroke } from '../../../drawing/kit';

const RUPEE = stroke('M-26-30H28M-26-10H28M-10-30C30-30 30 10-22 10L16 42', C.sunDark, 9);

/** The things that go down the slope, large. */
export const riders = {
  'rider-football': drawing(170, 170, pic('soccer-ball', 0, 0, 178)),
  'rider-basketball': drawing(170, 170, pic('basketball', 0, 0, 178)),
  'rider-orange': drawing(170, 170, pic('tangerine', -3, -17, 217, { paint: { '#00d26a': 'none' } })),
  'rider-wheel': drawing(170, 170, pic('wheel', 0, 0, 178)),
  'rider-globe': drawing(170, 170, pic('globe-showing-asia-australia', 0, 0, 178)),
  'rider-bread': drawing(170, 170, pic('bread', 0, 0, 176)),
  'rider-eraser': drawing(170, 78, `<g transform="rotate(35) scale(1.76)">${pic('eraser', 0, 0, 100)}</g>`),
  'rider-gift': drawing(156, 160, pic('wrapped-gift', 0, 0, 170)),
  'rider-key': drawing(210, 92, `<g transform="rotate(46)">${pic('key', 0, 0, 176)}</g>`),
  'rider-shoe': drawing(184, 108, pic('mans-shoe', 0, -22, 180)),
  'rider-spanner': drawing(
    176,
    64,
    `<g transform="rotate(-45)">${pic('wrench', 0, 0, 158, { paint: { '#b4acbc': '#5F6B85' } })}</g>`,
  ),
};

/**
 * Round things with two flat ends: their width and height when they stand, the colours of side and end, and the drawing on the
 * end.
 */
const DRUMS = {
  drum: [150, 112, '#E0443E', '#FFF1D6', stroke('M-40 0H40M0-40V40', '#E0443E', 9)],
  tyre: [
    164,
    44,
    '#3C4660',
    '#59657F',
    disc(0, 0, 44, '#D7E0EA') + disc(0, 0, 12, '#3C4660') + stroke('M0-40V40M-35-20L35 20M-35 20L35-20', '#8795A8', 7),
  ],
  bottle: [
    96,
    130,
    '#3DAA5B',
    '#8FD9A2',
    disc(0, 0, 50, '#F4575B') + disc(0, 0, 34, '#FF8A8D') + shape('M0-24Q28 10 0 24Q-28 10 0-24Z', '#fff'),
  ],
  bucket: [132, 104, C.water, C.waterDark, disc(0, 0, 52, '#1F6E9C') + stroke('M-52 0A52 52 0 0 1 52 0', '#fff', 7)],
  cylinder: [116, 124, '#FF9F45', '#FFD2A1', stroke('M-44 0H44', '#FF9F45', 10)],
  coin: [150, 16, C.sunDark, C.sun, RUPEE],
} as const;
type Drum = keyof typeof DRUMS;

/** A bottle for water, with a label and a broad lid on which somebody can sit. */
const bottle =
  cylinder(0, 16, 96, 98, '#3DAA5B', '#8FD9A2') +
  cylinder(0, -48, 68, 28, '#F4575B', '#FF8A8D') +
  shape('M-48 0Q0 16 48 0V46Q0 62-48 46Z', '#fff') +
  shape('M0 12Q17 32 0 48Q-17 32 0 12Z', C.water);

export const drums = Object.fromEntries(
  (Object.keys(DRUMS) as Drum[]).flatMap(name => {
    const [w, h, side, end, sign] = DRUMS[name];
    const body = name === 'bottle' ? bottle : cylinder(0, 0, w, h, side, end);
    const belt = name === 'drum' ? stroke('M-70-20L-50 62L-25-6L0 72L25-6L50 62L70-20', '#fff', 6) : '';
    const hole =
      name === 'tyre' || name === 'bucket'
        ? `<ellipse cx="0" cy="${-h / 2}" rx="${w * 0.3}" ry="${w * 0.09}" fill="#24304A"/>`
        : '';
    const r = name === 'bottle' ? 62 : 78;
    return [
      [`standing-${name}`, drawing(w, h + w * 0.32, `<g>${body}${hole}${belt}</g>`)],
      [
        `end-${name}`,
        drawing(2 * r, 2 * r, `${disc(0, 0, r, end, side, 12)}<g transform="scale(${r / 78})">${sign}</g>`),
      ],
    ];
  }),
) as Record<`${'standing' | 'end'}-${Drum}`, Drawing>;

/** Draws a thing on a slope of its own, with the way it moves, for a choice. */
const goes = (what: string, way: string) =>
  drawing(
    200,
    122,
    `<g transform="translate(0 -4) rotate(11)">${stroke('M-88 40H88', C.woodDark, 9)}${what}${stroke(way, C.bar, 8)}</g>`,
  );
const STRAIGHT = 'M20 6H72M54-12L73 6L54 24M-84-12H-64M-92 8H-64';
const ROUND = 'M-58-28A50 50 0 0 1 30-2M42-24L31 2L7-10';
const roll = goes(pic('soccer-ball', -18, 6, 62), ROUND);
/** The pictures on the choices. */
export const signs = {
  rolls: roll,
  slides: goes(box(-22, 6, 58, 58, 8, C.sun, C.sunDark), STRAIGHT),
  'like-box': goes(pic('package', -22, 6, 70), STRAIGHT),
  'like-ball': roll,
};

/** A plank on two posts; its upper edge falls by 190 from end to end. */
export const ramp = drawing(
  960,
  192 + 180,
  `<g transform="translate(-480 -186)">${box(60, 190, 26, 330, 0, '#8A5A3B')}${box(900, 288, 26, 164, 0, '#8A5A3B')}` +
    shape('M0 0L960 190V216L0 26Z', C.woodDark) +
    shape('M0 0L960 190V202L0 12Z', C.wood) +
    '</g>',
);
