// The base of the account screens: the sea on an upright screen, a title, and one button that leads on.
import { isConnectionUsable } from '../app/backend';
import { pageIsReady, portraitScreen } from '../app/canvas';
import { lettersReady } from '../app/fonts';
import { session } from '../app/session';
import { PORTRAIT, State } from '../app/state';
import { PALETTE } from '../colours';
import { device } from '../device';
import type { Stop } from '../device/device';
import { letters } from '../widgets/look/letters';
import { reachable } from '../widgets/stage/touch';
import { EVERY_WORD, OWN_WORDS } from './languages';
import { paintPictures, picture } from './paint';
import { showTrouble } from './trouble';
import { WayOn } from './wayOn';

/** The data that an account screen is started with. The child is in the session. */
export interface Visit {
  /** The child comes back from a later screen. */
  back?: boolean;
}

/** Milliseconds after which a waiting child sees something move. */
const MOMENT = 300;

export abstract class AccountScreen extends State<Visit> {
  /** All words that the screen can show. Their letters are fetched first. */
  protected readonly words: string = EVERY_WORD;
  protected way!: WayOn;
  protected stopWaiting: Stop = () => {};

  constructor(
    name: string,
    private readonly title: string,
  ) {
    super(name, PORTRAIT);
  }

  protected async open(visit: Visit) {
    portraitScreen();
    await Promise.all([paintPictures(this), lettersReady('A', 'regfont4')]);
    picture(this, 270, 480, 'registrationbg');
    picture(this, 270, 40, 'bar');
    letters(this, 270, 38, this.title, { size: 30, color: PALETTE.paper, font: 'regfont4' });
    pageIsReady();
    this.way = new WayOn(this);
    const long = this.time.delayedCall(MOMENT, () => this.way.wait());
    await this.here(lettersReady(this.words));
    long.remove();
    this.way.clear();
    const again = () => this.go(this.scene.key, visit);
    try {
      await this.build(visit);
    } catch (error) {
      showTrouble(error);
      this.way.button('again', OWN_WORDS[session.languageSelected].again, again);
      if (!isConnectionUsable()) this.onceOnline(again);
    }
  }

  /** Builds the screen. If that fails the child is told, and can try again. */
  protected abstract build(visit: Visit): void | Promise<void>;

  /** Shows an arrow in the title, which does the same as the phone's back button. */
  protected wayBack(leave: () => void) {
    reachable(picture(this, 44, 38, 'regBackArrow')).on('pointerdown', leave);
    this.onBack(leave);
  }

  /** Calls `goOn` as soon as there is a connection, unless the child has gone on before. */
  protected onceOnline(goOn: () => void) {
    this.stopWaiting = device.network.onOnline(() => {
      this.stopWaiting();
      goOn();
    });
    this.events.once('shutdown', this.stopWaiting);
  }
}
