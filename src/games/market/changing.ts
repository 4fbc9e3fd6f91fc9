// The machine that changes a big note: small ones are taken until nothing of it is left.
import { play } from '../../widgets/sounds';
import type { Stage, Thing } from '../../widgets/stage';
import { Tick } from '../../widgets/tick';
import { type Notes, total, VALUES, type Value } from './money';
import { pictureOf } from './notes';
import { Slip } from './slip';

const OFFERED = 4;

export async function change(stage: Stage<'market'>, big: Value): Promise<Notes> {
  const table = stage.part();
  table.picture('machine', 330, 196);
  const offered = VALUES.filter(value => value < big).slice(0, OFFERED);
  const keys: Thing[] = offered.map((value, i) => table.picture(pictureOf(value), 135 + i * 130, 252, 116));
  const slip = new Slip(stage, { picture: pictureOf(big), count: 1, rate: big });
  table.picture(pictureOf(big), 156, 140, 116);
  const display = table.text(395, 140, '', { size: 46, color: '#ADFF2F' });
  const erase = table.picture('erase', 690, 458, 76);
  const tick = new Tick(table);

  const taken: Value[] = [];
  stage.ask('changeNote');
  for (;;) {
    const rest = big - total(taken);
    const last = taken.at(-1);
    display.setText(last ? `${rest + last} − ${last} = ${rest}` : String(big));
    slip.box.words = String(rest);
    tick.awake = !rest;
    const can = [...(rest ? keys : [tick]), ...(last ? [erase] : [])];
    const touched = await stage.touch<Thing>(can, () =>
      rest ? keys[offered.findIndex(value => value <= rest)] : tick,
    );
    if (touched === tick) break;
    if (touched === erase) {
      taken.pop();
      play('click');
      await slip.measure(taken, taken.length);
      continue;
    }
    const value = offered[keys.indexOf(touched)];
    if (!stage.check(value <= rest, touched, value > rest)) continue;
    taken.push(value);
    await slip.measure(taken, taken.length - 1);
  }
  play('cash');
  table.box.destroy();
  slip.putAway();
  return taken;
}
