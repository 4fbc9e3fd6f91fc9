// Long animals that sleep in the tray of a table, until the tray is needed or a right answer wakes them.
import { C, disc, drawing, each, shape, stroke } from '../kit';

interface Fur {
  skin: string;
  shade: string;
  pale: string;
  length: number;
}

/** Draws an animal that lies stretched out, with its head on the right. */
const stretched = ({ skin, shade, pale, length }: Fur, tail: string, head: string, more = '') => {
  const [back, front] = [-length / 2, length / 2 - 60];
  return drawing(
    length + 230,
    96,
    `<g transform="translate(${back} 0)">${tail}</g>` +
      // The paws.
      [back + 34, back + 78, front - 40, front + 6]
        .map(
          (x, i) =>
            `<rect x="${x}" y="20" width="${i % 2 ? 56 : 48}" height="19" rx="9.500" fill="${i % 2 ? skin : shade}"/>`,
        )
        .join('') +
      `<rect x="${back - 8}" y="-22" width="${front - back + 40}" height="56" rx="28" fill="${skin}"/>` +
      `<path d="M${back + 20} 34Q${back + 14} 18 ${back + 44} 18H${front}Q${front + 20} 20 ${front + 16} 34Z" fill="${pale}"/>` +
      more +
      `<g transform="translate(${front + 46} 4)">${head}</g>`,
  );
};

interface Face {
  eye(x: number, y: number): string;
  /** An open mouth, from the middle of its upper edge. */
  mouth(x: number, y: number): string;
}
const asleep: Face = { eye: (x, y) => stroke(`M${x - 6} ${y}q6 6 12 0`, C.black, 3.5), mouth: () => '' };
const awake: Face = {
  eye: (x, y) => disc(x, y, 9, '#fff') + disc(x, y - 2, 6, C.black) + disc(x + 2, y - 4.5, 2, '#fff'),
  mouth: (x, y) => shape(`M${x - 9} ${y}h18q-1 12 -9 12t-9 -12Z`, '#8C2340'),
};

const catHead = ({ skin, shade, pale }: Fur, { eye, mouth }: Face) =>
  shape('M-30-12L-27-42L-4-28ZM30-12L27-42L4-28Z', skin) +
  shape('M-25-20L-24-34L-12-27ZM25-20L24-34L12-27Z', '#F2A7C9') +
  `<ellipse cx="0" cy="2" rx="36" ry="29" fill="${skin}"/><ellipse cx="0" cy="14" rx="17" ry="12" fill="${pale}"/>` +
  stroke('M0-27V-17M-9-26L-8-18M9-26L8-18', shade, 4) +
  eye(-15, 0) +
  eye(15, 0) +
  mouth(0, 14) +
  shape('M-5 7H5L0 13Z', '#E5508F') +
  stroke('M-22 12L-42 9M-22 17L-40 20M22 12L42 9M22 17L40 20', shade, 2.5);

const cat = (coat: Omit<Fur, 'length'>) => (face: Face) => {
  const long = { ...coat, length: 430 };
  const stripes = each(6, i => stroke(`M${-150 + 38 * i}-21q5 14 0 24`, coat.shade, 8));
  return stretched(long, stroke('M6 8Q-40 8-44-14Q-46-32-26-32', coat.skin, 15), catHead(long, face), stripes);
};

const dog =
  (coat: Omit<Fur, 'length'>) =>
  ({ eye, mouth }: Face) => {
    const { skin, shade, pale } = coat;
    const head =
      `<ellipse cx="0" cy="2" rx="33" ry="28" fill="${skin}"/><rect x="4" y="-2" width="60" height="30" rx="15" fill="${skin}"/>` +
      `<path d="M10 28Q6 14 24 14H60Q66 26 50 28Z" fill="${pale}"/>` +
      mouth(42, 17) +
      disc(60, 4, 8, C.black) +
      eye(17, -6) +
      `<ellipse cx="-14" cy="10" rx="14" ry="25" transform="rotate(14 -14 10)" fill="${shade}"/>`;
    const collar = `<rect x="166" y="-24" width="12" height="56" rx="6" fill="${C.plus}"/>`;
    return stretched({ ...coat, length: 520 }, stroke('M8 2Q-20-4-36-28', skin, 11), head, collar);
  };

const otter =
  (coat: Omit<Fur, 'length'>) =>
  ({ eye, mouth }: Face) => {
    const { skin, shade, pale } = coat;
    const head =
      disc(-20, -22, 8, shade) +
      disc(20, -22, 8, shade) +
      `<ellipse cx="0" cy="2" rx="34" ry="28" fill="${skin}"/><ellipse cx="0" cy="13" rx="20" ry="14" fill="${pale}"/>` +
      eye(-15, -3) +
      eye(15, -3) +
      `<ellipse cx="0" cy="6" rx="7" ry="5" fill="${C.black}"/>` +
      (mouth(0, 15) || stroke('M-8 16Q0 22 8 16', shade, 3));
    return stretched({ ...coat, length: 420 }, shape('M12-16Q-60-14-90 22Q-60 36 12 30Z', shade), head);
  };

const fox = ({ eye, mouth }: Face) => {
  const coat = { skin: '#F08A3C', shade: '#C9622A', pale: '#FFF3E4', length: 380 };
  const tail =
    shape('M20 0Q-20-40-84-22Q-110-2-84 18Q-30 40 20 30Z', coat.skin) +
    shape('M-70-24Q-112-14-104 4Q-96 20-66 22Q-84 0-70-24Z', coat.pale);
  const head =
    shape('M-30-8L-30-42L-4-26ZM30-8L30-42L4-26Z', coat.shade) +
    shape('M-38-6Q0-40 38-6Q24 26 0 32Q-24 26-38-6Z', coat.skin) +
    shape('M-36-2Q-14 4 0 30Q14 4 36-2Q24 26 0 32Q-24 26-36-2Z', coat.pale) +
    eye(-15, -4) +
    eye(15, -4) +
    mouth(0, 20) +
    disc(0, 15, 6, C.black);
  return stretched(coat, tail, head);
};

const animals = {
  cat: cat({ skin: '#F5A64A', shade: '#D07E22', pale: '#FFF1DC' }),
  'grey-cat': cat({ skin: '#8E97AD', shade: '#646E88', pale: '#EEF1F7' }),
  dog: dog({ skin: '#A5663A', shade: '#774422', pale: '#E0B287' }),
  'black-dog': dog({ skin: '#4A4658', shade: '#2F2C3B', pale: '#C98A52' }),
  otter: otter({ skin: '#8A6248', shade: '#5E3F2B', pale: '#E9D2B8' }),
  fox: fox,
};
export const sleepers = Object.fromEntries(
  Object.entries(animals).flatMap(([name, animal]) => [
    [`${name}-asleep`, animal(asleep)],
    [`${name}-awake`, animal(awake)],
  ]),
) as Record<`${keyof typeof animals}-${'asleep' | 'awake'}`, ReturnType<typeof drawing>>;
