// Full, half full, a quarter full: the child taps the vessel that the card asks for. Lines then show its quarters.
import { counted } from '../../widgets/amounts/counted';
import { TaskCard } from '../../widgets/look/task';
import { fraction } from '../../widgets/look/writing';
import type { Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { shuffle, some } from '../chance';
import { Bath } from './bath';
import { COLOURS, type ColourName, FORMS, type FormName } from './forms';
import { TABLE } from './pour';
import { Vessel } from './vessel';
import { fitting } from './water';

type Share = 'full' | 'half' | 'quarter';
const SHARES = { full: 1, half: 0.5, quarter: 0.25 };
const SIGNS = { full: 1, half: fraction(1, 2), quarter: fraction(1, 4) };

interface Shares {
  form: FormName;
  waters: readonly Share[];
  asked: Share;
}

const ALL: readonly Share[] = ['full', 'half', 'quarter'];
const FORMS_ASKED: readonly FormName[] = ['glass', 'bucket', 'jug', 'mug', 'bottle', 'soda'];
const SCENES: readonly Shares[] = [
  ...FORMS_ASKED.flatMap(form => (['full', 'quarter'] as const).map(asked => ({ form, waters: ALL, asked }))),
  // Two glasses are full, and the child taps both.
  { form: 'glass', waters: ['full', 'full', 'half'], asked: 'full' },
  { form: 'glass', waters: ['quarter', 'quarter', 'half'], asked: 'half' },
];

const PLACES = [128, 342, 556];

export const shares: Activity<'capacity', Shares> = {
  family: 'capacity',
  kind: ({ asked }) => asked,
  questions: (random, rounds) =>
    some(random, SCENES, rounds).map(scene => ({ ...scene, waters: shuffle(random, scene.waters) })),

  async play(stage, { form, waters, asked }) {
    stage.ground('kitchen');
    const task = new TaskCard(stage, [SIGNS[asked]], { place: 'right' });
    const bath = new Bath(stage);
    const colour = (Object.keys(COLOURS) as ColourName[])[FORMS_ASKED.indexOf(form)];
    const vessels = waters.map((water, i) => {
      const vessel = new Vessel(
        stage.scene,
        { x: PLACES[i], y: TABLE },
        [colour, form],
        fitting(FORMS[form].shape, 165, 300),
      );
      vessel.water = SHARES[water];
      return stage.add(vessel).stand(stage);
    });
    const right = vessels.filter((_, i) => waters[i] === asked);
    if (right.length > 1) stage.ask('whichTwo');
    else stage.ask('whichShare', { share: asked });
    const answer = await stage.solve(() => tapAll(stage, vessels, right), {
      act({ things }) {
        for (const vessel of things) for (const quarter of [0.25, 0.5, 0.75]) vessel.mark('all', quarter);
      },
    });
    task.complete();
    if (answer.right) void bath.fill(right[0], vessels);
  },
};

/** Lets the child tap until all right vessels are found. A wrong tap undoes the taps before it. */
async function tapAll(stage: Stage, vessels: readonly Vessel[], right: readonly Vessel[]) {
  const found: Vessel[] = [];
  for (;;) {
    const open = vessels.filter(vessel => !found.includes(vessel));
    const vessel = await stage.touch(open, () => right.find(one => !found.includes(one))!);
    found.push(vessel);
    const isRight = right.includes(vessel);
    if (isRight && found.length < right.length) counted(vessel);
    else {
      for (const one of found) counted(one, false);
      return { right: isRight, things: found };
    }
  }
}
