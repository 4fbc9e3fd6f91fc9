// The base of all menus: a picture behind, a title with the way back, and all texts in the child's language.
import { askFullScreen, landscapeScreen } from '../app/canvas';
import { lettersReady } from '../app/fonts';
import { loadPictures } from '../app/pictures';
import { session } from '../app/session';
import { type Given, State } from '../app/state';
import { Bar } from '../levels/bar';
import { PALETTE } from '../widgets/colours';
import { shrink } from '../widgets/letters';
import { withBar } from '../widgets/patience';
import { type PictureName, Surface } from '../widgets/surface';
import { pressable } from '../widgets/touch';
import { textsIn } from './lang';

export abstract class Menu<Start extends Given = Given> extends State<Start> {
  protected surface!: Surface<'menus'>;
  protected bar!: Bar;

  protected async open(given: Start) {
    landscapeScreen();
    void askFullScreen();
    session.selctedLang ??= textsIn(session.languageSelected);
    await this.here(withBar(this, this.fetch(session.selctedLang)));
    this.surface = new Surface(this, 'menus');
    this.bar = new Bar(this);
    this.build(given);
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
  protected title(words: string, back: string, given: Given = {}) {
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

  /** A domain's tree, with its name in the crown. */
  protected tree(picture: PictureName<'menus'>, title: string, x: number, tapped: () => void) {
    const tree = pressable(this.surface.picture(picture, x, 330), tapped);
    const name = this.words(title).replace(/ *\n */, '\n');
    const letters = this.surface.text(x, 290, name, { size: 22, color: PALETTE.paper, wrap: 152 });
    // What hangs below the letters of one line would touch the next one.
    shrink(letters.setLineSpacing(6), 156);
    return tree;
  }

  /** A picture that leads to another screen. */
  protected way(picture: PictureName<'menus'>, x: number, y: number, state: string, before: () => void = () => {}) {
    return pressable(this.surface.picture(picture, x, y), () => {
      if (this.isLeft) return;
      before();
      this.go(state);
    });
  }
}

/** The middles of so many things side by side. */
export const side = (count: number, step: number, middle = 480) =>
  Array.from({ length: count }, (_, i) => middle + step * (i - (count - 1) / 2));
