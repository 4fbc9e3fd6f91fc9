// The looks of each kind of friend. A new kind is a line in `src/widgets/friends/kinds.ts` and its look here.
import type { FriendName } from '../../src/widgets/friends/kinds';
import { C, disc, each, oval, shape, stroke } from '../kit';
import {
  BILL,
  beak,
  both,
  bushy,
  ears,
  hanging,
  horns,
  type Kind,
  level,
  long,
  muzzle,
  patches,
  pointed,
  snout,
  spiked,
  TOOTHY,
  tail,
  WIDE,
  whiskers,
} from './parts';

const BLACK = '#3B2416';
const PINK = '#F8BCCD';
const ROSE = '#E5508F';

const comb = both(side => disc(side * 7, -46, 8, '#F4575B')) + disc(0, -47, 8, '#F4575B');
const wattles = both(side => oval(side * 5, 14, 5, 8, '#F4575B'));
const rings = (x: number, color: string) => both(side => disc(side * x, -15, 18, color));
const feelers = (tips: string) =>
  both(
    side => stroke(`M${side * 12} -40Q${side * 14} -58 ${side * 24} -60`, '#3B2F2A', 4) + disc(side * 25, -60, 6, tips),
  );
const wings = (fill: string) => both(side => oval(side * 40, 10, 24, 17, fill, side * -30));

const SKIN = '#D99A6C';
const DARK_SKIN = '#C68455';
const HAIR = '#3B2A2A';
/** Describes a person in a shirt. `hair` draws the hair beside the head, `fringe` the hair over the forehead. */
const person = (skin: string, shirt: string, color: string, hair: string, fringe: string, face = ''): Kind => ({
  skin,
  body: shirt,
  belly: shirt,
  feet: '#5B4A4A',
  hair: hair + both(side => disc(side * 37, -10, 7, skin)),
  face: face + oval(0, 1, 5, 3.6, '#A9623C') + shape(fringe, color),
});
const FRINGE = 'M-38 -14Q-40 -48 0 -48Q40 -48 38 -14Q30 -34 8 -34Q-16 -34 -38 -14Z';

export const KINDS: Record<FriendName, Kind> = {
  rabbit: { skin: '#D9D2E3', belly: '#F6F2FA', behind: long('#B9AFC8', PINK), face: muzzle('#F6F2FA', ROSE) },
  cat: {
    skin: '#F7A94B',
    belly: '#FFF0D9',
    behind: tail('#DB8526') + pointed('#DB8526', PINK),
    face:
      stroke('M0 -44V-33M-10 -43L-8 -34M10 -43L8 -34', '#DB8526', 5) +
      whiskers('#B4691A') +
      muzzle('#FFF0D9', '#D9567F'),
  },
  bear: {
    skin: '#B4774A',
    belly: '#E3B88C',
    behind: ears(28, -39, 13, '#8F5831', '#E3B88C'),
    face: muzzle('#E3B88C', BLACK),
  },
  mouse: {
    skin: '#C6C0D2',
    belly: '#EFEBF5',
    feet: '#F59AB5',
    behind: stroke('M26 44Q52 46 48 18', '#F59AB5', 5) + ears(33, -36, 18, '#A9A1B8', PINK),
    face: muzzle('#EFEBF5', ROSE),
  },
  dog: {
    skin: '#F6E3C5',
    belly: '#FFFFFF',
    behind: stroke('M26 42Q49 40 49 22', '#B97B45', 9),
    face: hanging('#B97B45') + muzzle('#FFFFFF', BLACK),
  },
  panda: {
    skin: '#FFFFFF',
    belly: '#F1F0F5',
    behind: ears(29, -39, 13, '#3C3A47', '#5B5868'),
    face: patches(17, 19, '#3C3A47', 30) + muzzle('#FFFFFF', '#3C3A47'),
    isDark: true,
  },
  raccoon: {
    skin: '#AEB8C6',
    belly: '#EDF1F5',
    behind:
      stroke('M24 44Q48 44 43 12', '#EDF1F5', 14) +
      `<path d="M24 44Q48 44 43 12" fill="none" stroke="#3B4453" stroke-width="14" stroke-dasharray="9 8"/>` +
      ears(29, -38, 13, '#66717F', '#EDF1F5'),
    face: patches(21, 16, '#3B4453', 16) + muzzle('#FFFFFF', '#1C1C1C'),
    isDark: true,
  },
  squirrel: {
    skin: '#E88B45',
    belly: '#FFE7CB',
    behind: bushy('#C66A28') + pointed('#C66A28', '#FFE7CB'),
    face: muzzle('#FFE7CB', '#5E2F10'),
    mouth: TOOTHY,
  },
  beaver: {
    skin: '#A66C42',
    belly: '#D9AC7F',
    behind:
      oval(40, 32, 10, 22, '#5E3A22', 22) +
      stroke('M34 22l14 6M32 32l15 6M34 14l14 6', '#81502C', 2.5) +
      ears(30, -36, 10, '#81502C', '#D9AC7F'),
    face: muzzle('#D9AC7F', BLACK),
    mouth: TOOTHY,
  },
  otter: {
    skin: '#8A6248',
    belly: '#E9D2B8',
    behind: tail('#6E4A33', 12) + ears(31, -34, 8, '#6E4A33', '#E9D2B8'),
    face: muzzle('#E9D2B8', '#1C1C1C') + whiskers('#5E3F2B'),
  },
  hedgehog: {
    skin: '#F3DDBB',
    belly: '#FFF3E0',
    behind: shape(
      'M0 -62L10 -54 20 -60 26 -50 37 -52 38 -40 49 -38 46 -26 55 -20 48 -10 55 0 46 8 51 20 41 26 43 38 30 44H-30L-43 38 -41 26 -51 20 -46 8 -55 0 -48 -10 -55 -20 -46 -26 -49 -38 -38 -40 -37 -52 -26 -50 -20 -60 -10 -54Z',
      '#8A5F3E',
    ),
    face:
      shape(
        'M-37 -14Q-36 -46 0 -46Q36 -46 37 -14Q28 -30 18 -27L10 -34 0 -27 -10 -34 -18 -27Q-28 -30 -37 -14Z',
        '#8A5F3E',
      ) + muzzle('#FFF3E0', BLACK),
  },
  fox: {
    skin: '#F08A3C',
    belly: '#FFF3E4',
    behind:
      bushy('#F08A3C') +
      shape('M34 -12Q50 -16 52 8Q44 0 40 -4Q38 -8 34 -12Z', '#FFF3E4') +
      pointed('#C9622A', '#5B3420'),
    face: shape('M-36 -4Q-14 -8 0 8Q14 -8 36 -4Q28 17 0 17Q-28 17 -36 -4Z', '#FFF3E4') + oval(0, 1, 6, 4.5, BLACK),
  },
  koala: {
    skin: '#A9B4C2',
    belly: '#E9EEF3',
    behind: ears(36, -32, 18, '#8793A3', '#F3E3EA'),
    face: oval(0, -2, 8, 12, '#3B4453'),
    mouth: {
      waits: stroke('M-8 12Q0 18 8 12', '#3B4453', 3.5),
      laughs: shape('M-9 11H9Q8 23 0 23Q-8 23 -9 11Z', '#8C2340'),
    },
  },
  monkey: {
    skin: '#A0683C',
    belly: '#F3CFA6',
    behind: stroke('M22 40Q58 46 52 14Q50 2 42 8', '#7A4B2A', 7) + ears(38, -14, 13, '#7A4B2A', '#F3CFA6'),
    face:
      both(side => oval(side * 12, -17, 17, 17, '#F3CFA6')) +
      oval(0, 6, 23, 13, '#F3CFA6') +
      both(side => disc(side * 4, 0, 2, '#7A4B2A')),
  },

  'polar-bear': {
    skin: '#F4F9FE',
    belly: '#FFFFFF',
    behind: ears(28, -39, 12, '#C3D3E4', '#F6D5DF'),
    face: muzzle('#E3EDF7', '#33415C'),
  },
  lion: {
    skin: '#FFC45C',
    belly: '#FFE9BE',
    behind:
      tail('#FFC45C', 6) +
      disc(48, 12, 8, '#B8601A') +
      each(14, i => disc(44 * Math.cos(i * 0.449), -14 + 38 * Math.sin(i * 0.449), 13, '#C9701E')) +
      oval(0, -14, 44, 38, '#C9701E'),
    face: muzzle('#FFE9BE', BLACK),
  },
  tiger: {
    skin: '#FF9B3D',
    belly: '#FFF3E4',
    behind: tail('#D9701E', 9) + ears(29, -38, 12, '#D9701E', PINK),
    face:
      stroke(
        'M0 -45V-32M-12 -43L-9 -33M12 -43L9 -33M-37 -12L-30 -10M37 -12L30 -10M-35 -2L-28 -2M35 -2L28 -2',
        '#3B2416',
        4.5,
      ) + muzzle('#FFF3E4', '#D9567F'),
  },
  elephant: {
    skin: '#A9BAD2',
    belly: '#D6E0EE',
    behind: both(side => oval(side * 42, -16, 24, 28, '#8FA2BF') + oval(side * 43, -14, 15, 19, '#F3C9D6')),
    face: '',
    mouth: {
      waits:
        stroke('M0 -4V22Q0 34 13 31', '#A9BAD2', 17) +
        stroke('M0 -4V22Q0 34 13 31', '#8FA2BF', 15) +
        stroke('M-6 6H6M-6 14H6', '#7D90AC', 2.5),
      // The mouth laughs on both sides of the trunk, whose tip curls up.
      laughs:
        shape('M-22 4H22Q21 25 0 25Q-21 25 -22 4Z', '#8C2340') +
        oval(-12, 19, 6, 3.4, '#F78CA6') +
        stroke('M0 -4V20Q1 33 14 31Q25 28 23 17', '#A9BAD2', 16) +
        stroke('M0 -4V20Q1 33 14 31Q25 28 23 17', '#8FA2BF', 14) +
        stroke('M-6 6H6M-6 14H6', '#7D90AC', 2.5),
    },
  },
  giraffe: {
    skin: '#FFD36B',
    belly: '#FFF0C9',
    behind:
      tail('#D99A2B', 5) +
      both(side => stroke(`M${side * 13} -40V-60`, '#D99A2B', 6) + disc(side * 13, -62, 7, '#8A5A38')) +
      level('#E8AE44', PINK),
    face:
      [
        [-27, -30, 7],
        [26, -32, 8],
        [0, -38, 6],
        [-33, -10, 4],
        [34, -8, 4],
      ]
        .map(([x, y, r]) => disc(x, y, r, '#C9822B'))
        .join('') + snout('#FFF0C9', '#C9822B'),
  },
  kangaroo: {
    skin: '#D08A56',
    belly: '#F3D3B2',
    behind:
      tail('#A8643A', 12) +
      both(side => oval(side * 25, -44, 10, 17, '#A8643A', side * 24) + oval(side * 25, -43, 5, 12, PINK, side * 24)),
    face: muzzle('#F3D3B2', BLACK),
  },
  seal: {
    skin: '#8295AD',
    belly: '#DCE6F0',
    feet: '#56677D',
    face: both(side => oval(side * 9, 5, 11, 9, '#DCE6F0')) + oval(0, -2, 6, 4.5, '#1C1C1C') + whiskers('#3F4E63'),
  },

  pig: {
    skin: '#FBB3CB',
    belly: '#FFD9E4',
    behind: stroke('M28 38q16 4 14 -8q-8 -4 -6 6q6 8 14 0', '#E77FA4', 5) + pointed('#E77FA4', '#FBB3CB'),
    face: snout('#F48FB0', '#B93470'),
  },
  cow: {
    skin: '#FFFFFF',
    belly: '#F6EFF3',
    behind: tail('#4A4658', 5) + horns('#E8D3B0') + level('#4A4658', PINK),
    face: oval(-21, -18, 17, 21, '#4A4658', 16) + snout('#F9C0CF', '#B96A80'),
  },
  sheep: {
    skin: '#F3EDF8',
    belly: '#FFFFFF',
    feet: '#5B5868',
    behind:
      level('#5B5868', '#7A7688') +
      each(12, i => disc(30 * Math.cos(i * 0.5236), 20 + 20 * Math.sin(i * 0.5236), 11, '#FFFFFF')),
    face:
      oval(0, -8, 30, 26, '#F6DCCB') +
      [-28, -15, 0, 15, 28].map((x, i) => disc(x, -38 + Math.abs(i - 2) * 4, 12, '#FFFFFF')).join('') +
      oval(0, 1, 5, 3.6, '#B96A80'),
  },

  duck: {
    skin: '#FFD84A',
    belly: '#FFE98F',
    feet: '#FF8A2B',
    behind: stroke('M0 -44Q2 -54 10 -51', '#F2B92B', 5),
    face: '',
    mouth: BILL,
  },
  hen: {
    skin: '#D98444',
    belly: '#F6D7B0',
    feet: C.sunDark,
    behind: shape('M18 46Q58 44 54 6Q40 10 24 24Z', '#B8622F') + comb,
    face: wattles,
    mouth: beak(C.sun, C.sunDark),
  },
  rooster: {
    skin: '#FFF6E8',
    belly: '#FFFFFF',
    feet: C.sunDark,
    behind: shape('M20 40Q58 40 50 -8Q42 6 36 8Q40 -6 32 -12Q30 14 18 20Z', '#2E9E68') + comb,
    face: wattles,
    mouth: beak(C.sun, C.sunDark),
  },
  owl: {
    skin: '#A9744C',
    belly: '#F3DDBB',
    feet: C.sun,
    face:
      both(side => shape(`M${side * 36} -53Q${side * 38} -30 ${side * 30} -24L${side * 8} -40Z`, '#84552F')) +
      rings(16, '#F3DDBB') +
      stroke('M-8 26l4 4 4-4 4 4 4-4M-8 37l4 4 4-4 4 4 4-4', '#C99B6C', 2.5),
    mouth: beak(C.sun, C.sunDark),
  },
  parrot: {
    skin: '#F4575B',
    belly: C.sun,
    feet: '#5B7694',
    behind:
      shape('M-10 40L-4 55H12L10 40Z', '#2F86D6') + stroke('M0 -42Q-4 -54 -12 -52M4 -42Q6 -52 14 -51', '#F4575B', 6),
    face: rings(16, '#FFF6E8'),
    mouth: beak('#3C4A5E', '#5B7694'),
  },
  penguin: {
    skin: '#3D4C74',
    belly: '#FFFFFF',
    feet: '#FF9F2E',
    face: both(side => oval(side * 14, -10, 20, 21, '#FFFFFF')),
    mouth: beak('#FF9F2E', '#D3701D'),
  },

  kingfisher: {
    skin: '#1C9BE0',
    belly: '#FF9A4A',
    feet: '#D3421D',
    behind:
      shape('M-24 -36L-12 -58 -6 -44 2 -62 8 -44 20 -54 24 -36Z', '#0074BA') +
      shape('M-12 40L-6 54H10L12 40Z', '#0074BA'),
    face: both(side => oval(side * 27, 0, 9, 12, '#FF9A4A', side * 20) + disc(side * 16, -15, 17, '#E9F7FF')),
    mouth: beak('#433B6B', '#2B2549'),
  },

  frog: {
    skin: '#6CCB4A',
    belly: '#EAF7C4',
    behind: both(side => disc(side * 17, -37, 18, '#6CCB4A')),
    face: both(side => disc(side * 28, -4, 5, '#F4A7A0')),
    mouth: WIDE,
  },
  crocodile: {
    skin: '#3FC46C',
    belly: '#E4F7B8',
    behind: spiked('#27994F', '#1F7F41') + both(side => disc(side * 17, -37, 18, '#3FC46C')),
    face: both(side => disc(side * 6, -17, 2.4, '#1F7F41')),
    mouth: {
      waits: WIDE.waits + shape('M-14 0l4 8 4 -5ZM14 0l-4 8 -4 -5Z', '#fff'),
      laughs: WIDE.laughs + shape('M-20 -8l5 8 5 -8ZM-8 -8l4 8 4 -8ZM20 -8l-5 8 -5 -8ZM8 -8l-4 8 -4 -8Z', '#fff'),
    },
  },
  dinosaur: {
    skin: '#4CC4B0',
    belly: '#E3F8D8',
    behind: spiked('#2B9A8B', C.sun) + shape('M-22 -38L-17 -54 -8 -44 0 -60 8 -44 17 -54 22 -38Z', C.sun),
    face: snout('#8FE0CF', '#2B9A8B'),
  },
  dragon: {
    skin: '#F0596F',
    belly: '#FFE2A8',
    behind:
      spiked('#B9304F', C.sun) +
      both(side =>
        shape(
          `M${side * 20} 20L${side * 54} -16 ${side * 54} 2 ${side * 46} 6 ${side * 50} 20 ${side * 36} 20 ${side * 28} 32Z`,
          '#FF9F45',
        ),
      ) +
      horns(C.sun),
    face: snout('#FF8C97', '#B9304F'),
  },
  bee: {
    skin: '#FFD23F',
    belly: '#3B2F2A',
    behind: wings('#D8F0FF') + feelers(C.sun),
    face: stroke('M-20 24H20M-17 36H17', '#FFD23F', 7) + both(side => disc(side * 29, 0, 5, '#FF9F8A')),
  },
  ladybird: {
    skin: '#3B3540',
    belly: '#F4464F',
    behind: both(side => oval(side * 22, 22, 24, 30, '#F4464F', side * -8)) + feelers('#F4464F'),
    face:
      [
        [-12, 24],
        [12, 24],
        [0, 38],
      ]
        .map(([x, y]) => disc(x, y, 5, '#3B3540'))
        .join('') +
      oval(0, 2, 26, 14, '#FFE3CF') +
      both(side => oval(side * 16, -12, 17, 17, '#FFE3CF')),
  },

  octopus: {
    skin: '#FF8E5E',
    belly: '#FFC0A0',
    behind: both(side =>
      stroke(
        `M${side * 14} 42Q${side * 42} 58 ${side * 50} 36M${side * 18} 32Q${side * 46} 40 ${side * 56} 16`,
        '#E8663A',
        12,
      ),
    ),
    face: both(side => disc(side * 28, 0, 5, '#F4575B')),
  },

  ghost: { skin: '#FFFFFF', belly: '#F3F0FF', feet: '#FFFFFF', face: both(side => disc(side * 28, 0, 5, '#F7B6D2')) },
  monster: {
    skin: '#9A7BF0',
    belly: '#CDBBFF',
    behind: horns(C.sun) + both(side => disc(side * 38, -8, 8, '#7E5FD8')),
    face: [
      [-26, -34],
      [24, -36],
      [0, -40],
    ]
      .map(([x, y]) => disc(x, y, 4, '#7E5FD8'))
      .join(''),
    mouth: TOOTHY,
  },
  robot: {
    skin: '#B9C9DA',
    belly: '#EAF1F8',
    feet: '#5B7694',
    behind:
      stroke('M0 -44V-60', '#5B7694', 5) +
      disc(0, -62, 7, '#F4575B') +
      both(side => disc(side * 38, -14, 9, '#5B7694')),
    face:
      oval(0, -13, 32, 22, '#3C5572') + disc(-8, 24, 4, '#F4575B') + disc(4, 24, 4, C.sun) + disc(-2, 35, 4, '#3FC46C'),
    mouth: {
      waits: stroke('M-8 6Q0 11 8 6', '#8FE3FF', 3.5),
      laughs: shape('M-12 2H12Q10 13 0 13Q-10 13 -12 2Z', '#8FE3FF'),
    },
    isDark: true,
  },
  alien: {
    skin: '#8FE05A',
    belly: '#D9F7B8',
    behind: feelers('#F7E04B'),
    face: both(side => disc(side * 28, 0, 5, '#5FB53A')),
  },

  girl: person(
    SKIN,
    '#F0609E',
    HAIR,
    both(side => oval(side * 44, 2, 11, 20, HAIR, side * -12) + disc(side * 40, -16, 6, '#F0609E')),
    FRINGE,
  ),
  boy: person(
    DARK_SKIN,
    '#3F9BE8',
    HAIR,
    '',
    'M-38 -14Q-42 -52 2 -50Q42 -48 38 -14Q34 -28 24 -32L16 -26 8 -34 -4 -27 -14 -33Q-32 -30 -38 -14Z',
  ),
  schoolgirl: person(DARK_SKIN, '#FFC83D', HAIR, disc(0, -52, 15, HAIR) + disc(0, -41, 8, '#FFC83D'), FRINGE),
  schoolboy: {
    ...person(SKIN, '#3FB34F', '#7A4B2A', '', FRINGE),
    front:
      shape('M-40 -25Q-40 -60 0 -60Q40 -60 40 -25Q0 -34 -40 -25Z', '#3FB34F') +
      shape('M2 -31Q34 -42 62 -25Q64 -19 56 -20Q30 -27 2 -31Z', '#2E7D4F') +
      disc(0, -60, 5, '#2E7D4F'),
  },
  woman: person(SKIN, '#1FA38C', HAIR, oval(0, -8, 43, 42, HAIR), FRINGE, disc(0, -27, 3, '#E0343F')),
  man: person(DARK_SKIN, '#E8862E', HAIR, '', FRINGE, shape('M-17 8Q-8 0 0 4Q8 0 17 8Q8 9 0 7Q-8 9 -17 8Z', HAIR)),
  grandmother: {
    ...person(SKIN, '#8E6BD8', '#E3E0EA', disc(0, -52, 15, '#E3E0EA'), FRINGE),
    front: both(side => disc(side * 16, -15, 15.5, 'none', '#5B4A6E', 3)) + stroke('M-2 -15H2', '#5B4A6E', 3),
  },
};
