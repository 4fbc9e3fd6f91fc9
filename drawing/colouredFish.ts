// A fish seen from the side, in any colours. It looks to the left.
import { disc, drawing, stroke } from './kit';

export const colouredFish = (body: string, fins: string, light: string) =>
  drawing(
    200,
    130,
    `<path d="M52 0L98-44Q86 0 98 44Z" fill="${fins}"/><path d="M-30-44Q14-84 44-34Z" fill="${fins}"/><path d="M-6 46Q14 72 34 36Z" fill="${fins}"/>` +
      `<ellipse cx="-16" cy="0" rx="80" ry="50" fill="${body}"/><path d="M-84 22Q-30 40 46 24Q16 50-18 50Q-62 50-84 22Z" fill="${light}"/>` +
      stroke('M-12-20Q4 2-12 24', fins, 6) +
      `<path d="M6-2Q34-18 44 4Q24 16 6-2Z" fill="${fins}"/>` +
      disc(-50, -14, 17, '#fff') +
      disc(-54, -13, 9.5, '#1C1C1C') +
      disc(-57, -17, 3, '#fff'),
  );
