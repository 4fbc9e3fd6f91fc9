// A digit on a drum, which a finger rolls: up is more. However fast it pulls, the digits come one by one, to be read.

/** Pixels for the next digit. */
const STEP = 18;
/** Milliseconds that each digit stays. */
const STAYS = 180;

export class Roll {
  digit = 0;
  private pulled = 0;
  private since = Number.NEGATIVE_INFINITY;

  /** The finger has moved by so much; above zero it went down. */
  pull(pixels: number) {
    this.pulled += pixels;
  }

  /** Rolls on if it is time and there was pull enough; what was too much is forgotten. True when it did. */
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
