// The keys by which programs made elsewhere know the pictures of the menus.

/** The looks of a game's icon in the order of its frames. */
const LOOKS = ['spot-play', 'spot-replay', 'spot-done', 'spot-locked'];
/** The concept screens whose games have icons with a key, and which of them. */
const GAMES = {
  numbersense1: [1, 2],
  numberoperation1: [1, 2],
  numberoperation3: [1, 2, 3, 5],
  numberoperation4: [2, 3, 4],
};
const icons = Object.entries(GAMES).flatMap(([concept, games]) =>
  games.flatMap(game => LOOKS.map((look, i) => [`${concept}_${game}/${i}`, look])),
);

export const keys: Record<string, string> = {
  McBg: 'meadow',
  gameselectBg: 'meadow',
  gameModeBg: 'meadow',
  numberoperationText: 'board-operations',
  userProgressIcon: 'tile-bar-graph',
  timeIcon: 'concept-time',
  ...Object.fromEntries(icons),

  // The board at the end of a challenge with its two faces, and the hand that shows an example.
  scoreSceneBg: 'land-challenge',
  HomeBtn: 'home',
  replayBtn: 'again',
  star5: 'star-won',
  dot: 'star-missed',
  'emoji/0': 'friend-dragon-glad',
  'emoji/4': 'friend-dragon-sad',
  handanim: 'hand',

  // Tiles by the names of the games' screens.
  fractions1_1Screen: 'tile-equal-parts',
  fractions1_2AScreen: 'tile-equal-shapes',
  fractions1_2BScreen: 'tile-missing-half',
  fractions1_2CScreen: 'tile-flower-crayon',
  length2_4AScreen: 'tile-tape',
  length2_4BScreen: 'tile-tape-pieces',
  'game3.2AScreenShot': 'tile-balance',
  weight3_2BScreen: 'tile-balance-things',
  weight3_2CScreen: 'tile-balance-weights',
  weight3_2DScreen: 'tile-balance-read',
  weight3_3AScreen: 'tile-kilograms',
  weight3_3B1Screen: 'tile-kilograms-tap',
  weight3_3B2Screen: 'tile-grams',
  volumes4_1AScreen: 'tile-half-full',
  volumes4_1BScreen: 'tile-jug-order',
  volumes4_1CScreen: 'tile-jug-signs',
  volumes4_2AScreen: 'tile-fill-tank',
  volumes4_2BScreen: 'tile-fill-compare',
  volumes4_2CScreen: 'tile-fill-two',
  volumes4_3AScreen: 'tile-jar-small',
  volumes4_3BScreen: 'tile-jar-bottle',
  volumes4_3CScreen: 'tile-jar-sum',
  time6_1Screen: 'tile-calendar',
  time6_2Screen: 'tile-calendar-days',
  time7_1Screen: 'tile-clock-read',
  time7_2Screen: 'tile-clock-set',
  'unity10.1.2': 'tile-coins-minus-tens',
  'unity10.1.3': 'tile-coins-minus-hundreds',
  'unity10.2.2': 'tile-coins-change',
};
