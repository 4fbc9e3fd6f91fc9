// The families of games: what the pack builder draws and speaks, and what the games may name.
import { pictures as countingPictures } from '../src/games/counting/pictures';
import { words as countingWords } from '../src/games/counting/words';
import { shared } from './shared/pictures';

export const families = {
  shared: { pictures: shared, words: {} },
  counting: { pictures: countingPictures, words: countingWords },
};
