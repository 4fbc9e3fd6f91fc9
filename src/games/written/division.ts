// Long division: coins are shared among children, the tens first, and each step is written down beside it.
import { PALETTE } from '../../colours';
import { byEdges, SCREEN } from '../../widgets/stage/screen';
import type { Stage } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { type Digit, digitsOf, Paper } from './paper';
import { Sharing } from './sharing';

interface Division {
  dividend: number;
  divisor: 2 | 3 | 4;
}

/** The divisions of the game. Each leaves one ten when the tens are shared, and some ones at the end. */
export const DIVISIONS: readonly Division[] = [
  { dividend: 99, divisor: 4 },
  { dividend: 54, divisor: 4 },
  { dividend: 76, divisor: 3 },
  { dividend: 47, divisor: 3 },
  { dividend: 55, divisor: 2 },
  { dividend: 73, divisor: 2 },
];

/** Columns of the paper: the divisor before the bracket, then tens and ones. */
const [DIVISOR, TENS, ONES] = [0, 1, 2];

/** The rules for two digits side by side. */
const TURNS = { turns: true } as const;

/** Returns the digits that the child writes in each step. */
export function stepsOf({ dividend, divisor }: Division) {
  const [tens, ones] = [Math.floor(dividend / 10), dividend % 10];
  const tensEach = Math.floor(tens / divisor);
  const tensLeft = tens - tensEach * divisor;
  const rest = 10 * tensLeft + ones;
  const onesEach = Math.floor(rest / divisor);
  const one = (digit: number, row: number, column: number): Digit[] => [{ digit, row, column }];
  return {
    tensEach: one(tensEach, 0, TENS),
    tensShared: one(tensEach * divisor, 2, TENS),
    tensLeft: one(tensLeft, 3, TENS),
    onesDown: one(ones, 3, ONES),
    onesEach: one(onesEach, 0, ONES),
    onesShared: digitsOf(onesEach * divisor, 4, ONES),
    onesLeft: one(rest - onesEach * divisor, 5, ONES),
  };
}

/** The colours of the chalk board. */
const BOARD = { fill: 0x2c4a48, frame: PALETTE.woodDark };

function layPaper(stage: Stage, { dividend, divisor }: Division) {
  const { x: middle, y: high, width, height } = byEdges({ left: 628, top: 56, low: SCREEN.pad });
  stage.rect(middle, high, width - 6, height - 6, BOARD.fill, 14).setStrokeStyle(6, BOARD.frame);
  const chalk = stage.part();
  chalk.look = { ...stage.look, ink: PALETTE.paper };
  const paper = new Paper(stage, { x: 716, y: 93 }, chalk);
  paper.print([...digitsOf(divisor, 1, DIVISOR), ...digitsOf(dividend, 1, ONES)]);
  paper.under(0, TENS, ONES);
  const { x, y } = paper.at({ row: 1, column: TENS });
  chalk.line({ x: x - 35, y: y - 32 }, { x: x - 35, y: y + 32 }, PALETTE.paper, 4);
  return paper;
}

export const division: Activity<'written', Division> = {
  family: 'written',
  questions: DIVISIONS,

  async play(stage, question) {
    stage.ground('ice-stall');
    const paper = layPaper(stage, question);
    const coins = new Sharing(stage, question.dividend, question.divisor);
    const steps = stepsOf(question);
    /** Lights the coins of a step, and lets the child write their number. */
    const write = (step: keyof typeof steps, ...lit: Parameters<Sharing['light']>) => {
      stage.ask(step);
      coins.light(...lit);
      return paper.write(steps[step], TURNS);
    };

    stage.ask('shareTens');
    await coins.share(10);
    await write('tensEach', 10, 0);
    await write('tensShared', 10, 'shared');
    paper.sign({ row: 2, column: 0.3 }, '−');
    paper.under(2, TENS, TENS);
    await write('tensLeft', 10, 'left');

    stage.ask('changeTen');
    await coins.change();
    paper.down(ONES, 1, 3);
    await write('onesDown', 1, 'old');

    stage.ask('shareOnes');
    await coins.share(1);
    await write('onesEach', 1, 0);
    await write('onesShared', 1, 'shared');
    paper.sign({ row: 4, column: 0.3 }, '−');
    paper.under(4, TENS, ONES);
    stage.ask('onesLeft');
    coins.light(1, 'left');
    await paper.write(steps.onesLeft, TURNS, typed => stage.solve(typed));
    coins.light();
    coins.treat();
  },
};
