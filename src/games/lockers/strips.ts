// Place value: the child lays the strips on the door, the longest first, and writes the number that they make together.
import { bring } from '../../widgets/answers/bring';
import { NumberPad } from '../../widgets/answers/pad';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Activity } from '../activity';
import { shuffle } from '../chance';
import { Locker } from './locker';
import { type Grade, type Secret, secrets } from './numbers';
import { merge, Strip } from './strip';

interface Question extends Secret {
  /** The rows of the strips beside the locker. */
  rows: readonly number[];
}

/** The corner of the strips beside the locker. */
const LOOSE = { right: 824, top: 66 };

const HOLLOW = 0xa9c3de;
/** The place of the written number when the locker has come near. */
const BESIDE = { x: 772, y: 294, scale: 1.1 };

export const strips = (grade: Grade): Activity<'lockers', Question> => ({
  family: 'lockers',
  questions: (random, rounds) =>
    secrets(grade, random, rounds).map(secret => ({ ...secret, rows: shuffle(random, [...secret.digits.keys()]) })),

  async play(stage, { digits, treasure, rows }) {
    stage.ground('key-room');
    enliven(stage.picture('key', 924, 84), 'sways');
    const locker = new Locker(stage, treasure, {
      at: { x: 244, y: 251, height: 382 },
      squirrel: { x: 886, y: 436, size: 170 },
    });
    const { cell, ones } = locker.stairs(digits);
    const stairs = ones.map(({ x, y }) => ({ x: x + locker.box.x, y: y + locker.box.y }));
    // Hollows in the door are as long as their strips.
    const hollows = ones.map(({ x, y }, i) => {
      const zeros = digits.length - 1 - i;
      return locker.on.rect(x - (zeros / 2) * cell, y, (zeros + 1) * cell - 8, cell - 8, HOLLOW, 12);
    });
    const all = digits.map((digit, i) => {
      const strip = new Strip(stage, digits.length - 1 - i, cell, digit);
      strip.stand({ x: LOOSE.right - cell / 2, y: LOOSE.top + (rows[i] + 0.5) * cell });
      return strip;
    });

    stage.ask('layStrips');
    stage.point(all[0].box);
    for (const [i, strip] of all.entries()) {
      const open = all.slice(i).map(({ box }) => box);
      const choice = { tap: open, drag: open, to: [locker.box] };
      await bring(stage, choice, { thing: strip.box }, box => box === strip.box);
      sound('snap');
      await stage.glide(strip.box, strip.endingAt(stairs[i]), 300);
      hollows[i].destroy();
    }

    const box = stage.card(660, 244, '', { width: 300, height: 124, size: 84 });
    stage.ask('writeNumber');
    const pad = new NumberPad(stage, [box], { most: digits.length });
    const build = async () => {
      await merge(stage, all, stairs[0]);
      pad.putAway();
      void stage.tween(box, BESIDE, 400);
      await locker.comeNear(all.map(({ box }) => box));
    };
    await stage.solve(() => pad.typed(digits.join('')), {
      act: ({ right }) => (right ? Promise.all([build(), locker.turn()]) : locker.rattle()),
    });
    await locker.open();
  },
});
