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

  /** A shaggy mammoth with a woollen blanket. */
  'ice-shelf':
    [-316, -190, 66, 186]
      .map(
        x =>
          box(x, 100, 86, 96, 30, '#7A4C33') + [-24, 0, 24].map(toe => oval(x + toe, 139, 12, 9, '#F3DCC2')).join(''),
      )
      .join('') +
    stroke('M-392 -30Q-436 0 -428 50', '#7A4C33', 18) +
    shape('M-440 44L-416 44L-420 86L-430 72L-444 84Z', '#5A3524') +
    shape(
      'M-400 70Q-414 -120 -330 -136Q-60 -146 90 -138Q190 -150 290 -140Q404 -120 402 0Q396 70 340 84L300 66L276 108L240 80L200 118L160 86L110 120L60 88L0 122L-60 88L-120 122L-180 88L-240 120L-300 88L-360 112Z',
      '#A8694A',
    ) +
    // The trunk is lifted beside a smile.
    stroke('M384 0Q428 34 414 84Q404 116 425 112', '#A8694A', 44) +
    stroke('M412 42L436 34M414 68L440 68', '#8A5238', 5) +
    stroke('M286 30Q312 62 350 44', '#5A3524', 9) +
    stroke('M330 66Q336 122 392 124', '#FFF3D6', 20) +
    // A tuft of hair on its head.
    shape(
      'M262 -126Q268 -146 292 -144Q318 -150 340 -138Q360 -130 372 -110L352 -116L346 -90L326 -112L310 -92L296 -114L276 -100Z',
      '#6E452F',
    ) +
    shape('M268 -78Q190 -108 190 -30Q192 30 222 58Q274 20 268 -78Z', '#7F4A32') +
    shape('M252 -62Q206 -80 208 -28Q210 10 226 30Q256 0 252 -62Z', '#C98A6A') +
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
