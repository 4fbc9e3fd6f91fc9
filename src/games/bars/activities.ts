// The activities of the games with bars and pieces, loaded together when the first of them opens.
export { compare } from './compare';
export { equalPair } from './equal';
export { mixedNumber } from './mixed';
export { joinPieces, takePieces } from './pieces';
export { shaded } from './shaded';
export { joinLike, joinUnlike, takeLike, takeUnlike } from './sums';
