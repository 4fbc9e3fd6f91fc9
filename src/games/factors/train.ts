// A train that grows wagon by wagon. All its wagons have the same number of windows, and each shows how many there are so far.
import { PALETTE } from '../../colours';
import { rejoice } from '../../widgets/stage/joy';
import { enliven } from '../../widgets/stage/life';
import { sound } from '../../widgets/stage/sounds';
import type { Spot, Stage, Thing } from '../../widgets/stage/stage';

const COATS = [
  { fill: PALETTE.blue, rim: PALETTE.bar },
  { fill: PALETTE.sun, rim: PALETTE.sunDark },
  { fill: 0xf287b4, rim: PALETTE.plusDark },
  { fill: 0x9bdc6b, rim: 0x5fa638 },
];
const RIDERS = ['rider-girl', 'rider-panda', 'rider-boy', 'rider-robot'] as const;
const RAIL = PALETTE.lockedDark;
/** The place and greatest height of a window, as fractions of a wagon's height. A narrow window is lower. */
const WINDOW = { y: -0.22, height: 0.36 };
/** The greatest size of a rider, as a fraction of a wagon's height. Large riders look out over the roof. */
const RIDER = 0.6;

interface TrainLook {
  /** The width of one window with its wall. */
  unit: number;
  height: number;
  coat: number;
  /** The number that the child has to find. No wagon shows it. */
  secret?: number;
}

export class Train {
  /** The wagon that the child takes. It is under the last wagon, which stays and keeps its number in sight. */
  readonly hand: Thing;
  /** A pale wagon that shows where the next one will stand. */
  readonly gap: ReturnType<Train['wagon']>;
  private readonly engine: Thing;
  private readonly wagons: ReturnType<Train['wagon']>[] = [];

  constructor(
    private readonly stage: Stage<'factors'>,
    /** The middle of the first wagon's left end. */
    private readonly start: Spot,
    readonly windows: number,
    private readonly look: TrainLook,
  ) {
    const { x, y } = start;
    const { height } = look;
    stage.rect(480, y + height * 0.56, 960, 6, RAIL);
    const engine = stage.part(x - height * 0.49, y + height * 0.1);
    // The coupling.
    engine.rect(height * 0.46, height * 0.21, height * 0.16, height * 0.05, PALETTE.ink);
    engine.picture('engine', 0, 0, height * 1.08);
    this.engine = engine.box.setSize(height, height);
    this.gap = this.wagon().setAlpha(0.35).setName(`place for ${windows}`);
    this.wagons.push(this.wagon(windows));
    this.hand = this.wagon(windows).setName(`wagon of ${windows}`);
    this.stand(false);
  }

  get length() {
    return this.windows * this.wagons.length;
  }

  private wagon(count?: number, secret = this.look.secret) {
    const { windows, stage, look } = this;
    const { unit, height, coat } = look;
    const width = windows * unit;
    const on = stage.part();
    for (const side of [-1, 1]) on.disc(side * (width / 2 - height * 0.2), height * 0.42, height * 0.12, PALETTE.ink);
    const { fill, rim } = COATS[coat];
    on.rect(0, -height * 0.06, width - 4, height * 0.8, fill, 8).setStrokeStyle(3, rim);
    for (let i = 0; i < windows; i++) {
      const x = (i + 0.5) * unit - width / 2;
      const high = Math.min(WINDOW.height * height, unit * 1.2);
      on.rect(x, WINDOW.y * height, Math.min(unit * 0.8, 56), high, PALETTE.paper, 5);
    }
    // The number on the first wagon is known from the task, even if it is the secret one.
    if (count && (count === windows || count !== secret)) {
      const right = width / 2 - Math.max(8, unit * 0.5 - 16);
      on.text(right, height * 0.18, count, Math.min(42, height * 0.38)).setOrigin(1, 0.5);
    }
    return on.box.setSize(width, height);
  }

  /** Puts all wagons in their places. `grows` tells whether another one can be added. */
  stand(grows: boolean) {
    const { start, windows, wagons, gap, hand, look } = this;
    const width = windows * look.unit;
    const put = (wagon: Thing, i: number) => wagon.setPosition(start.x + width * (i + 0.5), start.y);
    for (const [i, wagon] of wagons.entries()) put(wagon, i);
    put(gap, wagons.length).setVisible(grows);
    put(hand, wagons.length - 1).setVisible(grows);
  }

  grow() {
    sound('snap');
    this.wagons.push(this.wagon(this.length + this.windows));
    this.stand(false);
  }

  /** Writes the secret number on the last wagon too. */
  reveal() {
    const { length, wagons } = this;
    wagons.pop()!.destroy();
    wagons.push(this.wagon(length, 0));
    this.stand(false);
  }

  /**
   * Lets this many people get in, while the engine puffs. Foxes sit in the seats that stay empty: nobody has told them that the
   * train is too long.
   */
  async depart(people: number) {
    const { stage, windows, wagons, engine } = this;
    const { unit, height, coat } = this.look;
    // Small trains are close together. Each has riders of one kind, and no smoke, which would cover the next train.
    const isSmall = height < 100;
    const size = Math.min(unit, RIDER * height);
    for (const puff of isSmall ? [] : [0, 1, 2]) {
      const smoke = stage.disc(engine.x - 0.16 * height, engine.y - 0.5 * height, 0.15 * height, PALETTE.paper);
      enliven(smoke, 'rises', 900 * puff);
    }
    sound('spin');
    for (const [i, wagon] of wagons.entries()) {
      for (let window = 0; window < windows; window++) {
        const seat = i * windows + window;
        const rider = seat < people ? RIDERS[(isSmall ? coat : seat) % RIDERS.length] : 'rider-fox';
        wagon.add(stage.picture(rider, (window + 0.5 - windows / 2) * unit, WINDOW.y * height - 0.1 * size, size));
      }
    }
    rejoice(stage, [engine, ...wagons], 0.12 * height);
    await stage.pause(1900);
  }
}

/** Lets the child add a wagon to one of the trains. Returns that train. */
export async function addWagon(stage: Stage, trains: readonly Train[]): Promise<Train> {
  for (const train of trains) train.stand(true);
  const hands = trains.map(({ hand }) => hand);
  const { thing } = await stage.move({ tap: hands, drag: hands, to: trains.map(({ gap }) => gap) }, () => ({
    thing: hands[0],
    to: trains[0].gap,
  }));
  for (const train of trains) train.stand(false);
  const train = trains[hands.indexOf(thing)];
  train.grow();
  return train;
}
