// What the hamster of the coin machine runs in: in each place another wheel.
import { box, C, disc, drawing, stroke } from '../../../drawing/kit';

/** The same once more, all round the middle. */
const round = (times: number, part: (i: number) => string) =>
  Array.from({ length: times }, (_, i) => `<g transform="rotate(${(360 * i) / times})">${part(i)}</g>`).join('');

const wheel = (...parts: string[]) => drawing(120, 120, parts.join(''));
const pane = (radius: number, rim: string, width: number) => disc(0, 0, radius, '#FFFFFFB3', rim, width);
const hub = (fill: string, radius = 9) => disc(0, 0, radius, fill);

/** Parts of a circle in turn in these colours. */
const slices = (colors: readonly string[], radius: number) => {
  const half = Math.PI / colors.length;
  const [x, y] = [radius * Math.sin(half), -radius * Math.cos(half)].map(Math.round);
  return round(
    colors.length,
    i => `<path d="M0 0L${-x} ${y}A${radius} ${radius} 0 0 1 ${x} ${y}Z" fill="${colors[i]}"/>`,
  );
};

export const wheels = {
  'wheel-gear': wheel(
    round(12, () => box(0, -52, 15, 14, 3, '#6F86A3')),
    pane(52, '#6F86A3', 12),
    round(6, () => stroke('M0 0V-38', '#C3D0DF', 8)),
    hub('#6F86A3', 12),
  ),
  'wheel-doughnut': wheel(
    disc(0, 0, 58, '#C97F38'),
    disc(0, 0, 54, '#F58BB8'),
    round(14, i => box(i % 2 ? 4 : -3, i % 2 ? -49 : -42, 9, 4, 2, [C.sun, '#fff', '#6FB6F2'][i % 3])),
    disc(0, 0, 36, '#FFF6E8', '#C97F38', 4),
  ),
  'wheel-ball': wheel(
    slices(['#F4777A', '#FFE08A', '#8CCBF7', '#D9BDF7', '#9BDB9F', '#FFC48A'], 56),
    disc(0, 0, 58, 'none', '#C23A3E', 5),
    hub('#fff', 12),
  ),
  'wheel-bicycle': wheel(
    pane(58, C.ink, 9),
    disc(0, 0, 48, 'none', '#9DB0C6', 4),
    round(16, () => stroke('M0 0V-45', '#9DB0C6', 2)),
    hub(C.ink, 7),
  ),
  'wheel-ship': wheel(
    round(8, () => stroke('M0 0V-54', '#A8683A', 7) + disc(0, -53, 6, '#7A4724')),
    disc(0, 0, 46, 'none', '#A8683A', 12),
    round(8, () => disc(0, -40, 3, C.sun)),
    disc(0, 0, 13, C.sun, C.sunDark, 4),
  ),
  'wheel-train': wheel(
    pane(58, '#5B6B80', 6),
    disc(0, 0, 52, 'none', '#D8484B', 9),
    round(10, () => stroke('M0 0V-44', '#E98183', 6)),
    disc(0, 0, 14, '#D8484B', '#8C2E30', 4),
  ),
};
