// The activities of the games on written methods, loaded together when the first of them opens.
export { division } from './division';
export { multiplication } from './multiplication';
