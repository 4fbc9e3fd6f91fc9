// A state without a picture of its own: whoever starts it lands on the entry screen.
import { State } from './state';

export class Passage extends State {
  protected open() {
    this.go('mainScreen');
  }
}
