// Those who wait for something with open eyes, and throw up their arms when they have it.
import { css } from '../../src/widgets/colours';
import { FUR } from '../../src/widgets/fur';
import { C, disc, drawing, oval, shape, stroke } from '../kit';
import { type Animal, both, ears, eyes, sitting, smile } from './creatures';

/** A nose over a pale muzzle, and what else the face has. */
const muzzle = (pale: string, nose: string, more = '') => more + oval(0, 5, 17, 12, pale) + oval(0, 0, 6, 4.5, nose);

/** Coat, what is behind, and face. */
const FRIENDS = {
  rabbit: [
    { skin: '#D9D2E3', shade: css(FUR.rabbit), belly: '#F6F2FA' },
    both(
      side => oval(side * 17, -58, 11, 27, '#B9AFC8', side * 9) + oval(side * 17, -56, 5.5, 20, '#F8BCCD', side * 9),
    ),
    muzzle('#F6F2FA', '#E5508F'),
  ],
  cat: [
    { skin: '#F7A94B', shade: css(FUR.cat), belly: '#FFF0D9' },
    stroke('M26 44Q58 44 48 14', '#DB8526', 8) +
      both(
        side =>
          shape(`M${side * 36} -58Q${side * 42} -34 ${side * 32} -26L${side * 8} -38Z`, '#DB8526') +
          shape(`M${side * 32} -49Q${side * 35} -36 ${side * 29} -30L${side * 17} -38Z`, '#F8BCCD'),
      ),
    muzzle(
      '#FFF0D9',
      '#D9567F',
      stroke('M0 -44V-33M-10 -43L-8 -34M10 -43L8 -34', '#DB8526', 5) +
        stroke('M-24 2L-42 -2M-24 7L-41 11M24 2L42 -2M24 7L41 11', '#B4691A', 2),
    ),
  ],
  bear: [
    { skin: '#B4774A', shade: css(FUR.bear), belly: '#E3B88C' },
    ears(28, -39, 13, '#8F5831', '#E3B88C'),
    muzzle('#E3B88C', '#3B2416'),
  ],
  dog: [
    { skin: '#F6E3C5', shade: css(FUR.dog), belly: '#FFFFFF' },
    stroke('M26 42Q49 40 49 22', '#B97B45', 9),
    muzzle(
      '#FFFFFF',
      '#3B2416',
      both(side => oval(side * 35, -18, 11, 24, '#B97B45', side * -14)),
    ),
  ],
  panda: [
    { skin: '#FFFFFF', shade: css(FUR.panda), belly: '#F1F0F5' },
    ears(29, -39, 13, '#3C3A47', '#5B5868'),
    muzzle(
      '#FFFFFF',
      '#3C3A47',
      both(side => oval(side * 18, -12, 17, 19, '#3C3A47', side * 30)),
    ),
  ],
  mouse: [
    { skin: '#C6C0D2', shade: css(FUR.mouse), belly: '#EFEBF5', feet: '#F59AB5' },
    stroke('M26 44Q52 46 48 18', '#F59AB5', 5) + ears(33, -36, 18, '#A9A1B8', '#F8BCCD'),
    muzzle('#EFEBF5', '#E5508F'),
  ],
  raccoon: [
    { skin: '#AEB8C6', shade: css(FUR.raccoon), belly: '#EDF1F5' },
    stroke('M24 44Q48 44 43 12', '#EDF1F5', 14) +
      `<path d="M24 44Q48 44 43 12" fill="none" stroke="#3B4453" stroke-width="14" stroke-dasharray="9 8"/>` +
      ears(29, -38, 13, '#66717F', '#EDF1F5'),
    muzzle(
      '#FFFFFF',
      '#1C1C1C',
      both(side => oval(side * 19, -12, 21, 16, '#3B4453', side * 16)),
    ),
  ],
} satisfies Record<string, Animal>;
/** Their closed eyes lie on dark fur. */
const lidsOf = (name: string) => (['panda', 'raccoon'].includes(name) ? '#FFFFFF' : '#1C1C1C');
/** Hopeful, and with what it has wished for. */
const HOPES = eyes(0, -15, 16, 12.5) + smile(9, '#5E2F3A');
const joy = (lids: string) =>
  both(side => stroke(`M${side * 16 - 8} -11q8 -12 16 0`, lids, 5)) +
  shape('M-11 8H11Q10 23 0 23Q-10 23 -11 8Z', '#8C2340') +
  oval(0, 19, 6, 3.6, '#F78CA6');
const friend = (body: string) => drawing(176, 232, `<g transform="translate(0 28) scale(1.6)">${body}</g>`);
/** Who holds something gets its arms in the game, for they lie round it. */
export const friends = Object.fromEntries(
  Object.entries(FRIENDS).flatMap(([name, animal]) => {
    const glad = joy(lidsOf(name));
    return [
      [`friend-${name}`, friend(sitting(animal, 'down', HOPES))],
      [`friend-${name}-glad`, friend(sitting(animal, 'wide', glad))],
      [`friend-${name}-holds`, friend(sitting(animal, undefined, glad))],
    ];
  }),
) as Record<`friend-${keyof typeof FRIENDS}${'' | '-glad' | '-holds'}`, ReturnType<typeof drawing>>;

/** In other pictures: they sleep. */
export const dozing = (name: keyof typeof FRIENDS) =>
  friend(
    sitting(
      FRIENDS[name],
      'down',
      both(side => stroke(`M${side * 16 - 8} -15q8 8 16 0`, lidsOf(name), 4)) + smile(9, '#5E2F3A'),
    ),
  );

/** What is written comes alive: eyes and a mouth for a numeral. */
const bigEye = (x: number) =>
  disc(x, -8, 15, '#fff', C.ink, 2) + disc(x + 2, -6, 8, '#1C1C1C') + disc(x + 5, -9, 2.6, '#fff');
export const looking = drawing(66, 56, bigEye(-16) + bigEye(16) + stroke('M-9 15Q0 24 9 15', '#fff', 5));
