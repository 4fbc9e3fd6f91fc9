// Loading states of grades 6 to 8. Each leads to one game, which loads itself behind its own bar. No menu opens them; a page around
// the app starts these games by them.
import { landscapeScreen } from '../app/canvas';
import { State } from '../app/state';
import { gameOf } from '../catalogue';
import type { SeniorGame } from '../catalogue/game';
import type { StateName } from '../catalogue/rows';
import { practiceRecords } from '../records';
import type { Handover } from './level';
import { Run, roundsOfGame, STAR } from './run';

export const LOADERS = {
  preloader_GMS_03_G6: 'GMS_03_G6level1',
  preloader_fm_1: 'NS_FM_1_G6level1',
  preloader_nsf_4: 'NSF_4_G6level1',
  preloader_nsf_9b: 'NSF_9B_G6level1',
} as const satisfies Record<string, StateName>;

export class Loader extends State {
  constructor(
    name: string,
    private readonly state: StateName,
  ) {
    super(name);
  }

  protected open() {
    landscapeScreen();
    const game = gameOf(this.state) as SeniorGame;
    const before = game.levels.slice(
      0,
      game.levels.findIndex(({ state }) => state === this.state),
    );
    this.go(this.state, before.length ? this.skip(game, roundsOfGame({ ...game, levels: before })) : {});
  }

  /** Begins a game in its middle: the stars of the questions before stay open. */
  private skip(game: SeniorGame, questions: number): Handover {
    practiceRecords.seniors.begin(game.id, game.levels[0].state);
    return { run: new Run(game, Array(questions).fill(STAR.open)) };
  }
}
