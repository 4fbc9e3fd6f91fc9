// The end of a game that keeps no score: a praise, and the ways on. Every practice game has it under its own name, grades 6 to 8 share it.
import { session } from '../app/session';
import { type Given, State } from '../app/state';
import type { Game, PracticeGame } from '../catalogue/game';
import { games } from '../catalogue/index';
import { device } from '../device';
import { type PictureName, Surface } from '../widgets/surface';
import { menuOf } from './menu';
import { play } from './sounds';
import { reachable } from './touch';

/** Home, the next game and the same game again. */
abstract class End<Start extends Given = Given> extends State<Start> {
  protected show(game: Game | undefined, home: string) {
    const surface = new Surface(this);
    surface.ground('meadow');
    surface.picture('score-board', 480, 210);
    const smile = surface.picture('party', 480, 230, 130);
    this.tweens.add({
      targets: smile,
      scale: smile.scale * 1.12,
      duration: 500,
      yoyo: true,
      repeat: 3,
      ease: 'Sine.easeInOut',
    });
    const first = game && startOf(game);
    const next = game && nextOf(game);
    const ways: [PictureName, string | undefined][] = [
      ['home', home],
      ['again', first],
      ['next', next ? startOf(next) : home],
    ];
    for (const [i, [picture, state]] of ways.filter(([, state]) => state).entries()) {
      reachable(surface.picture(picture, 320 + 160 * i, 440)).on('pointerdown', () => {
        play('click');
        this.go(state ?? home);
      });
    }
    this.events.once(
      'shutdown',
      device.onBack(() => this.go(home)),
    );
    play('right');
  }
}

export class PracticeEnd extends End {
  constructor(private readonly game_: PracticeGame) {
    super(game_.end);
  }

  protected open() {
    this.show(this.game_, menuOf(this.game_));
  }
}

/** The game's telemetry id and its strand. */
export interface Finished extends Given {
  gameID?: string;
  microConcepts?: string;
}

export class Score extends End<Finished> {
  constructor() {
    super('score');
  }

  protected open({ gameID, microConcepts }: Finished) {
    const game = games.find(({ id, levels }) => id === gameID && levels[0].activity);
    this.show(game, menuOfStrand(microConcepts) ?? (game ? menuOf(game) : session.menu || 'mainScreen'));
  }
}

/** "AlgebraG7" belongs to the menu `grade7Algebra`; without a grade it is grade 6. */
export function menuOfStrand(strand = ''): string | undefined {
  const [, name, grade = '6'] = strand.match(/^(Number Systems|Algebra|Geometry)(?:G([78]))?$/) ?? [];
  return name && `grade${grade}${name.replace(' ', '')}`;
}

const startOf = (game: Game) => game.levels[0].state;

/** The game that follows in the same menu; after the last one the first. */
function nextOf(game: Game): Game | undefined {
  const menu = menuOf(game);
  const there = games.filter(
    ({ levels, places }) => levels[0].activity && places?.some(place => place.screen === menu),
  );
  const next = there[(there.indexOf(game) + 1) % there.length];
  return next === game ? undefined : next;
}
