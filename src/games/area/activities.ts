// The activities of the games on perimeter and area, loaded together when the first of them opens.
export { insideFigures, roundFigures } from './counting';
export { formulas } from './formulas';
