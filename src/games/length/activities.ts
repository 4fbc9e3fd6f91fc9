// The activities of the games on length, loaded together when the first of them opens.
export { comparing, larger, position } from './eye';
export { inOrder } from './order';
export { tape, toMetres, toMetresInWorkshop } from './tape';
export { units } from './units';
