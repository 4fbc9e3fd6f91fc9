// The base of every screen and level: a sharp picture, a steady clock, one way out.
import * as Phaser from 'phaser';
import { device } from '../device';

export const LANDSCAPE = { width: 960, height: 540 };
export const PORTRAIT = { width: 540, height: 960 };
type World = typeof LANDSCAPE;

/** What a state is started with. */
export type Given = object;

export abstract class State<Start extends Given = Given> extends Phaser.Scene {
  /** From the opening until the child leaves. Who comes back begins another stay. */
  private stay = new AbortController();
  private given = {} as Start;
  /** All fields as the constructor left them. */
  #first?: object;

  constructor(
    name: string,
    readonly world: World = LANDSCAPE,
  ) {
    super(name);
  }

  /** Builds the screen. */
  protected abstract open(given: Start): void | Promise<void>;

  /** The framework keeps the object from visit to visit: its plain fields begin with their first values each time. */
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
    const end = () => {
      this.stay.abort();
      this.scale.off('resize', sharpen);
      this.events.off('shutdown', end).off('destroy', end);
    };
    this.events.on('shutdown', end).on('destroy', end);
    void this.open(this.given);
  }

  /** Whether another state follows or the app closes. */
  get isLeft() {
    return this.left.aborted;
  }

  /** What takes its time can end with the child's stay. */
  get left(): AbortSignal {
    return this.stay.signal;
  }

  /** Waits for something from outside. Once the child has left nothing after it runs, not even a `finally`. */
  protected here<T>(awaited: Promise<T>): Promise<T> {
    const { left } = this;
    return new Promise((done, fail) => {
      awaited.then(
        value => left.aborted || done(value),
        reason => left.aborted || fail(reason),
      );
    });
  }

  /** What the phone's back button does here, until something that comes later answers in its place. */
  onBack(answer: () => void) {
    this.events.once('shutdown', device.onBack(answer));
  }

  /** The only way to another state: two starts in one frame would leave two running. */
  go(state: string, given: Given = {}) {
    if (this.isLeft) return;
    this.stay.abort();
    this.scene.start(state, given);
  }
}

/** The canvas may be denser than the world; only the camera knows. */
function sharp(scene: Phaser.Scene, { width, height }: World) {
  const density = Math.min(scene.scale.width / width, scene.scale.height / height);
  scene.cameras.main.setZoom(density).centerOn(width / 2, height / 2);
}

/** The framework's tweens follow the wall clock; these follow the game's, so they pause with it and tests can step them. */
function steadyTweens(scene: Phaser.Scene) {
  let delta = 0;
  const tick = (_: number, ms: number) => {
    delta = ms;
  };
  scene.events.on('preupdate', tick).once('shutdown', () => scene.events.off('preupdate', tick));
  (scene.tweens as unknown as { getDelta(): number }).getDelta = () => delta;
}
