// What all counters of a sum get into with the right answer: one large thing with a bright window, drawn round (0, 0) and 900
// wide. It waits beside the task from the first moment on, small and empty.
import { box, C, disc, drawing, each, oval, pic, shape, stroke } from '../../../drawing/kit';
import { turned } from '../../../drawing/shared/worktops';
import { type Aboard, WINDOWS } from './who';

const eye = (x: number, y: number, r: number) =>
  disc(x, y, r, '#fff') + disc(x + 0.2 * r, y, 0.55 * r, '#1C1C1C') + disc(x + 0.42 * r, y - 0.24 * r, 0.2 * r, '#fff');
/** Where the counters look out. */
const glass = (place: Aboard, rim: string, fill: string) => {
  const { x, y, width, height } = WINDOWS[place];
  return box(x, y, width + 36, height + 36, 60, fill, rim, 10);
};

const bolt = shape('M-8 -44L22 -44L8 -12L26 -12L-14 44L-4 4L-24 4Z', C.sun);

const VESSELS: Record<Aboard, string> = {
  /** An electric eel feeds the lamps of the laboratory. */
  'laboratory-shelf':
    stroke('M-270 -112Q-236 -146 -200 -116T-130 -120T-60 -122T10 -122T80 -120T150 -116T220 -108', '#2BA7C9', 22) +
    shape(
      'M-290 -92C-150 -126 150 -130 300 -112Q436 -96 446 -10Q440 84 300 108C150 126 -150 122 -290 88Q-370 58 -446 112Q-416 0 -446 -112Q-370 -60 -290 -92Z',
      '#2C4FA8',
    ) +
    shape(
      'M446 -10Q440 84 300 108C150 126 -150 122 -290 88Q-330 72 -370 76Q-100 96 200 84Q380 70 446 -10Z',
      '#4F7BE0',
    ) +
    glass('laboratory-shelf', C.sun, '#FFF6C9') +
    eye(364, -38, 27) +
    stroke('M330 40Q372 62 420 22', '#14265C', 10) +
    turned(-392, -4, 12, `<g transform="scale(.8)">${bolt}</g>`),

  /** An airship, with somebody who waves. */
  'balloon-shelf':
    shape('M-330 -76L-446 -146V-20L-360 -36ZM-330 0L-446 66V-36Z', '#3F8FE0') +
    ['man-raising-hand-medium', 'pilot-medium', 'woman-raising-hand-medium']
      .map((name, i) => pic(name, 76 * i - 66, 86, 74))
      .join('') +
    stroke('M-112 50V114M132 50V114', '#7A4B2E', 6) +
    shape('M-120 112H140L122 148H-102Z', C.woodDark) +
    box(10, 112, 272, 13, 6, '#7A4B2E') +
    oval(10, -46, 425, 103, '#F4575B') +
    shape('M-390 -68Q10 -112 420 -68Q200 -148 10 -149T-390 -68Z', C.sun) +
    shape('M-390 -24Q10 20 420 -24Q200 56 10 57T-390 -24Z', '#3F8FE0') +
    glass('balloon-shelf', '#C23A3E', '#E6F6FE'),

  'submarine-shelf':
    stroke('M60 -96V-142H104', '#46566B', 14) +
    shape('M-60 -80L-40 -130H92L116 -80Z', C.sunDark) +
    turned(-424, 10, 0, oval(0, -38, 12, 37, '#A86A00') + oval(0, 38, 12, 37, '#A86A00') + disc(0, 0, 14, '#7A4B2E')) +
    oval(10, 10, 425, 122, C.sun) +
    shape('M-412 24Q-380 120 10 132T432 24Q300 96 10 98T-412 24Z', C.sunDark) +
    glass('submarine-shelf', '#A86A00', '#DFF2FC') +
    eye(368, -6, 26) +
    stroke('M340 48Q366 62 396 42', '#7A4B2E', 9),

  /** Its chips sit between its ears. */
  'workshop-shelf':
    stroke('M-150 -106V-128M150 -106V-128', '#5B6D85', 12) +
    disc(-150, -132, 17, C.red) +
    disc(150, -132, 17, C.red) +
    box(-384, 10, 60, 130, 20, C.red) +
    box(384, 10, 60, 130, 20, C.red) +
    box(0, 16, 744, 256, 60, '#B8C4D3', '#5B6D85', 12) +
    box(0, -62, 340, 62, 31, '#1F2F4A') +
    disc(-86, -62, 21, '#5CE1F2') +
    disc(86, -62, 21, '#5CE1F2') +
    disc(-80, -68, 7, '#fff') +
    disc(92, -68, 7, '#fff') +
    glass('workshop-shelf', '#5B6D85', '#FDF3E8'),

  /** A mammoth with a woollen blanket. */
  'ice-shelf':
    [-280, -170, 80, 180].map(x => box(x, 104, 74, 92, 24, '#6E452F')).join('') +
    stroke('M-356 -30Q-420 0 -410 60', '#6E452F', 20) +
    shape(
      'M-366 60Q-388 -110 -230 -124Q-60 -140 90 -122Q190 -150 290 -132Q392 -110 388 0Q384 60 330 76L300 60L276 96L240 70L200 106L160 76L110 110L60 80L0 112L-60 82L-120 112L-180 82L-240 110L-290 78L-330 100Z',
      '#A8694A',
    ) +
    stroke('M372 -20Q420 20 404 84Q392 126 424 122', '#A8694A', 46) +
    stroke('M330 40Q330 112 392 122', '#FFF3D6', 20) +
    shape('M250 -126Q284 -154 324 -146Q312 -130 330 -120Z', '#6E452F') +
    oval(232, -30, 42, 60, '#8A5238') +
    eye(330, -52, 20) +
    glass('ice-shelf', '#C23A3E', '#EAF8FD') +
    each(13, i => stroke(`M${-330 + 40 * i} 70v20`, i % 2 ? C.sun : '#C23A3E', 11)),

  /** A long racing car, so that all can come along. */
  'pit-shelf':
    shape('M-444 -92H-330V-62H-372L-352 0H-410L-418 -62H-444Z', '#1F3F66') +
    shape(
      'M-420 84V-6Q-400 -30 -330 -34L-290 -110Q-280 -128 -250 -128H210Q250 -128 270 -100L304 -30Q420 -10 446 62V84Z',
      C.red,
    ) +
    shape('M-420 56H444L446 84H-420Z', '#A8282E') +
    shape('M330 0Q410 12 430 44H340Z', C.sun) +
    glass('pit-shelf', '#1F3F66', '#EAF4FC') +
    [-300, 300].map(x => disc(x, 84, 64, '#2B3746') + disc(x, 84, 36, '#C3D0DE') + disc(x, 84, 12, '#46566B')).join(''),
};

export const vessels = Object.fromEntries(
  Object.entries(VESSELS).flatMap(([place, svg]) => [
    [`boards-${place}`, drawing(900, 300, svg)],
    [`waits-${place}`, drawing(252, 84, `<g transform="scale(.28)">${svg}</g>`)],
  ]),
) as Record<`${'boards' | 'waits'}-${Aboard}`, ReturnType<typeof drawing>>;
