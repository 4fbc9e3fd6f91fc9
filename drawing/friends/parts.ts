// The parts of friends. All have the same head and body; ears, tails, snouts, beaks and mouths are chosen for each kind.
import { css } from '../../src/colours';
import { ARMS, eyesOf, FIGURE, type FriendName, HANDS } from '../../src/widgets/friends/kinds';
import { disc, oval, shape, stroke } from '../kit';

export interface Kind {
  skin: string;
  /** The colour of the skin by default. */
  body?: string;
  belly: string;
  /** The colour of the arms by default. */
  feet?: string;
  /** Tail, ears, and whatever else is partly hidden by the head or the body. */
  behind?: string;
  /** Hair beside the head. A head without its body keeps it, but loses its tail. */
  hair?: string;
  /** Snout, cheeks and patches: drawn on the head, and covered by the eyes. */
  face: string;
  /** Glasses and the like, drawn over the eyes. */
  front?: string;
  mouth?: Mouth;
  /** The fur round the eyes is dark, so closed eyes are drawn in white. */
  isDark?: true;
}

export type FriendMood = 'waits' | 'laughs' | 'grieves' | 'sleeps';
type Mouth = Record<'waits' | 'laughs', string>;

/** Draws the left side (-1) and the right side (1) of something. */
export const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/** Draws two eyes that look a little down. `apart` is the distance of each from (x, y). */
export const eyes = (x: number, y: number, apart: number, r: number) =>
  both(
    side =>
      disc(x + side * apart, y, r, '#fff') +
      disc(x + side * apart, y + r * 0.15, r * 0.58, '#1C1C1C') +
      disc(x + side * apart + r * 0.2, y - r * 0.12, r * 0.18, '#fff'),
  );

export const smile = (y: number, ink: string) => stroke(`M-8 ${y}Q0 ${y + 8} 8 ${y}`, ink, 3.5);
const FROWN = stroke('M-8 16Q0 7 8 16', '#5E2F3A', 3.5);

// Ears.
export const ears = (x: number, y: number, r: number, fill: string, inside: string) =>
  both(side => disc(side * x, y, r, fill) + disc(side * x, y, r * 0.6, inside));
export const pointed = (fill: string, inside: string) =>
  both(
    side =>
      shape(`M${side * 36} -58Q${side * 42} -34 ${side * 32} -26L${side * 8} -38Z`, fill) +
      shape(`M${side * 32} -49Q${side * 35} -36 ${side * 29} -30L${side * 17} -38Z`, inside),
  );
export const long = (fill: string, inside: string) =>
  both(side => oval(side * 17, -58, 11, 27, fill, side * 9) + oval(side * 17, -56, 5.5, 20, inside, side * 9));
/** Ears that stand out at the sides, as a cow's do. */
export const level = (fill: string, inside: string) =>
  both(side => oval(side * 41, -26, 14, 8, fill, side * 24) + oval(side * 41, -26, 8, 4, inside, side * 24));
/** Ears that hang down, drawn on the face and not behind it. */
export const hanging = (fill: string) => both(side => oval(side * 35, -18, 11, 24, fill, side * -14));
export const horns = (fill: string) =>
  both(side => shape(`M${side * 12} -40Q${side * 22} -50 ${side * 20} -64Q${side * 36} -50 ${side * 26} -34Z`, fill));

// Tails.
export const tail = (color: string, width = 8) => stroke('M26 44Q58 44 48 14', color, width);
export const bushy = (color: string) => shape('M14 48Q60 50 52 8Q50 -16 34 -12Q46 4 30 16Q18 24 14 48Z', color);
export const spiked = (color: string, spikes: string) =>
  shape('M10 50Q50 56 62 26Q46 36 24 26Z', color) + shape('M37 33l8 -14 6 13ZM50 32l9 -15 3 12Z', spikes);

// Snouts and beaks.
export const muzzle = (pale: string, nose: string) => oval(0, 5, 17, 12, pale) + oval(0, 0, 6, 4.5, nose);
/** The broad snout of a pig or a cow. */
export const snout = (pale: string, holes: string) =>
  oval(0, 3, 20, 12, pale) + both(side => oval(side * 7, 0, 3, 3.6, holes));
export const whiskers = (color: string) => stroke('M-24 2L-42 -2M-24 7L-41 11M24 2L42 -2M24 7L41 11', color, 2);
export const patches = (wide: number, high: number, color: string, turn: number) =>
  both(side => oval(side * 18, -12, wide, high, color, side * turn));

const RED = '#8C2340';
const TONGUE = '#F78CA6';
/** An open mouth with a tongue, from `top` down to `low`; `half` is half its width. */
const gape = (top: number, half: number, low: number) =>
  shape(`M${-half} ${top}H${half}Q${half - 1} ${low} 0 ${low}Q${1 - half} ${low} ${-half} ${top}Z`, RED) +
  oval(0, low - 4, half * 0.55, 3.6, TONGUE);
export const MOUTH: Mouth = { waits: smile(9, '#5E2F3A'), laughs: gape(8, 11, 23) };
/** A frog's mouth, from ear to ear. */
export const WIDE: Mouth = { waits: stroke('M-22 -6Q0 10 22 -6', '#2B5E22', 4), laughs: gape(-8, 24, 16) };
const TEETH = shape('M-6 8H6V15q0 2-2 2H-4q-2 0-2-2Z', '#fff') + stroke('M0 9V16', '#C9DCEF', 1.5);
export const TOOTHY: Mouth = { waits: MOUTH.waits + TEETH, laughs: MOUTH.laughs + TEETH };
/** A pointed beak, seen from the front. */
export const beak = (fill: string, dark: string): Mouth => ({
  waits: shape('M-10 -4Q0 -14 10 -4Q6 10 0 12Q-6 10 -10 -4Z', fill) + stroke('M-8 -3Q0 3 8 -3', dark, 2.5),
  laughs: gape(0, 8, 19) + shape('M-11 -2Q0 -15 11 -2Q5 6 0 7Q-5 6 -11 -2Z', fill),
});
/** A duck's broad bill. */
export const BILL: Mouth = {
  waits: oval(0, 4, 19, 9, '#FF8A2B') + stroke('M-16 3Q0 10 16 3', '#D3541D', 2.5),
  laughs: gape(4, 13, 22) + oval(0, 2, 19, 8, '#FF8A2B'),
};

/** Draws two closed eyes: arcs that open upwards for sleep (1), downwards for joy (-1). */
export const closed = (y: number, way: 1 | -1, ink: string) =>
  both(side => stroke(`M${side * 16 - 8} ${y}q8 ${12 * way} 16 0`, ink, 5));

/** Draws both arms as the game does. `hand` is the place of the right hand; the left arm is its mirror image. */
const arms = (name: FriendName, hand: { x: number; y: number }) =>
  both(side => {
    const { shoulder, arm } = FIGURE;
    return stroke(`M${side * shoulder.x} ${shoulder.y}L${side * hand.x} ${hand.y}`, css(ARMS[name]), arm);
  });

/** Draws a head with its face. The game moves the eyes itself where they are to look at something. */
export function head(
  name: FriendName,
  { skin, face, front = '', mouth = MOUTH, isDark }: Kind,
  mood: FriendMood,
  hasEyes: boolean,
) {
  const ink = isDark ? '#FFFFFF' : '#1C1C1C';
  const high = eyesOf(name);
  const look = {
    waits: hasEyes ? eyes(0, high, 16, 12.5) : '',
    grieves: '',
    laughs: closed(high + 4, -1, ink),
    sleeps: closed(high, 1, ink),
  };
  return (
    oval(0, -14, 37, 31, skin) +
    face +
    (mood === 'grieves' ? FROWN : mouth[mood === 'laughs' ? 'laughs' : 'waits']) +
    look[mood] +
    front
  );
}

/**
 * Draws a friend. All kinds sit alike, so the same eyes and arms fit each of them. Without `hands`, its arms and open eyes are
 * left out.
 */
export function figure(name: FriendName, kind: Kind, mood: FriendMood, hands?: keyof typeof HANDS) {
  const { skin, body = skin, belly, feet = css(ARMS[name]), behind = '', hair = '' } = kind;
  const limbs = hands ? arms(name, HANDS[hands]) : '';
  return (
    behind +
    hair +
    (hands === 'down' ? '' : limbs) +
    both(side => oval(side * 15, 49, 14, 6, feet)) +
    oval(0, 24, 31, 28, body) +
    oval(0, 29, 20, 20, belly) +
    (hands === 'down' ? limbs : '') +
    head(name, kind, mood, Boolean(hands))
  );
}
