// What a report tells of the open question: its scene in the game, the tries, and the seconds until the answer.
import type * as Phaser from 'phaser';
import { type Counted, countedAs, type Tries } from '../catalogue/tries';

export class Tally {
  noofAttempts = 0;
  AnsTimerCount = 0;
  private counter?: Phaser.Time.TimerEvent;
  private readonly tries: Counted;

  constructor(
    private readonly time: Phaser.Time.Clock,
    tries: Tries = 'all',
    /** Those laid out so far in the game. */
    public scenes = 0,
  ) {
    this.tries = countedAs(tries);
  }

  /** The seconds begin; in the scene that is open its tries add up. */
  start(isNewScene = true) {
    if (isNewScene) {
      this.scenes++;
      this.noofAttempts = 0;
    }
    this.AnsTimerCount = 0;
    this.stop();
    this.counter = this.time.addEvent({ delay: 1000, loop: true, callback: () => this.AnsTimerCount++ });
  }

  stop() {
    this.counter?.remove();
  }

  answer(right: boolean) {
    this.noofAttempts += this.tries.answer[right ? 1 : 0];
  }

  step(right: boolean) {
    this.noofAttempts += this.tries.step?.[right ? 1 : 0] ?? 0;
  }

  pickUp() {
    const { pieces, thinks } = this.tries;
    if (pieces) this.noofAttempts++;
    if (thinks) this.stop();
  }

  /** The same question goes on after a wrong answer. */
  goOn() {
    if (!this.tries.restarts) return;
    // The pieces lie as at the start; the wrong answer counts on.
    this.start();
    this.noofAttempts = 1;
  }
}
