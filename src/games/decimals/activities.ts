// What the games on decimals play.
export { decimalBoard, hundredths } from './hundredths';
