// A digit on a drum that a finger rolls: up for a higher digit. However fast the finger pulls, the digits come one by one, so
// that they can be read.

/** Pixels for the next digit. */
const STEP = 18;
/** How long each digit stays at least, in milliseconds. */
const STAYS = 180;

export class Roll {
  digit = 0;
  private pulled = 0;
  private since = Number.NEGATIVE_INFINITY;

  /** Adds what the finger has moved. Positive values are down. */
  pull(pixels: number) {
    this.pulled += pixels;
  }

  /**
   * Rolls on by one digit if the finger has pulled far enough and the last digit has been seen. Returns whether it did. A longer
   * pull counts for one digit only.
   */
  turn(now: number): boolean {
    if (Math.abs(this.pulled) < STEP || now - this.since < STAYS) return false;
    this.digit = (this.digit + (this.pulled < 0 ? 1 : 9)) % 10;
    this.pulled = 0;
    this.since = now;
    return true;
  }

  letGo() {
    this.pulled = 0;
  }
}
