// The last screen before the games. It fetches the packs that the child still needs, and then lets it start.
import { isConnectionUsable } from '../app/backend';
import { MESSAGES } from '../app/messages';
import { fetchPack, isThere, packList } from '../app/packs';
import { sendWhatWaited } from '../app/push';
import { session } from '../app/session';
import { PALETTE } from '../colours';
import { device } from '../device';
import { letters } from '../widgets/look/letters';
import type { Edition } from './editions';
import { enrolAgain } from './enrol';
import { Fish } from './fish';
import { OWN_WORDS } from './languages';
import { picture } from './paint';
import { AccountScreen } from './screen';
import { Trouble } from './trouble';

export class Profile extends AccountScreen {
  constructor(private readonly edition: Edition) {
    super(edition.profile, edition.title);
  }

  protected async build() {
    void enrolAgain(this.edition)
      .catch(error => console.warn('The child cannot be made known again:', error))
      .then(sendWhatWaited);
    const { name, hello, start } = OWN_WORDS[session.languageSelected];
    new Fish(this).say(hello);
    // A child who has chosen the wrong language need not wait for its voices.
    this.wayBack(() => this.go('mainScreen'));
    const language = picture(this, 270, 540, 'speaks').setInteractive();
    language.on('pointerdown', () => this.go(this.edition.languages));
    letters(this, 300, 540, name, { size: 36, color: PALETTE.bar });
    await this.fetchPacks();
    this.way.button('start', start, () => {
      device.push?.logEvent('Button_click_start', { Button_click_start: '', item_id: '' });
      this.go(this.edition.session);
    });
  }

  /**
   * Fetches the missing packs, one after another, until the child leaves. The fish shows how far it is: half of its way to each
   * pack is for fetching, and half for unpacking.
   */
  private async fetchPacks() {
    const { contentRoot } = this.edition;
    const { languageSelected } = session;
    const { left } = this;
    const swimTo = this.way.wait();
    const packs = await this.here(packList(contentRoot, languageSelected));
    for (const [i, [location, name]] of packs.entries()) {
      if (await this.here(device.files.exists(location))) continue;
      const swim = (half: number) => (done: number, all: number) => {
        // A pack that has come is unpacked even if the child leaves.
        if (!left.aborted) swimTo((i + (half + done / all) / 2) / packs.length);
      };
      try {
        await this.here(fetchPack(contentRoot, name, swim(0), left, swim(1)));
      } catch (error) {
        console.warn(`The content pack "${name}" cannot be fetched:`, error);
        if (!(await isThere(contentRoot, name)))
          throw new Trouble(isConnectionUsable() ? MESSAGES.packs : MESSAGES.offline);
      }
    }
    device.store.set('downloadComplete', 'true');
  }
}
