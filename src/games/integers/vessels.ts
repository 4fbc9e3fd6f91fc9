// The vehicles that the counters of a sum ride in. Each has a bright window, and is drawn round (0, 0), 900 units wide. The
// games add the eyes.

import { bust } from '../../../drawing/friends';
import { closed, type FriendMood } from '../../../drawing/friends/parts';
import { box, C, disc, drawing, each, oval, shape, stroke } from '../../../drawing/kit';
import { turned } from '../../../drawing/shared/worktops';
import { trimmedPic } from '../../../drawing/trim';
import { type Aboard, VESSELS } from './who';

/** Draws the window for the counters. */
const glass = (place: Aboard, rim: string, fill: string) => {
  const { x, y, width, height } = VESSELS[place].window;
  return box(x, y, width + 24, height + 20, 44, fill, rim, 9);
};
const bolt = shape('M-8 -44L22 -44L8 -12L26 -12L-14 44L-4 4L-24 4Z', C.sun);
const wheel = (x: number) => disc(x, 92, 56, '#2B3746') + disc(x, 92, 31, '#C3D0DE') + disc(x, 92, 11, '#46566B');

const DRAWN: Record<Aboard, string> = {
  /** An electric eel that feeds the lamp of the laboratory. */
  'laboratory-shelf':
    stroke(
      'M-290 -112Q-256 -142 -220 -120T-150 -124T-80 -126T-10 -126T60 -126T130 -124T200 -120T270 -112',
      '#2BA7C9',
      20,
    ) +
    shape(
      'M-330 -106C-150 -126 150 -128 320 -116Q438 -96 446 -10Q440 90 320 114C150 126 -150 124 -330 104Q-390 70 -446 124Q-420 0 -446 -124Q-390 -76 -330 -106Z',
      '#3E6AD0',
    ) +
    shape('M446 -10Q440 90 320 114C150 126 -150 124 -330 104Q-100 104 300 100Q400 80 446 -10Z', '#6F97F0') +
    glass('laboratory-shelf', C.sun, '#FFF9DC') +
    stroke('M350 44Q384 66 426 30', '#14265C', 9) +
    turned(-392, -4, 12, `<g transform="scale(.8)">${bolt}</g>`),

  /** An airship. Its crew stands in the basket. */
  'balloon-shelf':
    shape('M-380 -80L-446 -148V-20L-400 -40ZM-380 -10L-446 60V-40Z', '#3F8FE0') +
    stroke('M-112 56V114M132 56V114', '#7A4B2E', 6) +
    shape('M-120 114H140L122 148H-102Z', C.woodDark) +
    box(10, 114, 272, 13, 6, '#7A4B2E') +
    box(12, -46, 860, 206, 103, '#F4575B') +
    shape('M-396 -84Q-360 -148 -300 -149H324Q390 -148 426 -84Z', C.sun) +
    shape('M-396 -8Q-360 56 -300 57H324Q390 56 426 -8Z', '#3F8FE0') +
    glass('balloon-shelf', '#C23A3E', '#F1FAFF') +
    stroke('M358 -16Q384 0 412 -20', '#7A1F28', 8),

  'submarine-shelf':
    stroke('M60 -106V-142H104', '#46566B', 14) +
    shape('M-60 -92L-40 -132H92L116 -92Z', C.sunDark) +
    turned(-428, 14, 0, oval(0, -38, 12, 37, '#A86A00') + oval(0, 38, 12, 37, '#A86A00') + disc(0, 0, 14, '#7A4B2E')) +
    box(10, 16, 860, 238, 119, C.sun) +
    shape('M-412 50Q-380 135 -300 135H320Q410 135 434 50Z', C.sunDark) +
    glass('submarine-shelf', '#A86A00', '#EAF7FD') +
    stroke('M352 44Q380 60 410 38', '#7A4B2E', 9),

  'workshop-shelf':
    stroke('M-250 -106V-136M250 -106V-136', '#5B6D85', 8) +
    disc(-250, -137, 12, C.red) +
    disc(250, -137, 12, C.red) +
    // Raised claws, for joy.
    [-1, 1]
      .map(
        side =>
          `<g transform="translate(0 20) scale(${side} -1)">${
            stroke('M396 -40H424V44', '#5B6D85', 18) +
            disc(424, -40, 17, C.red) +
            stroke('M408 86Q398 50 424 48Q450 50 440 86', C.red, 13)
          }</g>`,
      )
      .join('') +
    box(0, 18, 800, 252, 60, '#B8C4D3', '#5B6D85', 12) +
    box(0, -66, 220, 58, 26, '#1F2F4A') +
    stroke('M-18 -53Q0 -41 18 -53', '#7FE3F5', 6) +
    glass('workshop-shelf', '#5B6D85', '#FDF6EC'),

  /** A mammoth with a woollen blanket. */
  'ice-shelf':
    [-290, -180, 70, 170].map(x => box(x, 106, 72, 88, 24, '#6E452F')).join('') +
    stroke('M-392 -30Q-436 0 -428 60', '#6E452F', 18) +
    shape(
      'M-400 70Q-414 -120 -330 -136Q-60 -146 90 -138Q190 -150 290 -132Q392 -110 388 0Q384 60 330 76L300 60L276 100L240 74L200 112L160 80L110 114L60 82L0 116L-60 84L-120 116L-180 84L-240 114L-300 82L-350 108Z',
      '#A8694A',
    ) +
    stroke('M372 -20Q420 20 404 84Q392 126 424 122', '#A8694A', 46) +
    stroke('M318 44Q322 112 384 122', '#FFF3D6', 20) +
    shape('M250 -126Q284 -152 324 -146Q312 -130 330 -120Z', '#6E452F') +
    oval(232, -20, 36, 56, '#8A5238') +
    each(14, i => stroke(`M${-362 + 41 * i} 72v18`, i % 2 ? C.sun : '#C23A3E', 11)) +
    glass('ice-shelf', '#C23A3E', '#F1FBFE'),

  /** A racing car long enough for all counters. */
  'pit-shelf':
    shape('M-446 -96H-356V-66H-396L-376 0H-420L-424 -66H-446Z', '#1F3F66') +
    shape(
      'M-426 84V-10Q-410 -36 -366 -40L-350 -116Q-342 -142 -310 -142H262Q296 -142 310 -116L336 -44Q430 -30 446 50V84Z',
      '#3F8FE0',
    ) +
    shape('M-426 58H445L446 86H-426Z', '#2A6CB8') +
    glass('pit-shelf', '#1F3F66', '#F1F7FD') +
    wheel(-300) +
    wheel(290) +
    stroke('M356 40Q382 52 408 36', '#173A63', 8),
};

/** Draws a vehicle with open eyes, for small pictures. */
export const awake = (place: Aboard) => {
  const [x, y, size] = VESSELS[place].eyes;
  const eyes = [-16, 16].map(side => disc(side, 0, 12.5, '#fff') + disc(side + 2, 0, 7.5, '#1C1C1C')).join('');
  return drawing(900, 300, `${DRAWN[place]}<g transform="translate(${x} ${y}) scale(${size})">${eyes}</g>`);
};
const small = (place: Aboard) => drawing(90, 30, `<g transform="scale(.1)">${awake(place).svg}</g>`);

const crew = (mood: FriendMood) =>
  drawing(
    230,
    66,
    (['boy', 'cat', 'girl'] as const)
      .map((name, i) => `<g transform="translate(${76 * i - 76} 2) scale(0.64)">${bust(name, mood)}</g>`)
      .join(''),
  );

export const vessels = {
  ...(Object.fromEntries(
    Object.entries(DRAWN).map(([place, svg]) => [`vessel-${place}`, drawing(900, 300, svg)]),
  ) as Record<`vessel-${Aboard}`, ReturnType<typeof drawing>>),
  driver: drawing(
    150,
    150,
    shape('M-62 75Q-60 22 0 22T62 75Z', '#F4575B') +
      disc(0, -14, 58, '#1F3F66') +
      shape('M-14 -70H14V-40H-14Z', C.sun) +
      box(0, -4, 84, 54, 24, '#F7C793') +
      closed(-8, -1, '#1C1C1C') +
      shape('M-13 2H13Q12 18 0 18T-13 2Z', '#8C2340'),
  ),
  crew: crew('waits'),
  'crew-glad': crew('laughs'),
  cup: trimmedPic('trophy', 150),
  flies: small('balloon-shelf'),
  dives: small('submarine-shelf'),
};
