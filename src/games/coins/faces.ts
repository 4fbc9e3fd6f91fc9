// The faces of the coin machines: animals and robots. Their eyes are not in the drawings, because the game moves them.
import { both } from '../../../drawing/friends/parts';
import { box, C, disc, drawing, oval, shape, stroke } from '../../../drawing/kit';

const face = (...parts: string[]) => drawing(240, 220, parts.join(''));
/** A round head with plump cheeks. */
const head = (skin: string, cheeks: string) =>
  oval(0, 16, 98, 84, skin) + both(side => oval(side * 74, 36, 17, 13, cheeks));
const smile = (y: number, wide: number, ink: string) =>
  stroke(`M${-wide} ${y}Q0 ${y + wide * 0.8} ${wide} ${y}`, ink, 7);
/** An open, laughing mouth. `top` and `low` are the heights of its upper and lower edge. */
const laugh = (top: number, wide: number, low: number) =>
  shape(`M${-wide} ${top}H${wide}Q${wide - 2} ${low} 0 ${low}Q${2 - wide} ${low} ${-wide} ${top}Z`, '#8C2340') +
  oval(0, low - 8, wide * 0.55, 7, '#F78CA6');
const nostrils = (y: number, apart: number, ink: string) => both(side => oval(side * apart, y, 6, 9, ink));

/** A robot's face. Its mouth is a loudspeaker or a row of lights. */
const robot = (skin: string, shade: string, light: string, extra: string, mouth: string) =>
  face(
    both(side => box(side * 104, 14, 22, 56, 10, light)),
    box(0, 16, 188, 158, 40, skin),
    box(0, 58, 124, 44, 20, shade),
    mouth,
    extra,
  );
const antenna = (light: string) => stroke('M0 -62V-88', '#6F86A3', 9) + disc(0, -92, 15, light);

/** Draws a face that waits, and the same face laughing. */
const twoFaces = <Name extends string>(name: Name, waits: string, laughs: string, draw: (mouth: string) => string[]) =>
  ({ [`face-${name}`]: face(...draw(waits)), [`face-${name}-glad`]: face(...draw(laughs)) }) as Record<
    `face-${Name}${'' | '-glad'}`,
    ReturnType<typeof face>
  >;

export const faces = {
  'face-robot': robot(
    '#7FB2E8',
    '#24588E',
    C.sun,
    antenna('#F4575B'),
    [-42, -14, 14, 42].map(x => box(x, 58, 16, 24, 6, '#fff')).join(''),
  ),
  'face-player': robot(
    '#9B7BE0',
    '#3A2277',
    '#FF9F45',
    both(side => stroke(`M${side * 46} -60L${side * 64} -88`, '#4D3191', 9) + disc(side * 66, -92, 13, '#FF9F45')),
    stroke('M-44 50V60H-22V70H22V60H44V50', '#8CF08A', 9),
  ),
  'face-singer': robot(
    '#66738F',
    '#252C3C',
    '#F4575B',
    stroke('M-104 -8C-104 -124 104 -124 104 -8', '#F4575B', 14),
    [20, 34, 26, 38, 22, 32, 18].map((h, i) => box(18 * i - 54, 58, 9, h, 4, '#6FE0D2')).join(''),
  ),
  ...twoFaces('pig', smile(74, 22, '#A63D68'), laugh(68, 26, 102), mouth => [
    both(side => shape(`M${side * 88} -86Q${side * 104} -30 ${side * 72} -12L${side * 24} -60Z`, '#E0719B')),
    head('#F9A8C4', '#F285AB'),
    mouth,
    oval(0, 44, 42, 28, '#F285AB'),
    nostrils(44, 15, '#A63D68'),
  ]),
  'face-monster': face(
    both(side =>
      shape(
        `M${side * 76} -98Q${side * 84} -50 ${side * 60} -34L${side * 26} -58Q${side * 62} -62 ${side * 76} -98Z`,
        C.sun,
      ),
    ),
    Array.from({ length: 16 }, (_, i) => {
      const turn = (i * Math.PI) / 8;
      return disc(Math.round(88 * Math.cos(turn)), Math.round(16 + 72 * Math.sin(turn)), 21, '#8E62D9');
    }).join(''),
    head('#A077E0', '#E88BD0'),
    shape('M-54 46Q0 62 54 46Q46 92 0 92T-54 46Z', '#4A2385'),
    both(side => shape(`M${side * 44} 50L${side * 20} 54L${side * 31} 72Z`, '#fff')),
    oval(0, 84, 22, 8, '#F4777A'),
  ),
  ...twoFaces(
    'dog',
    shape('M-12 68H12V84a12 12 0 0 1-24 0Z', '#F4777A') +
      stroke('M0 44V62M-28 60Q-14 76 0 62Q14 76 28 60', '#5C3A22', 6),
    laugh(58, 30, 98),
    mouth => [
      head('#D2935A', '#E8A878'),
      both(side =>
        shape(
          `M${side * 52} -62Q${side * 116} -74 ${side * 116} 20Q${side * 112} 74 ${side * 90} 66Q${side * 72} 10 ${side * 52} -62Z`,
          '#8A5A34',
        ),
      ),
      oval(0, 56, 52, 40, '#FBE6CC'),
      mouth,
      oval(0, 36, 20, 14, '#3B2416'),
    ],
  ),
  'face-dragon': face(
    [-56, -20, 20, 56]
      .map((x, i) => shape(`M${x - 20} -48L${x} ${i % 3 ? -104 : -88}L${x + 20} -48Z`, '#FF9F45'))
      .join(''),
    head('#62BE73', '#8FDB8F'),
    oval(0, 54, 72, 42, '#A9E5A4'),
    nostrils(34, 20, '#2D7A45'),
    shape('M-52 58Q0 74 52 58Q44 90 0 90T-52 58Z', '#235C37'),
    both(side => shape(`M${side * 38} 62L${side * 18} 66L${side * 27} 79Z`, '#fff')),
  ),
  ...twoFaces(
    'elephant',
    stroke('M0 30V70Q0 94 26 92', '#86A3CC', 36) + stroke('M-12 42H12M-12 58H12M-10 74H10', '#6C8AB6', 5),
    // The trunk is up.
    laugh(48, 30, 92) +
      stroke('M0 28Q6 60 44 52Q72 40 68 0', '#86A3CC', 30) +
      stroke('M20 40L14 58M48 38L58 54', '#6C8AB6', 5),
    mouth => [
      both(side => oval(side * 82, 4, 38, 66, '#7793BD', side * -8) + oval(side * 84, 6, 24, 48, '#F3B4C6', side * -8)),
      oval(0, 4, 76, 78, '#9DB7DC'),
      both(side => oval(side * 50, 34, 14, 11, '#F3B4C6')),
      both(side => shape(`M${side * 24} 48L${side * 50} 50Q${side * 48} 82 ${side * 28} 84Z`, '#fff')),
      mouth,
    ],
  ),
  ...twoFaces('cow', smile(70, 24, '#B85A72'), laugh(64, 28, 96), mouth => [
    both(side =>
      shape(
        `M${side * 62} -98Q${side * 84} -70 ${side * 58} -48L${side * 34} -60Q${side * 60} -72 ${side * 62} -98Z`,
        '#E9D3B4',
      ),
    ),
    both(side => oval(side * 98, -24, 22, 14, '#8C4A38', side * 24)),
    head('#FFF6EC', '#FBCDD6'),
    shape('M20 -66Q88 -64 94 0Q70 34 34 18Q10 -20 20 -66Z', '#A8573F'),
    oval(0, 62, 64, 36, '#F9B3BE'),
    nostrils(50, 26, '#B85A72'),
    mouth,
  ]),
  ...twoFaces('hippo', stroke('M-56 66Q0 88 56 66', '#4A5299', 7), laugh(58, 52, 100), mouth => [
    both(side => disc(side * 62, -66, 21, '#6A74C4') + disc(side * 62, -64, 11, '#F3B4C6')),
    head('#8C96E0', '#F3B4C6'),
    oval(0, 60, 82, 42, '#A9B1EE'),
    nostrils(40, 30, '#4A5299'),
    mouth,
    both(side => box(side * 24, 70, 20, 18, 5, '#fff')),
  ]),
};
