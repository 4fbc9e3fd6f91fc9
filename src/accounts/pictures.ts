// The pictures of the account screens. They belong to the app itself, since a first start has no content pack yet.
import { pictures as all, box, button, C, type Drawing, disc, drawing, goldfish, pic, sign } from '../../drawing/kit';
import { grounds } from '../../drawing/shared/grounds';

/** A long round button with its sign on the left; the word is written by the screen. */
const pill = (kind: keyof typeof sign, fill: string, rim: string, ink: string) =>
  drawing(
    330,
    108,
    `${box(0, 0, 330, 108, 54, fill, rim, 6)}<g transform="translate(-100 0)">${sign[kind](46, ink)}</g>`,
  );

/** Every class has its own animal; they look over the edge of a card. */
const friends = (names: readonly string[], size: number): Drawing => {
  const place = (i: number) => (i - (names.length - 1) / 2) * (440 / names.length);
  const heads = names.map((name, i) => pic(name, place(i), -80 - size * 0.26, size));
  return drawing(480, 340, heads.join('') + box(0, 45, 480, 250, 32, C.paper, C.bar, 6));
};

export const pictures = all({
  registrationbg: grounds['sea-upright'],
  bar: drawing(540, 80, box(0, 0, 540, 80, 0, C.bar) + box(0, 38, 540, 4, 0, C.barDark)),
  regBackArrow: drawing(56, 56, button('back', 0, 0, 28, 'sun')),
  helpIcon: drawing(
    56,
    56,
    disc(0, 0, 28, C.sun, C.sunDark, 3) + pic('red-question-mark', 0, 0, 34, { paint: { '#f8312f': C.sunInk } }),
  ),
  'classes-1-5': friends(['front-facing-baby-chick', 'rabbit-face', 'frog', 'panda', 'tiger-face'], 84),
  'classes-6-8': friends(['fox', 'owl', 'lion'], 110),
  porthole: drawing(
    292,
    292,
    disc(0, 0, 146, C.paper) +
      disc(0, 0, 132, C.waterLight) +
      `<path d="M-128 32Q-70 12 0 32T128 32A132 132 0 0 1-128 32Z" fill="${C.water}" opacity=".55"/>`,
  ),
  fish: drawing(196, 196, pic('fish', 0, 0, 196, { paint: goldfish })),
  speech: drawing(200, 100, `<path d="M30 10L84 50 70 10z" fill="${C.paper}"/>${box(0, -14, 200, 72, 36, C.paper)}`),
  language: drawing(160, 78, box(0, 0, 160, 78, 22, C.paper, C.bar, 4)),
  'language-chosen': drawing(190, 108, box(0, 0, 160, 78, 22, C.bar, C.barDark, 4) + button('tick', 70, -32, 17, 'go')),
  /** Carries the name of the child's language. */
  speaks: drawing(
    300,
    92,
    box(0, 0, 300, 92, 26, C.paper, C.bar, 5) + pic('speaking-head', -100, 0, 56, { paint: { '#533566': C.bar } }),
  ),
  start: pill('play', C.go, C.goDark, '#fff'),
  'start-off': pill('play', C.locked, C.lockedDark, C.lockedDark),
  again: pill('again', C.sun, C.sunDark, C.sunInk),
});
export type PictureName = keyof typeof pictures;
