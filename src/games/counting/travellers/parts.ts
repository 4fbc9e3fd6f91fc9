// The common parts of all travellers: a leader with three faces, followers with a number, and gaps.
import { headOf } from '../../../../drawing/friends';
import { closed, eyes, MOUTH } from '../../../../drawing/friends/parts';
import { box, C, type Drawing, disc, drawing, type PicOptions, pic, stroke } from '../../../../drawing/kit';
import type { FriendName } from '../../../../src/widgets/friends/kinds';

export type Face = 'neutral' | 'happy' | 'sad';

const open = eyes(0, -14, 16, 12.5);
const tear = `<path d="M30 -8Q39 4 30 7Q21 4 30 -8Z" fill="${C.waterLight}"/>`;
/** The faces of friends, for a head of any shape. */
export const faces: Record<Face, string> = {
  neutral: open + MOUTH.waits,
  happy: closed(-10, -1, '#1C1C1C') + MOUTH.laughs,
  sad: open + stroke('M-8 16Q0 7 8 16', '#5E2F3A', 3.5) + tear,
};

/** Draws the head of a friend, with a tear if it is sad. */
export const leading = (name: FriendName, face: Face) =>
  headOf(name, face === 'happy' ? 'laughs' : 'waits') + (face === 'sad' ? tear : '');

/** Draws the eye of somebody who is seen from the side. */
export const eyeAt = (x: number, y: number) =>
  disc(x, y, 8.5, '#fff') + disc(x + 2, y + 0.5, 5.4, '#1C1C1C') + disc(x + 3.5, y - 1.6, 1.7, '#fff');

/** The height of the leader in pixels when it comes near for joy. */
const LARGE = 300;
const enlarged = ({ width, height, svg }: Drawing) => {
  const times = LARGE / height;
  return drawing(Math.ceil(width * times), LARGE, `<g transform="scale(${times})">${svg}</g>`);
};

/** Names the pictures of a coat: three faces, of which the happy one is large, a follower, the same with a rim, and a gap. */
export const inCoat = <Coat extends string>(
  coat: Coat,
  leader: (face: Face) => Drawing,
  parts: Record<'body' | 'bead' | 'gap', Drawing>,
) => {
  const all = { neutral: leader('neutral'), happy: enlarged(leader('happy')), sad: leader('sad'), ...parts };
  return Object.fromEntries(Object.entries(all).map(([name, picture]) => [`${coat}-${name}`, picture])) as Record<
    `${Coat}-${keyof typeof all}`,
    Drawing
  >;
};

/** Draws the outline of a missing follower, a little smaller, so that neighbours stay apart. */
export const missing = (outline: string, fill: string, rim: string) =>
  `<g transform="scale(.84)"><path d="${outline}" fill="none" stroke="${rim}" stroke-width="10" stroke-linejoin="round"/><path d="${outline}" fill="${fill}"/></g>`;

/** Draws food, whole and with bites in it. */
export const food = <Key extends string>(key: Key, name: string, teeth: readonly (readonly [x: number, y: number])[]) =>
  ({
    [key]: drawing(110, 110, pic(name, 0, 0, 110)),
    [`${key}-reached`]: drawing(
      150,
      150,
      `<defs><mask id="${key}">${box(0, 0, 150, 150, 0, '#fff')}${teeth.map(([x, y]) => disc(x, y, 17, '#000')).join('')}</mask></defs>` +
        `<g mask="url(#${key})">${pic(name, 0, 0, 150)}</g>`,
    ),
  }) as Record<Key | `${Key}-reached`, Drawing>;

/** Draws a thing several times, from small on the left to big on the right. */
export const smallToBig = (name: string, look?: PicOptions) =>
  drawing(760, 96, [30, 42, 56, 73, 92].map((size, i) => pic(name, -330 + i * 156, 0, size, look)).join(''));

/** The height of the horizon. No feet are above it. */
export const HORIZON = 156;

/** Draws a sky over two hills. */
export const bank = (sky: string, far: string, near: string) =>
  `${sky}<path d="M0 ${HORIZON}q240-16 480 2t480-4V540H0Z" fill="${far}"/><path d="M0 350Q300 318 620 346T960 340V540H0Z" fill="${near}"/>`;
