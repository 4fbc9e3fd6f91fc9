// The end of a practice game: praise, and the ways on. In grades 1 to 5 every game has an end state of its own, grades 6 to 8
// share one.
import { session } from '../app/session';
import { type StartData, State } from '../app/state';
import { gameOf, games, gamesIn, type Listed } from '../catalogue';
import type { DomainScreen, Game, PracticeGame } from '../catalogue/game';
import { PALETTE } from '../colours';
import { logConnection } from '../records';
import { Friend } from '../widgets/friends/friend';
import { type FriendName, GRADE_FRIENDS } from '../widgets/friends/kinds';
import { withBar } from '../widgets/stage/patience';
import { sound } from '../widgets/stage/sounds';
import { NOBODY, Stage } from '../widgets/stage/stage';
import type { PictureName } from '../widgets/stage/surface';
import { pressable } from '../widgets/stage/touch';
import { startGame } from './demo';
import { lastMenu, menuOf } from './menu';

const PAPERS = 24;
const PAPER = [PALETTE.sun, PALETTE.plus, PALETTE.go, PALETTE.bar];

abstract class End<Start extends StartData = StartData> extends State<Start> {
  /** Shows the buttons for home, the same game and the next one. The last one repeats the game if none follows. */
  protected show(home: string, game?: Game, next?: Listed) {
    const stage = new Stage(this, 'shared', NOBODY);
    const grade = Number.parseInt(String(session.gradeSelected), 10) || 1;
    stage.ground(`land-${grade}` as PictureName);
    this.celebrate(stage, GRADE_FRIENDS[grade - 1]);
    const goHome = () => this.go(home);
    const ways: [PictureName, () => void][] = [['home', goHome]];
    if (game) {
      const again = () => this.go(game.levels[0].state);
      ways.push(['again', again]);
      const leads = game.levels.at(-1)!.leadsTo !== false;
      if (leads) ways.push(['next', next ? () => void withBar(this, startGame(this, next)) : again]);
    }
    for (const [i, [picture, go]] of ways.entries()) {
      pressable(stage.picture(picture, 480 + 160 * (i - (ways.length - 1) / 2), 440), go);
    }
    this.onBack(goHome);
    sound('right');
  }

  /** Lets the friend of the grade fire a party popper. Its paper rains down as long as the screen is open. */
  private celebrate(stage: Stage, name: FriendName) {
    for (let i = 0; i < PAPERS; i++) {
      const paper = stage.rect((960 * (i + 0.5)) / PAPERS, -20, 14, 20, PAPER[i % PAPER.length], 3);
      const duration = 3200 + 400 * (i % 5);
      this.tweens.add({ targets: paper, y: 560, angle: 540, duration, delay: (i * 700) % 3100, repeat: -1 });
    }
    void new Friend(stage, name, { x: 480, y: 374 }, 340).wave(stage.picture('party', 480, 220), 150);
  }
}

export class PracticeEnd extends End {
  constructor(private readonly game_: PracticeGame) {
    super(game_.end);
  }

  protected open() {
    this.show(menuOf(this.game_), this.game_, nextOf(this.game_));
  }
}

export class OlderEnd extends End {
  constructor(
    name: string,
    private readonly game_: Game,
  ) {
    super(name);
  }

  protected open() {
    this.show(menuOf(this.game_), this.game_);
  }
}

/** The data for the shared end state: the game's telemetry id and its strand. */
export interface Finished extends StartData {
  gameID?: string;
  microConcepts?: string;
}

export class Score extends End<Finished> {
  constructor() {
    super('score');
  }

  protected open({ gameID, microConcepts }: Finished) {
    this.events.once('shutdown', logConnection());
    const game = games.find(({ id, levels }) => id === gameID && levels[0].activity);
    const alike = games.find(other => other.frame === 'senior' && other.strand === microConcepts) ?? game;
    const home = alike ? menuOf(alike) : lastMenu();
    this.show(home, game, game && nextOf(game));
  }
}

/** Returns the game that this one leads to, or else the next one in its menu. The first follows the last. */
function nextOf(game: Game): Listed | undefined {
  const other = gameOf(game.levels.at(-1)!.leadsTo || '');
  if (other) return { game: other, place: other.places![0] };
  const tiles = gamesIn(menuOf(game) as DomainScreen);
  const next = tiles[(tiles.findIndex(tile => tile.game === game) + 1) % tiles.length];
  return next?.game === game ? undefined : next;
}
