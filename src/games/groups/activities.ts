// All that the games on groups and arrays play, fetched together when the first of them opens.
export { arrays } from './arrays';
export { eggs } from './eggs';
export { plates } from './plates';
export { sides } from './sides';
export { tanks } from './tanks';
