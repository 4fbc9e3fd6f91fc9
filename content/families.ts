// The pictures, words and further keys of all families, for the pack builder and for the types of the games.
import { shared } from '../drawing/shared/pictures';
import { pictures as algebraPictures } from '../src/games/algebra/pictures';
import { words as algebraWords } from '../src/games/algebra/words';
import { keys as anglesKeys } from '../src/games/angles/keys';
import { pictures as anglesPictures } from '../src/games/angles/pictures';
import { words as anglesWords } from '../src/games/angles/words';
import { keys as areaKeys } from '../src/games/area/keys';
import { pictures as areaPictures } from '../src/games/area/pictures';
import { words as areaWords } from '../src/games/area/words';
import { pictures as barsPictures } from '../src/games/bars/pictures';
import { words as barsWords } from '../src/games/bars/words';
import { pictures as capacityPictures } from '../src/games/capacity/pictures';
import { words as capacityWords } from '../src/games/capacity/words';
import { keys as coinsKeys } from '../src/games/coins/keys';
import { pictures as coinsPictures } from '../src/games/coins/pictures';
import { words as coinsWords } from '../src/games/coins/words';
import { keys as comparingKeys } from '../src/games/comparing/keys';
import { pictures as comparingPictures } from '../src/games/comparing/pictures';
import { words as comparingWords } from '../src/games/comparing/words';
import { keys as countingKeys } from '../src/games/counting/keys';
import { pictures as countingPictures } from '../src/games/counting/pictures';
import { words as countingWords } from '../src/games/counting/words';
import { pictures as dataPictures } from '../src/games/data/pictures';
import { words as dataWords } from '../src/games/data/words';
import { keys as decimalsKeys } from '../src/games/decimals/keys';
import { pictures as decimalsPictures } from '../src/games/decimals/pictures';
import { words as decimalsWords } from '../src/games/decimals/words';
import { pictures as equationsPictures } from '../src/games/equations/pictures';
import { words as equationsWords } from '../src/games/equations/words';
import { pictures as expressionsPictures } from '../src/games/expressions/pictures';
import { words as expressionsWords } from '../src/games/expressions/words';
import { pictures as factorsPictures } from '../src/games/factors/pictures';
import { words as factorsWords } from '../src/games/factors/words';
import { keys as fractionsKeys } from '../src/games/fractions/keys';
import { pictures as fractionsPictures } from '../src/games/fractions/pictures';
import { words as fractionsWords } from '../src/games/fractions/words';
import { pictures as frogPictures } from '../src/games/frog/pictures';
import { words as frogWords } from '../src/games/frog/words';
import { keys as groupsKeys } from '../src/games/groups/keys';
import { pictures as groupsPictures } from '../src/games/groups/pictures';
import { words as groupsWords } from '../src/games/groups/words';
import { pictures as integersPictures } from '../src/games/integers/pictures';
import { words as integersWords } from '../src/games/integers/words';
import { pictures as lengthPictures } from '../src/games/length/pictures';
import { words as lengthWords } from '../src/games/length/words';
import { pictures as linesPictures } from '../src/games/lines/pictures';
import { words as linesWords } from '../src/games/lines/words';
import { pictures as lockersPictures } from '../src/games/lockers/pictures';
import { words as lockersWords } from '../src/games/lockers/words';
import { pictures as mapsPictures } from '../src/games/maps/pictures';
import { words as mapsWords } from '../src/games/maps/words';
import { pictures as marketPictures } from '../src/games/market/pictures';
import { words as marketWords } from '../src/games/market/words';
import { pictures as patternsPictures } from '../src/games/patterns/pictures';
import { words as patternsWords } from '../src/games/patterns/words';
import { pictures as powersPictures } from '../src/games/powers/pictures';
import { words as powersWords } from '../src/games/powers/words';
import { pictures as puzzlesPictures } from '../src/games/puzzles/pictures';
import { words as puzzlesWords } from '../src/games/puzzles/words';
import { pictures as rabbitsPictures } from '../src/games/rabbits/pictures';
import { words as rabbitsWords } from '../src/games/rabbits/words';
import { pictures as ratioPictures } from '../src/games/ratio/pictures';
import { words as ratioWords } from '../src/games/ratio/words';
import { pictures as regionsPictures } from '../src/games/regions/pictures';
import { words as regionsWords } from '../src/games/regions/words';
import { pictures as riverPictures } from '../src/games/river/pictures';
import { words as riverWords } from '../src/games/river/words';
import { pictures as rodsPictures } from '../src/games/rods/pictures';
import { words as rodsWords } from '../src/games/rods/words';
import { keys as shapesKeys } from '../src/games/shapes/keys';
import { pictures as shapesPictures } from '../src/games/shapes/pictures';
import { words as shapesWords } from '../src/games/shapes/words';
import { pictures as solidsPictures } from '../src/games/solids/pictures';
import { words as solidsWords } from '../src/games/solids/words';
import { pictures as symmetryPictures } from '../src/games/symmetry/pictures';
import { words as symmetryWords } from '../src/games/symmetry/words';
import { pictures as tangramPictures } from '../src/games/tangram/pictures';
import { words as tangramWords } from '../src/games/tangram/words';
import { keys as timeKeys } from '../src/games/time/keys';
import { pictures as timePictures } from '../src/games/time/pictures';
import { words as timeWords } from '../src/games/time/words';
import { pictures as trianglesPictures } from '../src/games/triangles/pictures';
import { words as trianglesWords } from '../src/games/triangles/words';
import { keys as waysKeys } from '../src/games/ways/keys';
import { pictures as waysPictures } from '../src/games/ways/pictures';
import { words as waysWords } from '../src/games/ways/words';
import { pictures as weightPictures } from '../src/games/weight/pictures';
import { words as weightWords } from '../src/games/weight/words';
import { pictures as writtenPictures } from '../src/games/written/pictures';
import { words as writtenWords } from '../src/games/written/words';
import { keys as menuKeys } from './menus/keys';
import { menus } from './menus/pictures';

export const families = {
  shared: { pictures: shared, words: {} },
  menus: { pictures: menus, words: {}, keys: menuKeys },
  algebra: { pictures: algebraPictures, words: algebraWords },
  angles: { pictures: anglesPictures, words: anglesWords, keys: anglesKeys },
  area: { pictures: areaPictures, words: areaWords, keys: areaKeys },
  bars: { pictures: barsPictures, words: barsWords },
  capacity: { pictures: capacityPictures, words: capacityWords },
  coins: { pictures: coinsPictures, words: coinsWords, keys: coinsKeys },
  comparing: { pictures: comparingPictures, words: comparingWords, keys: comparingKeys },
  counting: { pictures: countingPictures, words: countingWords, keys: countingKeys },
  data: { pictures: dataPictures, words: dataWords },
  decimals: { pictures: decimalsPictures, words: decimalsWords, keys: decimalsKeys },
  equations: { pictures: equationsPictures, words: equationsWords },
  expressions: { pictures: expressionsPictures, words: expressionsWords },
  factors: { pictures: factorsPictures, words: factorsWords },
  fractions: { pictures: fractionsPictures, words: fractionsWords, keys: fractionsKeys },
  frog: { pictures: frogPictures, words: frogWords },
  groups: { pictures: groupsPictures, words: groupsWords, keys: groupsKeys },
  integers: { pictures: integersPictures, words: integersWords },
  length: { pictures: lengthPictures, words: lengthWords },
  lines: { pictures: linesPictures, words: linesWords },
  lockers: { pictures: lockersPictures, words: lockersWords },
  maps: { pictures: mapsPictures, words: mapsWords },
  market: { pictures: marketPictures, words: marketWords },
  patterns: { pictures: patternsPictures, words: patternsWords },
  powers: { pictures: powersPictures, words: powersWords },
  puzzles: { pictures: puzzlesPictures, words: puzzlesWords },
  rabbits: { pictures: rabbitsPictures, words: rabbitsWords },
  ratio: { pictures: ratioPictures, words: ratioWords },
  regions: { pictures: regionsPictures, words: regionsWords },
  river: { pictures: riverPictures, words: riverWords },
  rods: { pictures: rodsPictures, words: rodsWords },
  shapes: { pictures: shapesPictures, words: shapesWords, keys: shapesKeys },
  solids: { pictures: solidsPictures, words: solidsWords },
  symmetry: { pictures: symmetryPictures, words: symmetryWords },
  tangram: { pictures: tangramPictures, words: tangramWords },
  time: { pictures: timePictures, words: timeWords, keys: timeKeys },
  triangles: { pictures: trianglesPictures, words: trianglesWords },
  ways: { pictures: waysPictures, words: waysWords, keys: waysKeys },
  weight: { pictures: weightPictures, words: weightWords },
  written: { pictures: writtenPictures, words: writtenWords },
};

type All = typeof families;
declare module '../src/app/pictures' {
  interface Families extends All {}
}
