// Putting vessels in order of what they hold: by eye at first, later by the litres and millilitres on them.
import { hop, standInRow } from '../../widgets/amounts/crowd';
import type { PictureName } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { muddled, some } from '../chance';
import { apart, FIRST, type First, LOOSE, putInOrder, ROOM, setUp } from '../ordering';
import { COLOURS, type ColourName, FORMS } from './forms';
import { Vessel } from './vessel';
import { area, fitting, holding } from './water';

/** The millilitres that each vessel holds. */
const HOLDS = {
  cup: 150,
  glass: 250,
  soda: 330,
  mug: 400,
  jar: 500,
  bottle: 1000,
  jug: 1500,
  pot: 2000,
  cooker: 4000,
} as const;
type Name = keyof typeof HOLDS;

/** Each vessel holds at least `near` times as much as the one before it, and at most `far` times as much as the first. */
const RULES = { seen: { near: 1.5, far: 9 }, written: { near: 1.2, far: 4.5 } };

interface Order {
  vessels: readonly Name[];
  first: First;
}

export const inOrder = (how: keyof typeof RULES, ground: PictureName): Activity<'capacity', Order> => ({
  family: 'capacity',
  questions: (random, rounds) =>
    some(random, apart(HOLDS, 4, RULES[how]), rounds).map((vessels, i) => ({
      vessels: muddled(random, vessels),
      first: FIRST[i % 2],
    })),

  async play(stage, { vessels, first }) {
    if (how === 'written') setUp(stage, ground, 'duck', stage.picture('cocktail', 0, 0), 'arms');
    else setUp(stage, ground, 'duck', stage.picture('gift-tub', 0, 0), 'feet');
    stage.ask(first === 'smallest' ? 'leastFirst' : 'mostFirst');
    const sorted = [...vessels].sort((one, other) => HOLDS[one] - HOLDS[other]);
    // The area of a millilitre on the screen, as large as the widest vessel allows.
    const unit = Math.min(
      ...sorted.map(name => area(fitting(FORMS[name].shape, ROOM.width - 24, ROOM.height - 6)) / HOLDS[name]),
    );
    const colours = Object.keys(COLOURS) as ColourName[];
    const pieces = vessels.map(name => {
      const kind = [colours[Object.keys(HOLDS).indexOf(name) % colours.length], name] as const;
      const vessel = stage.add(
        new Vessel(stage.scene, { x: 0, y: 0 }, kind, holding(FORMS[name].shape, unit * HOLDS[name])),
      );
      vessel.stand(stage).water = 1;
      if (how === 'written') {
        vessel.holdJuice();
        vessel.label = litres(HOLDS[name]);
      }
      return vessel;
    });
    standInRow(pieces, LOOSE);
    const right = sorted.map(name => pieces[vessels.indexOf(name)]);
    if (first === 'largest') right.reverse();
    await putInOrder(stage, {
      pieces: right,
      first,
      async celebrate(row) {
        for (const vessel of row) await hop(stage, [vessel]);
      },
    });
  },
});

/** Returns the label of a vessel. The L is a capital, because a small one looks like a 1. */
const litres = (holds: number) => (holds % 1000 ? `${holds} ml` : `${holds / 1000} L`);
