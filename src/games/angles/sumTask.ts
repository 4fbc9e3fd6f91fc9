// The task card for two angles that make 90 or 180 degrees together: their sum, and the name of such angles.
import { letters, shrink } from '../../widgets/look/letters';
import { TaskCard } from '../../widgets/look/task';
import type { Stage } from '../../widgets/stage/stage';
import { angleSums } from '../../words/angles';
import { translated } from '../../words/names';

/** The sum of the two angles: a right angle or a straight one. */
export type Whole = 90 | 180;

const NAMES = { 90: angleSums.complementary, 180: angleSums.supplementary };

export function sumTask(stage: Stage, whole: Whole) {
  const { scene } = stage;
  const sum = letters(scene, 4, -30, `${whole}°`, { size: 52 });
  const name = shrink(letters(scene, 0, 28, translated(NAMES[whole]), { size: 22, wrap: 150 }).setLineSpacing(4), 150);
  return new TaskCard(stage, [scene.add.container(0, 0, [sum, name]).setSize(150, 120)], { place: 'right' });
}
