// The time in another country. A pin on the map shows the country, and a card how far its clocks are ahead.
import { css, PALETTE } from '../../colours';
import { Friend } from '../../widgets/friends/friend';
import { letters, shrink } from '../../widgets/look/letters';
import { write } from '../../widgets/look/writing';
import { sound } from '../../widgets/stage/sounds';
import type { Stage } from '../../widgets/stage/stage';
import { Tick } from '../../widgets/stage/tick';
import { countries } from '../../words/countries';
import { translated } from '../../words/names';
import type { Activity } from '../activity';
import { find, some } from '../chance';
import { Clock } from './clock';
import { inDigits } from './colours';
import { face } from './face';
import { at, later, type Time } from './time';
import { type Country, difference, onMap, WORLD } from './world';

type Abroad = Exclude<Country, 'india'>;
const ABROAD = (Object.keys(WORLD) as Country[]).filter(country => country !== 'india');

interface Question {
  country: Abroad;
  time: Time;
}

const MAP = { x: 210, y: 170, right: 400 };
/** The y of the flags, and their width. */
const FRONT = 490;
const FLAG = 92;
/** The card with the time in India, and with the difference below it. */
const SUM = { x: 306, y: 360, width: 232, height: 148 };
/** The rooster between the card and the clock, with a hand on each. */
const ROOSTER = {
  x: 492,
  y: 438,
  size: 200,
  hands: [
    { x: 430, y: 392 },
    { x: 562, y: 322 },
  ],
};
/** The spot where the star rises: over the rooster, where it covers neither clock. */
const STAR = { x: 478, y: 190 };

export const abroad: Activity<'time', Question> = {
  family: 'time',
  questions: (random, rounds) =>
    some(random, ABROAD, rounds).map(country => ({
      country,
      time: find(() => {
        const time = at(random.between(9, 18), 15 * random.between(0, 3));
        // The clock shows 12 o'clock at first, so that must not be the answer.
        return later(time, WORLD[country].ahead) % at(12) ? time : undefined;
      }),
    })),

  async play(stage, { country, time }) {
    const { ahead } = WORLD[country];
    stage.ground('office-wall');
    stage.picture('world', MAP.x, MAP.y);
    face(stage, 'hands', { x: 100, y: 362 }, 78, time);
    const { x, y, ...size } = SUM;
    const card = stage.card(x, y, difference(ahead), { ...size, size: 32, words: { x: 0, y: 38, width: 212 } });
    write(stage, { x, y: y - 32 }, [inDigits(stage, time, 12, 60)]);
    name(stage, 'india', 256);
    const clock = new Clock(stage, { x: 724, y: 240 }, 176, at(12));
    name(stage, country, 670);
    new Friend(stage, 'rooster', ROOSTER, ROOSTER.size).holdOn(ROOSTER.hands);
    const tick = new Tick(stage);
    stage.star = STAR;
    void dropPin(stage, country);
    void clock.ticks();
    await stage.heard('timeThere', { country });

    const there = later(time, ahead);
    await stage.solve(() => clock.set(there, tick), {
      async act({ right }) {
        if (!right) return;
        sound('bird');
        card.mood = 'right';
        await clock.settle(there);
      },
      giveBack: () => clock.explain(),
    });
  },
};

/** Draws a country's flag on the front of the table, with its name beside it. */
function name(stage: Stage<'time'>, country: Country, x: number) {
  const words = shrink(letters(stage.scene, 0, FRONT, translated(countries[country]), { size: 36 }), 170);
  const width = FLAG + 12 + words.displayWidth;
  stage.picture(`flag-${country}`, x - (width - FLAG) / 2, FRONT, FLAG);
  stage.add(words.setX(x + (width - words.displayWidth) / 2));
}

async function dropPin(stage: Stage<'time'>, country: Country) {
  const spot = (of: Country) => {
    const { x, y } = onMap(WORLD[of]);
    return { x: MAP.x + x, y: MAP.y + y };
  };
  const home = spot('india');
  stage.disc(home.x, home.y, 8, PALETTE.sun).setStrokeStyle(3, PALETTE.sunDark);
  const { x, y } = spot(country);
  const pin = stage
    .picture('pin', x, y - 120)
    .setOrigin(0.5, 0.98)
    .setAlpha(0);
  await stage.pause(700);
  await stage.tween(pin, { y, alpha: 1 }, 400, 'Bounce.easeOut');
  sound('snap');
  const words = shrink(letters(stage.scene, x, y + 20, translated(countries[country]), { size: 24 }), 150);
  words.x = Math.min(x, MAP.right - words.displayWidth / 2);
  stage.add(words.setStroke(css(PALETTE.paper), 6).setAlpha(0));
  void stage.tween(words, { alpha: 1 });
  const { scale } = pin;
  for (let pulse = 0; pulse < 4; pulse++) {
    await stage.tween(pin, { scale: scale * 1.17 }, 600);
    await stage.tween(pin, { scale }, 600);
  }
}
