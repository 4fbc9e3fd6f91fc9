// Shapes in chalk on the blackboard: the eraser rubs out those that are asked for. A tap brings one back.
import { rejoice } from '../../widgets/joy';
import { play } from '../../widgets/sounds';
import type { Answer, Spot, Thing } from '../../widgets/stage';
import { Tick } from '../../widgets/tick';
import type { Activity } from '../activity';
import { type Random, shuffle } from '../chance';
import { DrawnLine } from './drawn';
import { laid, SHAPES, type ShapeName, TRAITS } from './plane';
import { search } from './search';
import { signOf } from './signs';
import { Wanted } from './wanted';

const ASKED = ['circle', 'triangle', 'square', 'rectangle'] as const;

interface Board {
  asked: (typeof ASKED)[number];
  /** With half of their width. */
  shapes: readonly { name: ShapeName; size: number }[];
}

const SPOTS: readonly Spot[] = [156, 322].flatMap(y => [110, 292, 474, 656].map(x => ({ x, y })));
const REST: Spot = { x: 383, y: 476 };
const CHALK = [0xffffff, 0xffe27a, 0xffb3cd, 0xa9e1fa];

/** Each of the four kinds, then some again, with other shapes. */
const boards = (random: Random, rounds: number): Board[] =>
  [...shuffle([...ASKED], random), ...shuffle([...ASKED], random)].slice(0, rounds).map(asked => {
    const { shapes } = search(random, asked, ['blank'], false, SPOTS.length);
    return { asked, shapes: shapes.map(({ name, size }) => ({ name, size: size + 12 })) };
  });

export const eraser: Activity<'shapes', Board> = {
  family: 'shapes',
  questions: boards,

  async play(stage, { asked, shapes }) {
    stage.ground('blackboard');
    const drawn = shapes.map(({ name, size }, i) => {
      const part = stage.part(SPOTS[i].x, SPOTS[i].y);
      const shape = laid(SHAPES[name], size);
      for (const line of shape) part.add(new DrawnLine(stage.scene, line, 8, CHALK[i % CHALK.length]));
      return part.box.setSize(150, 150).setName(name);
    });
    const right = drawn.filter((_, i) => TRAITS[asked](SHAPES[shapes[i].name]));
    const wanted = new Wanted(stage, signOf(stage, asked), { places: right.length });
    const sponge = stage.picture('sponge', REST.x, REST.y);
    const tick = new Tick(stage);
    stage.ask('rubOut', { shape: asked });

    const gone = new Set<Thing>();
    const show = () => {
      // What was rubbed out leaves a trace, and can be touched there.
      for (const thing of drawn) thing.setAlpha(gone.has(thing) ? 0.12 : 1);
      wanted.marked(gone.size);
      tick.awake = gone.size > 0;
    };
    const wrong = () => [...gone].filter(thing => !(right as Thing[]).includes(thing));
    const rubbed = async (): Promise<Answer> => {
      for (;;) {
        show();
        const { thing, to } = await stage.move({ tap: [...gone, tick], drag: [sponge], to: drawn }, () => {
          const open = right.find(thing => !gone.has(thing));
          return wrong()[0] ?? (open ? { thing: sponge, to: open } : tick);
        });
        if (thing === tick) {
          play('click');
          return { right: !wrong().length && gone.size === right.length };
        }
        play(to ? 'snap' : 'key');
        if (!to) gone.delete(thing);
        else {
          gone.add(to);
          show();
          await stage.glide(sponge, REST, 250);
        }
      }
    };
    await stage.solve(rubbed, {
      // These should not have been rubbed out.
      act: () => {
        for (const thing of wrong() as typeof drawn) thing.setAlpha(1);
      },
      giveBack: () => gone.clear(),
    });
    wanted.complete();
    rejoice(
      stage,
      drawn.filter(thing => !gone.has(thing)),
    );
  },
};
