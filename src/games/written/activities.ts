// All that the written methods play, fetched together when the first of them opens.
export { division } from './division';
export { multiplication } from './multiplication';
