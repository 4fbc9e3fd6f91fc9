// All that the games on groups and arrays play, fetched together when the first of them opens.
import { inTurn } from '../activity';
import { sides } from './sides';

export { arrays } from './arrays';
export { eggs } from './eggs';
export { plates } from './plates';
export { tanks } from './tanks';
export { sides };

const blocks = sides('block', 'farm');
const rows = sides('row', 'farm');
/** Beds that are planted at once, then by rows. */
export const blocksThenRows = inTurn(blocks, blocks, blocks, rows, rows, rows);

const columns = sides('column', 'greenhouse');
const lines = sides('row', 'greenhouse');
export const rowsAndColumns = inTurn(lines, columns, lines, columns, lines, columns);
