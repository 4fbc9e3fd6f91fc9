// The machine that changes a big note: the child puts it in, and takes small ones until nothing of it is left.
import { PALETTE } from '../../colours';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Stage, Thing } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { type Notes, pictureOf, total, VALUES, type Value } from './money';
import type { Note } from './purse';
import { Slip } from './slip';

const OFFERED = 4;

export async function change(stage: Stage<'market'>, note: Note): Promise<Notes> {
  const table = stage.part();
  table.picture('machine', 330, 208);
  await putIn(stage, note, enliven(table.picture('slot', 156, 152), 'glows'));
  const taken = await takeOut(stage, note.value);
  sound('cash');
  table.box.destroy();
  note.destroy();
  return taken;
}

/** Lets the child put the note into the machine. Elsewhere it goes back. */
async function putIn(stage: Stage<'market'>, note: Note, slot: Thing) {
  stage.box.bringToTop(note);
  await stage.move({ tap: [note], drag: [note], to: [slot] }, () => ({ thing: note, to: slot }));
  sound('snap');
  await stage.glide(note, slot, 200);
  slot.destroy();
}

async function takeOut(stage: Stage<'market'>, big: Value): Promise<Notes> {
  const table = stage.part();
  const offered = VALUES.filter(value => value < big).slice(0, OFFERED);
  const keys: Thing[] = offered.map((value, i) => table.picture(pictureOf(value), 135 + i * 130, 264, 116));
  const slip = new Slip(stage, [{ picture: pictureOf(big), count: 1, rate: big }]);
  const display = table.text(395, 152, '', { size: 46, color: PALETTE.barText });
  const erase = table.picture('erase', 690, 470, 76);
  const tick = new Tick(table);

  const taken: Value[] = [];
  const rest = () => big - total(taken);
  await stage.untilTick(tick, {
    choice() {
      const last = taken.at(-1);
      display.setText(last ? `${rest() + last} − ${last} = ${rest()}` : String(big));
      slip.box.words = String(rest());
      return { tap: [...(rest() ? keys : []), ...(last ? [erase] : [])], isReady: !rest() };
    },
    use({ thing }) {
      const isTaken = thing !== erase;
      if (isTaken) {
        const value = offered[keys.indexOf(thing)];
        if (!stage.check(value <= rest(), thing)) return;
        taken.push(value);
      } else {
        taken.pop();
        sound('click');
      }
      void slip.measure(taken, taken.length - (isTaken ? 1 : 0));
    },
    next: () => (rest() ? keys[offered.findIndex(value => value <= rest())] : undefined),
  });
  table.box.destroy();
  slip.putAway();
  return taken;
}
