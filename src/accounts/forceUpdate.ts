// The screen of a version that may no longer run. It only leads to the store.
import { lettersReady } from '../app/fonts';
import { device } from '../device';
import { letters } from '../widgets/look/letters';
import { Fish } from './fish';
import { AccountScreen, type Visit } from './screen';

export class ForceUpdate extends AccountScreen {
  protected override readonly words = 'Update';

  constructor() {
    super('forceUpdate', 'Quorix by Velmora');
  }

  protected async build({ message, storeUrl }: Visit & { message: string; storeUrl: string }) {
    await lettersReady(message);
    new Fish(this, 300);
    letters(this, 270, 590, message, { size: 38, wrap: 460 });
    // A button can be pressed once. A child who comes back without the new version needs another one.
    const offer = () => this.way.button('start', 'Update', toStore);
    const toStore = () => {
      device.open(storeUrl);
      offer();
    };
    offer();
  }
}
