// All that the games on length play, fetched together when the first of them opens.
export { comparing, larger, position } from './eye';
export { inOrder } from './order';
export { tape, toMetres, toMetresInWorkshop } from './tape';
export { units } from './units';
