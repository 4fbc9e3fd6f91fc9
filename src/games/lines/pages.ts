// Explains the pairs of angles at two parallel roads: a page for each kind, on which angles that belong together have one colour.
import { css } from '../../colours';
import { slice } from '../../widgets/angles/slice';
import { INK, letters } from '../../widgets/look/letters';
import { CHALK, WHITE } from '../../widgets/look/looks';
import { TaskCard } from '../../widgets/look/task';
import type { Stage } from '../../widgets/stage/stage';
import { parallelPairs } from '../../words/angles';
import { translated } from '../../words/names';
import { isPair } from './corners';
import { Crossing, crossed } from './crossing';

export const PAIRS = Object.keys(parallelPairs) as (keyof typeof parallelPairs)[];

const COLOURS = [CHALK.sun, CHALK.pink, CHALK.green, CHALK.line];

export const pages = PAIRS.map(pair => (stage: Stage<'lines'>) => {
  stage.ground('coast');
  const { spots, arms } = crossed(0, 60);
  const crossing = new Crossing(stage, spots, arms);
  const { corners, reach, table } = crossing;
  const pen = crossing.page({ x: 0, y: 0 }).add(stage.scene.add.graphics());
  const groups = corners
    .map(one => corners.filter(other => other === one || isPair[pair](one, other)))
    .filter((group, i) => group.length > 1 && group[0] === corners[i]);
  for (const [i, group] of groups.entries()) {
    for (const corner of group) slice(pen.fillStyle(COLOURS[i]), corner.at, reach, corner);
  }
  for (const [i, corner] of corners.entries()) {
    const { x, y } = crossing.inside(corner, 1.3);
    table.text(x, y, i + 1, { size: 30, color: WHITE }).setStroke(css(INK), 7);
  }
  const name = letters(stage.scene, 0, 0, translated(parallelPairs[pair]), { size: 26, wrap: 150 }).setLineSpacing(6);
  new TaskCard(stage, [name], { place: 'wide' });
  stage.ask('oneColour', { pair });
});
