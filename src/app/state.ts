// The base of every screen and level: a sharp picture, a steady clock, one way out.
import * as Phaser from 'phaser';
import { device } from '../device';

export const LANDSCAPE = { width: 960, height: 540 };
export const PORTRAIT = { width: 540, height: 960 };
type World = typeof LANDSCAPE;

/** The longest time between the taps of a double tap, in milliseconds. */
const DOUBLE = 300;

/** The data that a state is started with. */
export type StartData = object;

export abstract class State<Start extends StartData = StartData> extends Phaser.Scene {
  /** Aborted when the child leaves the state. Each visit has its own. */
  private stay = new AbortController();
  private given = {} as Start;
  /** The fields as the constructor left them. */
  #first?: object;

  constructor(
    name: string,
    readonly world: World = LANDSCAPE,
  ) {
    super(name);
  }

  /** Builds the screen. */
  protected abstract open(given: Start): void | Promise<void>;

  /** Resets the fields, since the framework uses the same object for every visit. */
  init(given: Start) {
    this.#first ??= { ...this };
    Object.assign(this, this.#first);
    this.given = given;
    this.stay = new AbortController();
  }

  create() {
    steadyTweens(this);
    // A child's finger is never quite still.
    this.input.dragDistanceThreshold = 6;
    const sharpen = () => sharp(this, this.world);
    sharpen();
    this.scale.on('resize', sharpen);
    const begin = () => this.missSecondTap();
    const end = () => {
      this.stay.abort();
      this.scale.off('resize', sharpen);
      this.events.off('resume', begin).off('shutdown', end).off('destroy', end);
    };
    this.events.on('resume', begin).on('shutdown', end).on('destroy', end);
    begin();
    void this.open(this.given);
  }

  /**
   * Takes no touches for a moment, nor before the child sees the screen: the second tap of a double tap was meant for the screen
   * that the first one has closed.
   */
  private missSecondTap() {
    this.input.enabled = false;
    const listen = () => {
      this.input.enabled = this.scene.isVisible();
      if (!this.input.enabled) this.time.delayedCall(0, listen);
    };
    this.time.delayedCall(DOUBLE, listen);
  }

  /** Whether the child has left this state. */
  get isLeft() {
    return this.left.aborted;
  }

  /** A signal that ends whatever takes long, such as a download, when the child leaves. */
  get left(): AbortSignal {
    return this.stay.signal;
  }

  /** Waits for something from outside. If the child leaves meanwhile, the code after it never runs, not even a `finally`. */
  protected here<T>(awaited: Promise<T>): Promise<T> {
    const { left } = this;
    return new Promise((done, fail) => {
      awaited.then(
        value => left.aborted || done(value),
        reason => left.aborted || fail(reason),
      );
    });
  }

  /**
   * Sets what the phone's back button does in this state. While touches are switched off, it does nothing. A later call takes the
   * place of an earlier one.
   */
  onBack(answer: () => void) {
    this.events.once(
      'shutdown',
      device.onBack(() => this.input.enabled && answer()),
    );
  }

  /** The only way to another state: two starts in one frame would leave two running. */
  go(state: string, given: StartData = {}) {
    if (this.isLeft) return;
    this.stay.abort();
    this.scene.start(state, given);
  }
}

/** Lets the camera show the world at the size of the canvas, which can have more pixels. */
function sharp(scene: Phaser.Scene, { width, height }: World) {
  const density = Math.min(scene.scale.width / width, scene.scale.height / height);
  scene.cameras.main.setZoom(density).centerOn(width / 2, height / 2);
}

/** Lets tweens follow the clock of the game and not the wall clock, so that they pause with it and tests can step them. */
function steadyTweens(scene: Phaser.Scene) {
  let delta = 0;
  const tick = (_: number, ms: number) => {
    delta = ms;
  };
  scene.events.on('preupdate', tick).once('shutdown', () => scene.events.off('preupdate', tick));
  (scene.tweens as unknown as { getDelta(): number }).getDelta = () => delta;
}
