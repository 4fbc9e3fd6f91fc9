// Gifts, and the crocodile that compares.
import { portrait } from '../friends';
import { disc, drawing, inOneColour, pic, shape, stroke } from '../kit';

const gift = (name: string) => drawing(64, 64, pic(name, 0, 0, 62));
const gifts = {
  'gift-tub': drawing(
    124,
    76,
    [-40, -18, 6, 30, 46].map((x, i) => disc(x, -16 - 4 * (i % 2), 13, i % 2 ? '#DDF3FE' : '#fff')).join('') +
      shape('M-56-14H56L46 30Q44 35 38 35H-38Q-44 35-46 30Z', '#D3A578') +
      stroke('M-53 4H53M-49 20H49', '#A56E46', 5),
  ),
  'gift-chocolate': gift('chocolate-bar'),
  'gift-nut': gift('chestnut'),
  'gift-juice': gift('beverage-box'),
  'gift-kite': gift('kite'),
};

const GREEN = { skin: '#3FC46C', shade: '#27994F' };

/**
 * Draws a jaw that points to the right, its hinge 30 pixels from the left edge. The game lays one line of the sign "<" on it.
 */
const jaw = (color: string, side: 1 | -1, more: string) => {
  const fangs = [62, 92, 122, 152].map(x => `M${x - 10} ${side * 14}L${x} ${side * 36}L${x + 10} ${side * 14}Z`);
  return drawing(
    234,
    120,
    `<g transform="translate(-87 0)"><path d="${fangs.join('')}" fill="#fff" stroke="#5FA877" stroke-width="3"/>${stroke('M0 0H178', color, 40)}${more}</g>`,
  );
};

/** The body below the hinge of the jaws. */
const crocodileBody = drawing(
  176,
  236,
  stroke('M-8 62Q-62 78-70 22', GREEN.shade, 26) +
    shape('M-80 8L-66-14L-54 12Z', GREEN.shade) +
    stroke('M-6-92L6 0', GREEN.shade, 44) +
    `<ellipse cx="14" cy="22" rx="50" ry="66" fill="${GREEN.skin}"/><ellipse cx="24" cy="30" rx="32" ry="46" fill="#E4F7B8"/>` +
    stroke('M2 8H46M-4 26H52M0 44H48', '#BFE08A', 4) +
    [-14, 46].map(x => `<ellipse cx="${x}" cy="80" rx="26" ry="12" fill="${GREEN.shade}"/>`).join('') +
    stroke('M56 4L80-8', GREEN.shade, 16),
);

/** The back and the tail of a crocodile that swims to the right, as far as they are above the water. */
const swimmer = drawing(
  150,
  60,
  shape('M-74 14Q-76 -10 -66 -24Q-52 -12 -46 14Z', GREEN.shade) +
    shape('M-30 -2L-22 -18L-12 -7L-2 -22L8 -8L20 -20L30 -4Z', '#1F7F41') +
    shape('M-42 14Q-34 -8 2 -10Q44 -10 74 14Z', GREEN.skin) +
    stroke('M-72 16q12 -7 24 0t24 0t24 0t24 0t24 0', '#fff', 4),
);

/** The place of a crocodile. It is seen from the front, so that it has none of the signs. */
const missing = drawing(
  300,
  290,
  `<g transform="translate(0 22) scale(2.2)" opacity=".8">${inOneColour(portrait('crocodile', 'waits'), '#7FC48A', '#FFFFFF')}</g>`,
);

export const creatures = {
  ...gifts,
  'crocodile-upper': jaw(
    GREEN.skin,
    1,
    disc(54, -26, 26, GREEN.skin) +
      disc(54, -30, 18, '#fff') +
      disc(60, -29, 10, '#1C1C1C') +
      disc(63, -33, 3, '#fff') +
      disc(182, -14, 4, GREEN.shade) +
      disc(168, -15, 4, GREEN.shade),
  ),
  'crocodile-lower': jaw(GREEN.shade, -1, ''),
  'crocodile-body': crocodileBody,
  'crocodile-back': swimmer,
  'missing-crocodile': missing,
};
