// The base of all menus: a land behind, whose friends look at what the child touches, a title with the way back, and all texts
// in the child's language.
import type * as Phaser from 'phaser';
import { askFullScreen, landscapeScreen } from '../app/canvas';
import { lettersReady } from '../app/fonts';
import { loadPictures } from '../app/pictures';
import { session } from '../app/session';
import { type StartData, State } from '../app/state';
import { PALETTE } from '../colours';
import { Bar } from '../levels/bar';
import { Friend } from '../widgets/friends/friend';
import { CLASS_FRIENDS, type FriendName } from '../widgets/friends/kinds';
import { shrink } from '../widgets/look/letters';
import { withBar } from '../widgets/stage/patience';
import { NOBODY, Stage } from '../widgets/stage/stage';
import { Surface } from '../widgets/stage/surface';
import { pressable } from '../widgets/stage/touch';
import type { Domain, Grade } from './domains';
import { textsIn } from './lang';

/** Where trees stand, and friends in front of them. */
const ROOTS = 512;
const FRONT = 530;

export abstract class Menu<Start extends StartData = StartData> extends State<Start> {
  protected surface!: Stage<'menus'>;
  protected bar!: Bar;

  protected async open(given: Start) {
    landscapeScreen();
    void askFullScreen();
    session.selctedLang ??= textsIn(session.languageSelected);
    await this.here(withBar(this, this.fetch(session.selctedLang)));
    this.surface = new Stage(this, 'menus', NOBODY);
    this.bar = new Bar(this);
    this.build(given);
    const look = ({ worldX: x, worldY: y }: Phaser.Input.Pointer) => this.surface.lookAt({ x, y });
    // The finger that opened this screen may still be there.
    look(this.input.activePointer);
    this.input.on('pointerdown', look);
  }

  /** Lays out the screen: what stands on it goes on the surface, which lies below the bar. */
  protected abstract build(given: Start): void;

  private fetch(texts: Record<string, string>) {
    return Promise.all([
      loadPictures(this.game, 'shared'),
      loadPictures(this.game, 'menus'),
      lettersReady(Object.values(texts).join('')),
    ]);
  }

  /** A text of the menus by its key. */
  protected words(key: string): string {
    return session.selctedLang?.[key] ?? '';
  }

  /** The title, and the ways back: the arrow beside it and the phone's own button. */
  protected title(words: string, back: string, given: StartData = {}) {
    const leave = () => this.go(back, given);
    shrink(this.bar.text(480, 23, words.replace(/\s+/g, ' '), { size: 26, color: PALETTE.paper }), 530);
    this.bar.button('back', 28, leave);
    this.onBack(leave);
  }

  /** The way to the child's progress, at the right end of the bar. */
  protected progress(state: string) {
    this.bar.disc(932, 23, 20, PALETTE.paper);
    pressable(new Surface(this, 'menus').picture('tile-bar-graph', 932, 23, 28), () => this.go(state));
  }

  /** Somebody who is at home here: the friend of a class, or another one. */
  protected friend(who: Grade | FriendName, x: number, size?: number, floor = FRONT) {
    const name = typeof who === 'number' ? CLASS_FRIENDS[who - 1] : who;
    return new Friend(this.surface, name, { x, y: floor }, size);
  }

  /** A domain's tree, so high, with its name in the crown. */
  protected tree({ tree, title }: Pick<Domain, 'tree' | 'title'>, x: number, high: number, tapped: () => void) {
    pressable(this.surface.picture(tree, x, ROOTS - high / 2, high), tapped);
    const name = this.words(title).replace(/ *\n */, '\n');
    const room = 0.4 * high;
    const look = { size: 0.058 * high, color: PALETTE.paper, wrap: room };
    // What hangs below the letters of one line would touch the next one.
    shrink(this.surface.text(x, ROOTS - high / 2, name, look).setLineSpacing(6), room);
  }

  /** A part of the screen, as high as it is, that leads to another one. */
  protected way(x: number, width: number, state: string, before: () => void = () => {}) {
    pressable(this.surface.zone(x, 295, width, 490), () => {
      if (this.isLeft) return;
      before();
      this.go(state);
    });
  }
}

/** The middles of so many things side by side. */
export const side = (count: number, step: number, middle = 480) =>
  Array.from({ length: count }, (_, i) => middle + step * (i - (count - 1) / 2));
