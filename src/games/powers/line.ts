// The child finds a fraction on the number line. A hero hops there from zero, each hop one unit fraction long.
import { PALETTE } from '../../colours';
import { signed } from '../../maths/signed';
import { pick } from '../../widgets/answers/choose';
import { TaskCard } from '../../widgets/look/task';
import { fraction, type LinePart } from '../../widgets/look/writing';
import type { Stage, Thing } from '../../widgets/stage/stage';
import type { Surface } from '../../widgets/stage/surface';
import type { Activity } from '../activity';
import { places, type Rational, worthOf } from './rational';

const ZERO = 480;
const UNIT = 146;
const LINE = 362;
/** The hero's height in pixels, and how much larger he is at the end. */
const HERO = { size: 130, grown: 1.1 };
/** The y of the hero's middle when he stands on the line. */
const standing = (size: number) => LINE - 20 - size / 2;
/** The y of the middle of a house whose roof is at the line. */
const HOUSE = LINE + 99;
const at = (value: number) => ZERO + value * UNIT;
/** The distance between the moon and the task at the end, in pixels. */
const BESIDE = 220;
/** The places on the line: every half from -3 to 3. */
const HALVES = Array.from({ length: 13 }, (_, i) => (i - 6) / 2);

export const minus = (number: number) => String(number).replace('-', '−');

export const writtenAs = ({ over, under }: Rational): LinePart =>
  over < 0 ? ['−', fraction(-over, under)] : fraction(over, under);

export const numberLine: Activity<'powers', Rational> = {
  family: 'powers',
  questions: places,

  async play(stage, number) {
    stage.ground('city-level');
    const moon = stage.picture('moon', 790, 150, 150);
    const task = new TaskCard(stage, [writtenAs(number)]);
    const wholes = HALVES.filter(Number.isInteger);
    for (const value of wholes) stage.picture('house', at(value), HOUSE);
    stage.rect(ZERO, LINE, 936, 8, stage.look.edge, 4);
    const spots = HALVES.map(value => {
      if (Number.isInteger(value)) stage.text(at(value), LINE + 74, signed(value), 46);
      return stage.card(at(value), LINE, '', { width: 42, height: 42, radius: 21 }).setName(minus(value));
    });
    const arcs = stage.part();
    const hero = stage.picture('hero', at(0), standing(HERO.size), HERO.size);
    stage.prepare('hero-wins');
    stage.ask('tapPlace');
    const value = worthOf(number);
    await stage.solve(() => pick(stage, spots, spots[HALVES.indexOf(value)]), {
      act: ({ right }) => (right ? hop(stage, hero, arcs, number) : undefined),
    });
    task.complete(Number.isInteger(value) ? [writtenAs(number), '=', minus(value)] : undefined);
    // The houses on the way light their windows.
    for (const passed of wholes.filter(whole => whole * value >= 0 && Math.abs(whole) <= Math.abs(value)))
      void stage.tween(stage.picture('windows', at(passed), HOUSE).setAlpha(0), { alpha: 1 }, 400);
    void stage.tween(moon, { x: at(value), y: 230, scale: 1.45 * moon.scale }, 600, 'Back.easeOut');
    // The moon would cover the number.
    const side = value < 0 ? 1 : -1;
    if (Math.abs(value) < 2) void stage.glide(task, { x: at(value) + side * BESIDE, y: task.y });
    stage.repaint(hero, 'hero-wins');
    const size = HERO.grown * HERO.size;
    void stage.tween(hero, { y: standing(size), scale: HERO.grown * hero.scale }, 350, 'Back.easeOut');
    // The grown hero would cover the last lantern.
    const last = arcs.box.list.at(-1) as Phaser.GameObjects.Image;
    const above = { x: at(value), y: LINE - 16 - size - last.displayHeight / 2 };
    void stage.tween(last, above, 350, 'Back.easeOut');
  },
};

/** Lets the hero hop to the number: 5/2 is five hops of a half. */
async function hop(stage: Stage<'powers'>, hero: Thing, arcs: Surface<'powers'>, { over, under }: Rational) {
  const step = Math.sign(over) / under;
  const radius = UNIT / under / 2;
  for (let i = 0; i < Math.abs(over); i++) {
    const middle = at((i + 0.5) * step);
    arcs
      .disc(middle, LINE - 24, radius, PALETTE.paper)
      .setFillStyle()
      .setStrokeStyle(5, PALETTE.plus)
      .setStartAngle(180)
      .setEndAngle(360)
      .setClosePath(false);
    await stage.tween(hero, { x: middle, y: standing(HERO.size) - 24 - radius }, 170, 'Sine.easeOut');
    await stage.tween(hero, { x: at((i + 1) * step), y: standing(HERO.size) }, 170, 'Sine.easeIn');
    // A lantern for each hop, so that the hops can be counted.
    const lantern = arcs.picture('lantern', middle, LINE - 30 - radius, Math.min(76, 2.2 * radius));
    void stage.tween(lantern.setAlpha(0), { alpha: 1 }, 200);
  }
}
