// All that the games with bars and pieces play, fetched together when the first of them opens.
export { compare } from './compare';
export { equalPair } from './equal';
export { mixedNumber } from './mixed';
export { joinPieces, takePieces } from './pieces';
export { shaded } from './shaded';
export { joinLike, joinUnlike, takeLike, takeUnlike } from './sums';
