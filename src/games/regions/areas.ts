// A figure within a figure. The child finds which one has the longer perimeter, and how much is left of the outer one when the
// inner one is cut out.
import type { Coat } from '../../widgets/solids/body';
import type { PictureName } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import type { Random } from '../chance';
import { cutOut } from './cutOut';
import type { Figure } from './figure';
import { compare } from './perimeter';
import { type Comparison, circles, questions, type Remainder, withCorners } from './within';

interface Setting {
  ground: PictureName<'regions'>;
  outer: Coat;
  inner: Coat;
}

const within = (
  outers: (random: Random) => readonly Figure[],
  look: Setting,
): Activity<'regions', Comparison | Remainder> => ({
  family: 'regions',
  questions: questions(outers),
  play(stage, question) {
    if (!('order' in question)) return cutOut(stage, question, look);
    stage.ground(look.ground);
    return compare(stage, question, look);
  },
});

export const inShapes = within(withCorners, { ground: 'snake-lawn', outer: 'green', inner: 'blue' });
export const inCircle = within(circles, { ground: 'snake-beach', outer: 'cheese', inner: 'wood' });
