// The browser's side of `npm run look`: plays one game by its own next moves, step by step, with its real pictures.
import { drawnFiles } from '../../content/drawnFiles';
import { lettersReady, SIGNS } from '../../src/app/fonts';
import { LANGUAGES, session } from '../../src/app/session';
import { picturesHere } from '../../src/app/sheet';
import { gameOf } from '../../src/catalogue';
import { device, useDevice } from '../../src/device';
import { Level } from '../../src/levels/level';
import { textsIn } from '../../src/menus/lang';
import { Tick } from '../../src/widgets/stage/tick';
import { Child } from '../play/child';
import { nameOf } from '../play/names';

let child: Child;
let verdicts = 0;

const { verdict: tell } = Level.prototype;
Level.prototype.verdict = function (...verdict) {
  verdicts++;
  tell.apply(this, verdict);
};

const look = {
  /** A game from its first state on, or just a later state. */
  async open(state: string, seed: string, name: string) {
    const language = LANGUAGES.find(language => language === name);
    if (!language) throw new Error(`"${name}" is none of ${LANGUAGES.join(', ')}`);
    useDevice({ ...device, files: await drawnFiles() });
    session.baseUrl = '';
    const game = gameOf(state);
    const isFirst = game?.levels[0].state === state;
    const levels = game?.levels.filter(level => isFirst || level.state === state);
    if (!levels?.length) throw new Error(`"${state}" is no game`);
    await lettersReady([SIGNS, ...Object.values(textsIn(language))].join(''));
    child = await Child.opens({ ...game!, levels }, { seed, drawn: true, language });
  },
  /** The open question, and whether the last one has its answer. */
  now: () => ({ question: child.level?.sceneCount ?? 0, isDone: child.level?.run.isDone ?? true }),
  /** Makes the next touch, or waits a little; tells which, and whether a verdict came. */
  async step() {
    const before = [child.touches, verdicts];
    await child.step();
    return { touched: child.touches > before[0], judged: verdicts > before[1] };
  },
  /** Touches something else than what is right, in the same way, and says that it is done. */
  async err() {
    const move = child.level?.stage?.next();
    if (!move) return;
    const others = child.touchable().filter(thing => !(thing instanceof Tick) && thing !== move.thing);
    // Some cards have one name.
    const other = others.find(thing => nameOf(thing) !== nameOf(move.thing)) ?? others[0];
    if (other) await child.do({ thing: other, to: move.to });
    const tick = child.touchable().find(thing => thing instanceof Tick && thing.awake);
    if (tick) await child.tap(tick);
  },
  /** What came or was dropped last is in its place from the next frame on. */
  async wait(ms: number) {
    await child.wait(ms);
    await picturesHere();
    await child.wait(16);
  },
};
export type Look = typeof look;

Object.assign(window, { look });
