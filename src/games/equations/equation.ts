// Equations with one unknown, and what follows from them, without any drawing: its value, and the expressions for it.
type Operation = '+' | '−' | '×' | '÷';

/** Three numbers as they are read, with the signs between them; one of them goes by a letter. */
export interface Equation {
  numbers: readonly [number, number, number];
  signs: readonly ['=', Operation] | readonly [Operation, '='];
  /** The place of the unknown. */
  unknown: 0 | 1 | 2;
  letter: string;
}

export interface Expression {
  left: number;
  sign: Operation;
  right: number;
}

export const reckon = ({ left, sign, right }: Expression) =>
  ({ '+': left + right, '−': left - right, '×': left * right, '÷': left / right })[sign];

export const write = ({ left, sign, right }: Expression) => `${left} ${sign} ${right}`;

export const answerOf = ({ numbers, unknown }: Equation) => numbers[unknown];

const operationOf = ({ signs }: Equation) => signs.find(sign => sign !== '=') as Operation;

/** The place of the number that the two others make together: 12 in 12 = 5 + a and in 12 − a = 7. */
export function wholeOf({ signs }: Equation): 0 | 1 | 2 {
  if (signs[0] !== '=') return '+×'.includes(signs[0]) ? 2 : 0;
  return '+×'.includes(signs[1]) ? 0 : 1;
}

/** The places of the two numbers that make the whole. */
export const partsOf = (equation: Equation) => [0, 1, 2].filter(place => place !== wholeOf(equation));

/** Do the fish come in equal groups? */
export const hasGroups = (equation: Equation) => '×÷'.includes(operationOf(equation));

/** The two numbers that are known, the whole first if it is one of them. */
function known(equation: Equation) {
  const { numbers, unknown } = equation;
  return [wholeOf(equation), ...partsOf(equation)].filter(place => place !== unknown).map(place => numbers[place]);
}

/** The expression that gives the unknown: for 12 = 5 + a it is 12 − 5. */
export function solutionOf(equation: Equation): Expression {
  const [left, right] = known(equation);
  const isWhole = equation.unknown === wholeOf(equation);
  if (hasGroups(equation)) return isWhole ? { left: right, sign: '×', right: left } : { left, sign: '÷', right };
  return { left, sign: isWhole ? '+' : '−', right };
}

/** Three expressions; only the first gives the unknown. */
export function optionsOf(equation: Equation): Expression[] {
  const right = solutionOf(equation);
  const [one, other] = known(equation);
  const answer = answerOf(equation);
  const wrong: Record<Operation, Expression[]> = {
    '+': [
      { left: one, sign: '−', right: other },
      { left: other, sign: '−', right: one },
    ],
    '−': [
      { left: one, sign: '+', right: other },
      { left: other, sign: '−', right: one },
    ],
    '×': [
      { left: right.left, sign: '÷', right: answer },
      { left: answer, sign: '×', right: right.left },
    ],
    '÷': [
      { left: one, sign: '×', right: other },
      { left: other, sign: '÷', right: one },
    ],
  };
  return [right, ...wrong[right.sign]];
}
