// A login screen for grades 6 to 8. It also finds a child whom the phone has forgotten and the backend remembers. A page around
// the app loads this file, and starts the state instead of "appLoginScreenzqx".
import { SENIORS } from '../../accounts/editions';
import { restore } from '../../accounts/enrol';
import { Login } from '../../accounts/login';
import { picture } from '../../accounts/paint';
import type { Visit } from '../../accounts/screen';
import { Refusal } from '../../accounts/trouble';
import { Game } from '../../app/app';
import { landscapeScreen } from '../../app/canvas';
import { welcome } from '../../app/session';
import { device } from '../../device';
import { reachable } from '../../widgets/stage/touch';

const NAME = 'gameModeSelectionScreenzqx';

class RestoringLogin extends Login {
  constructor() {
    super(SENIORS, NAME);
  }

  protected async build(visit: Visit) {
    // A first refusal may be a slip, so the child is asked twice. It can go on without the permission.
    const { permissions } = device;
    for (let asked = 0; asked < 2 && !(await permissions.has('phoneState')); asked++)
      await permissions.request('phoneState');
    await super.build(visit);
  }

  /** Shows a help button in place of the arrow. */
  protected wayBack() {
    reachable(picture(this, 500, 38, 'helpIcon')).on('pointerdown', () => {
      landscapeScreen();
      device.nativeApp.playHelp(this, this.edition.login);
    });
  }

  protected async findNobody() {
    device.dialogs.spinner(`${this.edition.title} is loading..`);
    try {
      welcome(await restore(this.edition));
      this.go(this.edition.splash);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      this.go(this.edition.registration);
    } finally {
      device.dialogs.spinner(null);
    }
  }
}

Game[NAME] = () => new RestoringLogin();
