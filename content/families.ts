// The families of games: what the pack builder draws and speaks, and what the games may name.
import { pictures as algebraPictures } from '../src/games/algebra/pictures';
import { words as algebraWords } from '../src/games/algebra/words';
import { keys as countingKeys } from '../src/games/counting/keys';
import { pictures as countingPictures } from '../src/games/counting/pictures';
import { words as countingWords } from '../src/games/counting/words';
import { keys as menuKeys } from './menus/keys';
import { menus } from './menus/pictures';
import { shared } from './shared/pictures';

export const families = {
  shared: { pictures: shared, words: {} },
  menus: { pictures: menus, words: {}, keys: menuKeys },
  algebra: { pictures: algebraPictures, words: algebraWords },
  counting: { pictures: countingPictures, words: countingWords, keys: countingKeys },
};
