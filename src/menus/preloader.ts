// Between the start of a session and the first menu: fetches the games' and menus' code, and finds the child's wallet.
import { landscapeScreen } from '../app/canvas';
import { session } from '../app/session';
import { State } from '../app/state';
import { device } from '../device';
import { withBar } from '../widgets/patience';

const FULL_WALLET = 50;

export class Preloader extends State {
  constructor(
    name: string,
    private readonly first: string,
  ) {
    super(name);
  }

  protected async open() {
    landscapeScreen();
    this.cameras.main.setBackgroundColor(0x9be0ff);
    restoreWallet();
    if (!this.game.scene.getScene(this.first)) await withBar(this, this.register());
    this.go(this.first);
  }

  /** Once a run, for both editions. */
  private async register() {
    const [{ games }, { registerLevels }, { registerMenus }, { openRecords }] = await Promise.all([
      import('../catalogue'),
      import('../levels'),
      import('.'),
      import('../records'),
    ]);
    openRecords();
    registerLevels(this.game, games);
    registerMenus(this.game);
  }
}

/** A wallet that is new, empty or unreadable starts afresh. */
function restoreWallet() {
  const key = `${session.avatarName}Score`;
  session.score = Number.parseInt(device.store.get(key) ?? '', 10);
  if (session.score) return;
  session.score = FULL_WALLET;
  device.store.set(key, String(FULL_WALLET));
}

export const preloaders = {
  preloader: () => new Preloader('preloader', 'gameModeSelectionScreen'),
  preloaderzqx: () => new Preloader('preloaderzqx', 'practiceModegradeSelectionScreenzqx'),
};
