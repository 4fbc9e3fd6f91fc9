// The base of every screen and level: a sharp picture, a steady clock, one way out.
import * as Phaser from 'phaser';

export const LANDSCAPE = { width: 960, height: 540 };
export const PORTRAIT = { width: 540, height: 960 };
type World = typeof LANDSCAPE;

/** What a state is started with. */
export type Given = object;

/** From a screen's opening until the child leaves it. Who comes back begins another one. */
interface Stay {
  isOver: boolean;
}

export abstract class State<Start extends Given = Given> extends Phaser.Scene {
  /** What takes its time looks here whether it is still wanted. */
  stay: Stay = { isOver: false };
  private given = {} as Start;

  constructor(
    name: string,
    readonly world: World = LANDSCAPE,
  ) {
    super(name);
  }

  /** Builds the screen. */
  protected abstract open(given: Start): void | Promise<void>;

  init(given: Start) {
    this.given = given;
    this.stay = { isOver: false };
  }

  create() {
    steadyTweens(this);
    // A child's finger is never quite still.
    this.input.dragDistanceThreshold = 6;
    const sharpen = () => sharp(this, this.world);
    sharpen();
    this.scale.on('resize', sharpen);
    const end = () => {
      this.stay.isOver = true;
      this.scale.off('resize', sharpen);
      this.events.off('shutdown', end).off('destroy', end);
    };
    this.events.on('shutdown', end).on('destroy', end);
    void this.open(this.given);
  }

  /** Whether another state follows or the app closes. */
  get isLeft() {
    return this.stay.isOver;
  }

  /** Waits for something from outside. What comes after the child has left is forgotten, also a failure. */
  protected here<T>(awaited: Promise<T>): Promise<T> {
    const { stay } = this;
    return new Promise((done, fail) => {
      awaited.then(
        value => stay.isOver || done(value),
        reason => stay.isOver || fail(reason),
      );
    });
  }

  /** The only way to another state: two starts in one frame would leave two running. */
  go(state: string, given: Given = {}) {
    if (this.isLeft) return;
    this.stay.isOver = true;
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
