// The activities of the games on groups and arrays, loaded together when the first of them opens.
export { arrays } from './arrays';
export { eggs } from './eggs';
export { plates } from './plates';
export { sides } from './sides';
export { tanks } from './tanks';
