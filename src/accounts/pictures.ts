// The pictures of the account screens. They are part of the app, since there is no content pack at the first start.
import { blindFish, FISH_EYES, fish, pupils } from '../../drawing/friends/fish';
import { KINDS } from '../../drawing/friends/kinds';
import { figure } from '../../drawing/friends/parts';
import { pictures as all, box, button, C, type Drawing, disc, drawing, pic, shape, sign } from '../../drawing/kit';
import { upright } from '../../drawing/shared/grounds';
import { CLOUD, LANDS } from '../../drawing/shared/lands';
import { GRADE_FRIENDS } from '../widgets/friends/kinds';

/** Draws a long round button with a sign on its left. The screen writes a word beside it. */
const pill = (kind: keyof typeof sign, fill: string, rim: string, ink: string) =>
  drawing(
    330,
    108,
    `${box(0, 0, 330, 108, 54, fill, rim, 6)}<g transform="translate(-100 0)">${sign[kind](46, ink)}</g>`,
  );

/**
 * Draws the lands of some grades side by side. In each, its friend stands behind a cloud, on which the screen writes the
 * number of the grade.
 */
const friends = (...classes: readonly (readonly [number: keyof typeof LANDS & number, x: number])[]): Drawing => {
  const width = 540 / classes.length;
  const size = Math.min(1.6, width / 84);
  const cloud = Math.min(0.84, (width - 8) / 184);
  const feet = 110 - 58 * cloud;
  const lands = classes.map(([number, x], i) => {
    const left = width * i - 270;
    const name = GRADE_FRIENDS[number - 1];
    return (
      `<svg x="${left}" y="-220" width="${width}" height="440" viewBox="${x - width / 2} 60 ${width} 440">${LANDS[number]}</svg>` +
      `<g transform="translate(${left + width / 2} ${feet - 55 * size}) scale(${size})">${figure(name, KINDS[name], 'waits', 'down')}</g>` +
      `<g transform="translate(${left + width / 2} 92) scale(${cloud})">${shape(CLOUD, '#fff')}</g>` +
      (i ? box(left, 0, 4, 440, 0, '#fff') : '')
    );
  });
  return drawing(540, 440, lands.join('') + box(0, -218, 540, 4, 0, '#fff') + box(0, 186, 170, 46, 23, C.paper));
};

export { FISH_EYES };

export const pictures = all({
  registrationbg: upright,
  bar: drawing(540, 80, box(0, 0, 540, 80, 0, C.bar) + box(0, 38, 540, 4, 0, C.barDark)),
  regBackArrow: drawing(56, 56, button('back', 0, 0, 28, 'sun')),
  helpIcon: drawing(
    56,
    56,
    disc(0, 0, 28, C.sun, C.sunDark, 3) + pic('red-question-mark', 0, 0, 34, { paint: { '#f8312f': C.sunInk } }),
  ),
  'classes-1-5': friends([1, 850], [2, 180], [3, 800], [4, 270], [5, 850]),
  'classes-6-8': friends([6, 200], [7, 790], [8, 560]),
  fish: drawing(204, 184, `${fish}<g transform="translate(${FISH_EYES.x} ${FISH_EYES.y})">${pupils}</g>`),
  /** The same fish without its pupils, which move. */
  'fish-blind': drawing(204, 184, blindFish),
  'fish-pupils': drawing(90, 30, pupils),
  speech: drawing(200, 100, `<path d="M30 10L84 50 70 10z" fill="${C.paper}"/>${box(0, -14, 200, 72, 36, C.paper)}`),
  language: drawing(160, 78, box(0, 0, 160, 78, 22, C.paper, C.bar, 4)),
  'language-chosen': drawing(190, 108, box(0, 0, 160, 78, 22, C.bar, C.barDark, 4) + button('tick', 70, -32, 17, 'go')),
  /** The sign on which the child's language is written. */
  speaks: drawing(
    300,
    92,
    box(0, 0, 300, 92, 26, C.paper, C.bar, 5) + pic('speaking-head', -100, 0, 56, { paint: { '#533566': C.bar } }),
  ),
  start: pill('play', C.go, C.goDark, '#fff'),
  'start-off': pill('play', C.locked, C.lockedDark, C.lockedDark),
  again: pill('again', C.sun, C.sunDark, C.sunInk),
});
export type AccountPicture = keyof typeof pictures;
