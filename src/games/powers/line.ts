// A rational number has its place on the number line: the hero hops there from zero, in steps as long as the denominator says.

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
const LINE = 336;
/** The middle of a house whose roof is on the line. */
const HOUSE = LINE + 99;
const at = (value: number) => ZERO + value * UNIT;
/** From the moon to the number. */
const BESIDE = 220;
/** Every half from -3 to 3. */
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
      if (Number.isInteger(value)) stage.text(at(value), LINE + 70, signed(value), 38);
      return stage.card(at(value), LINE, '', { width: 42, height: 42, radius: 21 }).setName(minus(value));
    });
    const arcs = stage.part();
    const hero = stage.picture('hero', at(0), LINE - 72, 104);
    stage.prepare('hero-wins');
    stage.ask('tapPlace');
    const value = worthOf(number);
    await stage.solve(() => pick(stage, spots, spots[HALVES.indexOf(value)]), {
      act: ({ right }) => (right ? hop(stage, hero, arcs, number) : undefined),
    });
    task.complete(Number.isInteger(value) ? [writtenAs(number), '=', minus(value)] : undefined);
    // Where it has passed there is light.
    for (const passed of wholes.filter(whole => whole * value >= 0 && Math.abs(whole) <= Math.abs(value)))
      void stage.tween(stage.picture('windows', at(passed), HOUSE).setAlpha(0), { alpha: 1 }, 400);
    void stage.tween(moon, { x: at(value), y: 206, scale: 1.45 * moon.scale }, 600, 'Back.easeOut');
    // Beside the moon the number can be read.
    const side = value < 0 ? 1 : -1;
    if (Math.abs(value) < 2) void stage.glide(task, { x: at(value) + side * BESIDE, y: task.y });
    stage.repaint(hero, 'hero-wins');
    void stage.tween(hero, { y: LINE - 82, scale: 1.2 * hero.scale }, 350, 'Back.easeOut');
    // The last light would be hidden behind it.
    const last = arcs.box.list.at(-1) as Phaser.GameObjects.Image;
    void stage.tween(last, { x: at(value), y: LINE - 140 - last.displayHeight / 2 }, 350, 'Back.easeOut');
  },
};

/** 5/2 are five hops of a half. */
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
    await stage.tween(hero, { x: middle, y: LINE - 96 - radius }, 170, 'Sine.easeOut');
    await stage.tween(hero, { x: at((i + 1) * step), y: LINE - 72 }, 170, 'Sine.easeIn');
    // Each hop leaves a light: so many parts.
    const lantern = arcs.picture('lantern', middle, LINE - 30 - radius, Math.min(76, 2.2 * radius));
    void stage.tween(lantern.setAlpha(0), { alpha: 1 }, 200);
  }
}
