// The fish, which swims to the left: the child's own one, and others. Where its eyes follow the child's finger, its pupils are a
// picture by themselves.
import { disc, oval, shape, stroke } from '../kit';

/** The middle between the fish's eyes. */
export const FISH_EYES = { x: -26, y: -14 };
/** The distance of each eye from that middle. */
const APART = 25;
const [SKIN, FIN, BELLY] = ['#FF9433', '#E8641B', '#FFD08A'];

const body =
  shape('M44 2Q66 -58 98 -56Q104 -28 84 2Q104 32 98 60Q66 62 44 2Z', FIN) +
  shape('M-34 -48Q-4 -98 44 -72Q40 -52 34 -34Z', FIN) +
  shape('M-10 52Q6 92 38 82Q36 60 24 44Z', FIN) +
  oval(-14, 2, 76, 62, SKIN) +
  stroke('M40 -30Q50 2 38 34', FIN, 9) +
  oval(-32, 34, 44, 26, BELLY) +
  shape('M14 8Q40 6 34 26Q22 34 10 28Z', FIN) +
  [-APART, APART].map(x => disc(FISH_EYES.x + x, FISH_EYES.y, 23, '#fff')).join('');
const laugh = shape('M-42 18Q-26 24 -10 18Q-12 38 -26 38Q-40 38 -42 18Z', '#8C2340') + oval(-26, 33, 8, 4, '#F78CA6');

/** The fish without its pupils. */
export const blindFish = body + laugh;

/** The pupils, around the middle between the eyes. */
export const pupils = [-APART, APART].map(x => disc(x, 0, 13, '#1C1C1C') + disc(x + 4, -5, 4.2, '#fff')).join('');

const open = `<g transform="translate(${FISH_EYES.x} ${FISH_EYES.y})">${pupils}</g>`;
const shut = [-APART, APART].map(x => stroke(`M${FISH_EYES.x + x - 12} -8q12 -17 24 0`, '#1C1C1C', 8)).join('');
export const fish = blindFish + open;
export const fishFaces = {
  waits: body + stroke('M-38 22Q-26 32 -14 22', '#8C2340', 6) + open,
  laughs: blindFish + shut,
};
