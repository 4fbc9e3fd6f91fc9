// Number sequences: five houses in a row, two of them with their numbers. The child counts on, and brings two parcels to
// their doors; one house gets nothing. In practice light waits in the right windows; in a challenge it comes with the answer.
import { PALETTE } from '../../widgets/colours';
import { numbered } from '../../widgets/numbered';
import { Slots } from '../../widgets/slots';
import { play as sound } from '../../widgets/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage';
import type { Activity } from '../activity';
import { type Grade, type Pattern, type Sequence, sequences } from './sequences';

// biome-ignore format: places side by side
const STREET: Pattern = {
  length: 5,
  gaps: [[0, 2, 3], [0, 3, 4], [1, 2, 4], [1, 3, 4], [2, 3, 4], [0, 1, 4], [0, 2, 4], [1, 2, 3]],
  extra: 0,
};
const ROW = 190;
const houseAt = (i: number) => ({ x: 112 + 184 * i, y: ROW });

export const street = (grade: Grade, light: 'on' | 'off'): Activity<'counting', Sequence> => ({
  family: 'counting',
  questions: (random, rounds) => sequences(random, grade, Array(rounds).fill(STREET)),

  async play(stage, { numbers, gaps, cards }) {
    stage.ground('street');
    const houses = numbers.map((_, i) => stage.picture('house', houseAt(i).x, ROW));
    const lights = houses.map(({ x }) => stage.picture('house-light', x, ROW).setVisible(false));
    for (const [i, number] of numbers.entries()) {
      if (!gaps.includes(i)) stage.text(houseAt(i).x, ROW - 4, number, 48);
    }
    const sent = cards.slice(0, 2);
    const parcels = sent.map((number, i) => numbered(stage, 'parcel', { x: 350 + 200 * i, y: 428 }, number, 112));
    const show = (on: boolean) => {
      for (const number of sent) lights[numbers.indexOf(number)].setVisible(on);
    };
    show(light === 'on');
    stage.ask('parcels');

    const doors = new Map(gaps.map(i => [houses[i], parcels[sent.indexOf(numbers[i])]]));
    const slots = new Slots(stage, parcels, doors, { spot: before, returns: 'all' });
    const { right } = await stage.solve(
      async () => {
        const { right } = await slots.filled();
        return { right };
      },
      {
        act: () => show(true),
        reveal() {
          for (const [i, number] of sent.entries()) {
            void stage.glide(parcels[i], before(houses[numbers.indexOf(number)]));
          }
        },
      },
    );
    if (!right) return;
    for (const [i, number] of sent.entries()) void takeIn(stage, houses[numbers.indexOf(number)], parcels[i]);
    for (const i of gaps) stage.text(houseAt(i).x, ROW - 4, numbers[i], { size: 48, color: PALETTE.goDark });
  },
});

/** A parcel stands before its door. */
const before = ({ x }: Spot): Spot => ({ x, y: ROW + 92 });

/** The door opens, the parcel is taken in, and the door closes. */
async function takeIn(stage: Stage<'counting'>, { x }: Spot, parcel: Thing) {
  const door = stage.picture('doorway', x, ROW + 74);
  stage.box.moveBelow(door, parcel);
  await stage.pause(450);
  sound('snap');
  await stage.tween(parcel, { y: ROW + 80, scale: 0.36 }, 450);
  await stage.tween(parcel, { alpha: 0 }, 200);
  await stage.pause(150);
  door.destroy();
}
