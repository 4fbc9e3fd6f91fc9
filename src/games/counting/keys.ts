// The further keys of the pictures in these games: the prefix of a game, then what it calls the picture.
const SHARED = { practice: 'mode-practice', Tick: 'tick', NumberKey: 'number-key' };
const counting = { ...SHARED, topic: 'concept-numbers' };

const groups = {
  ...counting,
  BG_01: 'meadow',
  backgrd: 'card',
  ice_1: 'ice-cream',
  ice_anim: 'ice-cream',
  flowe_aim: 'flower',
  flowe_aim2: 'flower',
  ball_anim: 'ball',
  ball_anim2: 'ball',
};
const mangoes = {
  ...counting,
  tree: 'mango-tree',
  mango: 'mango',
  mangoCeleb: 'mango',
  basket: 'basket',
  Basket_Back: 'basket-back',
  shadow: 'basket',
};
const fish = {
  ...counting,
  fish: 'fish',
  fishCeleb: 'fish',
  fish1: 'fish-pink',
  fish1Celeb: 'fish-pink',
  fish2: 'fish-yellow',
  fish2Celeb: 'fish-yellow',
};
const bubbles = { ...counting, BG_01: 'sea', Bubble: 'bubble', BubbleAni: 'bubble' };

const caterpillar = (ground: 'garden' | 'evening', coat: 'green' | 'pink') => ({
  ...SHARED,
  topic: 'concept-sequence',
  BG_01: ground,
  Caterpillar: `${coat}-neutral`,
  Caterpillar_Neutral: `${coat}-neutral`,
  Caterpillar_Happy: `${coat}-happy`,
  Caterpillar_Sad: `${coat}-sad`,
  start: `${coat}-neutral`,
  wrong: `${coat}-sad`,
  Caterpillar_Body1: `${coat}-body`,
  Caterpillar_Body2: `${coat}-bead`,
  Caterpillar_body3: `${coat}-gap`,
});

const GAMES: [prefixes: string, names: Record<string, string>][] = [
  ['unity1_1 unity1_4', groups],
  ['unity1_2 unity15_', mangoes],
  ['unity13_', fish],
  ['unity16_', bubbles],
  ['Unity2_7_3', caterpillar('garden', 'green')],
  ['unity2_1_1a_ unity2_2_1a_ Unity2_3_1a Unity2_4_1a_ Unity2_5_1a', caterpillar('evening', 'pink')],
  ['unity2_1_2a_ unity2_2_2a_ Unity2_3_2a Unity2_4_2a_ Unity2_5_2a', caterpillar('evening', 'pink')],
  ['unity2_1_3a_ unity2_2_3a_ Unity2_3_3a_ Unity2_4_3a_ Unity2_5_3a Unity2_7_3a', caterpillar('evening', 'pink')],
];

export const keys = Object.fromEntries(
  GAMES.flatMap(([prefixes, names]) =>
    prefixes
      .split(' ')
      .flatMap(prefix => Object.entries(names).map(([name, picture]): [string, string] => [prefix + name, picture])),
  ),
);
