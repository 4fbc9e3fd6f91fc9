// What the states on perimeter and area play.
export { insideFigures, roundFigures } from './counting';
export { formulas } from './formulas';
