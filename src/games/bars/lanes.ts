// Where bars lie on the table: two or three, as rows or as columns, as large as fits.
import { INK } from '../../widgets/letters';
import type { Stage } from '../../widgets/stage';
import type { Direction, Lane } from './cubes';

/** Below the task, above the number pad. */
const TOP = 216;
const BOTTOM = 440;
const MIDDLE = (TOP + BOTTOM) / 2;
/** Columns stand on this height. */
const FLOOR = BOTTOM - 8;
const COLUMNS = { 2: [300, 620], 3: [170, 480, 790] };

type Ground = 'shops-pale' | 'harbour-pale' | 'farm-pale' | 'orchard-pale' | 'kitchen-pale' | 'bakery-pale';

/** The place for the bars. */
export function layTable(stage: Stage, ground: Ground) {
  stage.ground(ground);
  stage.rect(480, MIDDLE, 934, BOTTOM - TOP, 0xffffff, 24).setStrokeStyle(3, 0xc9dcef);
}

export function lanes(direction: Direction, count: 2 | 3, length: number): Lane[] {
  if (direction === 'column') {
    return COLUMNS[count].map(x => ({
      direction,
      start: { x, y: FLOOR },
      unit: (BOTTOM - TOP - 16) / length,
      thick: 130,
    }));
  }
  const pitch = (BOTTOM - TOP - 6) / count;
  return Array.from({ length: count }, (_, i) => ({
    direction,
    start: { x: 72, y: TOP + 3 + pitch * (i + 0.5) },
    unit: Math.min(120, 860 / length),
    thick: pitch - 10,
  }));
}

/** A sign before each bar but the first. */
export function signs(stage: Stage, all: readonly Lane[], words: readonly string[]) {
  for (const [i, word] of words.entries()) {
    const [{ direction, start: before }, { start }] = all.slice(i);
    const spot = direction === 'row' ? { x: 42, y: start.y } : { x: (before.x + start.x) / 2, y: MIDDLE };
    stage.text(spot.x, spot.y, word, { size: 44, color: INK });
  }
}
