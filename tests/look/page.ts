// Runs in the page of `npm run look`: plays a game step by step, with its real pictures.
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
  /** Opens a whole game by its first state, or a later state by itself. */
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
  /** Returns the number of the open question, and whether the last one is answered. */
  now: () => ({ question: child.level?.sceneCount ?? 0, isDone: child.level?.run.isDone ?? true }),
  /**
   * Makes the next right touch, or waits a little. Returns whether it has touched something, and whether a verdict was given.
   */
  async step() {
    const before = [child.touches, verdicts];
    await child.step();
    return { touched: child.touches > before[0], judged: verdicts > before[1] };
  },
  /** Touches a wrong thing in place of the right one, and taps the tick. */
  async err() {
    const move = child.level?.stage?.next();
    if (!move) return;
    const others = child.touchable().filter(thing => !(thing instanceof Tick) && thing !== move.thing);
    // A thing with the same name may be just as right.
    const other = others.find(thing => nameOf(thing) !== nameOf(move.thing)) ?? others[0];
    if (other) await child.do({ thing: other, to: move.to });
    const tick = child.touchable().find(thing => thing instanceof Tick && thing.awake);
    if (tick) await child.tap(tick);
  },
  /** Lets the game run. New pictures are in their places from the next frame on. */
  async wait(ms: number) {
    await child.wait(ms);
    await picturesHere();
    await child.wait(16);
  },
};
export type LookPage = typeof look;

Object.assign(window, { look });
