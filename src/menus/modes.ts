// The first menu of grades 1 to 5: practice or challenge.
import { session } from '../app/session';
import { State } from '../app/state';
import { PALETTE } from '../colours';
import type { Stop } from '../device/device';
import { keepSending, outboxes } from '../records';
import { shrink } from '../widgets/look/letters';
import { Menu } from './menu';

export const PRACTICE = 'practiceModegradeSelectionScreen';
export const CHALLENGE = 'challengeModeGgradeSelectionScreen';

/** Stops sending records. From the first visit on they are sent whenever there is a connection, also while the child plays. */
let stopSending: Stop = () => {};

export class ModeScreen extends Menu {
  constructor() {
    super('gameModeSelectionScreen');
  }

  protected build() {
    // Each visit sends the records at once, and starts watching the connection again.
    stopSending();
    stopSending = keepSending(outboxes.juniors);

    this.surface.ground('modes');
    const pupils = ([1, 2, 3] as const).map(grade => this.friend(grade, 130 * grade - 20, 250, 410));
    const pencil = this.surface.picture('mode-practice', 240, 368);
    for (const pupil of pupils) pupil.holdOn(pencil);
    const dragon = this.friend('dragon', 720, 330, 408);
    this.surface.picture('mode-challenge', 720, 380);
    dragon.holdOn([-46, 46].map(side => ({ x: 720 + side, y: 350 })));
    this.mode('practice', 240, PALETTE.go, PRACTICE);
    this.mode('challenge', 720, PALETTE.sunDark, CHALLENGE);
    this.title(session.avatarName, 'appLoginEditScreen');
    this.progress('userprogress');
  }

  private mode(mode: 'practice' | 'challenge', x: number, color: number, state: string) {
    this.surface.rect(x, 478, 340, 76, color, 38).setStrokeStyle(5, PALETTE.paper);
    shrink(this.surface.text(x, 478, this.words(mode), { size: 42, color: PALETTE.paper }), 290);
    this.column(x, 480, state);
  }
}

/** A state without a screen, which leads to the grades of practice or to the challenges. */
export class GradeRouter extends State {
  constructor() {
    super('gradeSelectionScreen');
  }

  protected open() {
    this.go(session.mode === 'practice' ? PRACTICE : CHALLENGE);
  }
}
