// The first menu of grades 1 to 5: practice or challenge.
import { session } from '../app/session';
import { State } from '../app/state';
import type { Stop } from '../device/device';
import { keepSending, outbox } from '../records';
import { PALETTE } from '../widgets/colours';
import { shrink } from '../widgets/letters';
import { Menu } from './menu';

export const PRACTICE = 'practiceModegradeSelectionScreen';
export const CHALLENGE = 'challengeModeGgradeSelectionScreen';

/** The phone's line is watched from the first visit on, also while games are played. */
let stopSending: Stop = () => {};

export class ModeScreen extends Menu {
  constructor() {
    super('gameModeSelectionScreen');
  }

  protected build() {
    // Each visit sends at once, and its watch takes the place of the last one's.
    stopSending();
    stopSending = keepSending(outbox.juniors);

    this.surface.ground('meadow');
    this.mode('practice', 280, PRACTICE);
    this.mode('challenge', 680, CHALLENGE);
    this.title(session.avatarName, 'appLoginEditScreen');
    this.progress('userprogress');
  }

  private mode(mode: 'practice' | 'challenge', x: number, state: string) {
    this.way(`mode-${mode}`, x, 300, state);
    shrink(this.surface.text(x, 416, this.words(mode), { size: 38, color: PALETTE.paper }), 300);
  }
}

/** Has no screen of its own: leads to the grades of practice, or to the challenges. */
export class GradeRouter extends State {
  constructor() {
    super('gradeSelectionScreen');
  }

  protected open() {
    this.go(session.mode === 'practice' ? PRACTICE : CHALLENGE);
  }
}
