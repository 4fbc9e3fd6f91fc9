// Equations with one unknown: its value, and the expressions that give it.
type Operation = '+' | '−' | '×' | '÷';

/** Three numbers in the order in which they are read, with the signs between them. One number is unknown and has a letter. */
export interface Equation {
  numbers: readonly [number, number, number];
  signs: readonly ['=', Operation] | readonly [Operation, '='];
  /** The index of the unknown number. */
  unknown: 0 | 1 | 2;
  letter: string;
}

export interface Expression {
  left: number;
  sign: Operation;
  right: number;
}

export const evaluate = ({ left, sign, right }: Expression) =>
  ({ '+': left + right, '−': left - right, '×': left * right, '÷': left / right })[sign];

export const textOf = ({ left, sign, right }: Expression) => `${left} ${sign} ${right}`;

export const answerOf = ({ numbers, unknown }: Equation) => numbers[unknown];

const operationOf = ({ signs }: Equation) => signs.find(sign => sign !== '=') as Operation;

/** Returns the index of the number that the two others make together: 12 in 12 = 5 + a and in 12 − a = 7. */
export function wholeOf({ signs }: Equation): 0 | 1 | 2 {
  if (signs[0] !== '=') return '+×'.includes(signs[0]) ? 2 : 0;
  return '+×'.includes(signs[1]) ? 0 : 1;
}

/** Returns the indices of the two numbers that make the whole. */
export const partsOf = (equation: Equation) => [0, 1, 2].filter(place => place !== wholeOf(equation));

/** Whether the equation is about equal groups, with × or ÷. */
export const hasGroups = (equation: Equation) => '×÷'.includes(operationOf(equation));

/** Returns the two known numbers, the whole first if it is one of them. */
function known(equation: Equation) {
  const { numbers, unknown } = equation;
  return [wholeOf(equation), ...partsOf(equation)].filter(place => place !== unknown).map(place => numbers[place]);
}

/** Returns the expression that gives the unknown: 12 − 5 for 12 = 5 + a. */
export function solutionOf(equation: Equation): Expression {
  const [left, right] = known(equation);
  const isWhole = equation.unknown === wholeOf(equation);
  if (hasGroups(equation)) return isWhole ? { left: right, sign: '×', right: left } : { left, sign: '÷', right };
  return { left, sign: isWhole ? '+' : '−', right };
}

/** Returns three expressions. Only the first one gives the unknown. */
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
