// The activities of the games on terms and expressions, loaded together when the first of them opens.
export { baskets } from './baskets';
export { cannons } from './cannons';
export { maze } from './maze';
export { memory } from './memory';
export { triangles } from './triangles';
