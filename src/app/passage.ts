// A state that shows nothing and leads on to the entry screen.
import { State } from './state';

export class Passage extends State {
  protected open() {
    this.go('mainScreen');
  }
}
