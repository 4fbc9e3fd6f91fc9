// Four pictures of a story: the child hangs them into numbered places. Then the story is told once more, picture by picture.
import { PALETTE } from '../../colours';
import { Slots } from '../../widgets/answers/slots';
import { sitOnTick } from '../../widgets/friends/onTick';
import { arrive } from '../../widgets/friends/visits';
import { grow } from '../../widgets/stage/joy';
import { sound } from '../../widgets/stage/sounds';
import type { PictureName, Stage, Thing } from '../../widgets/stage/stage';
import type { Activity } from '../activity';
import { muddled, some } from '../chance';
import { PLACE_COLOURS } from '../ordering';
import { along } from './rows';
import { STORIES, type Story } from './stories';

interface Told {
  story: Story;
  /** The place of each picture at first. */
  mixed: readonly number[];
}

/** The owl on the tick: its wish between the pictures and the places, and its hands, one of them on the last picture. */
const DREAM = { x: -88, y: -50, radius: 26 };
const HANDS = [
  { x: 842, y: 254 },
  { x: 932, y: 372 },
];
/** The feet of the guests who listen to the story. */
const GUESTS = [190, 744].map(x => ({ x, y: 528 }));
/** The y of the hung pictures, and how they come near to tell the story. */
const PICTURE = 164;
const NEAR = { y: 182, scale: 1.2 };
/** How long each picture of the told story takes, in milliseconds. */
const SCENE = 1000;

export const stories = (ground: PictureName): Activity<'time', Told> => ({
  family: 'time',
  questions: (random, rounds) =>
    some(random, Object.keys(STORIES) as Story[], rounds).map(story => ({
      story,
      mixed: muddled(random, [0, 1, 2, 3]),
    })),

  async play(stage, { story, mixed }) {
    stage.ground(ground);
    // The pictures are hung on a line.
    stage.rect(480, 82, 960, 5, PALETTE.sunInk);
    const order = [0, 1, 2, 3] as const;
    const frames = order.map(i => {
      const frame = stage.part(along(480 + 198 * (i - 1.5)), PICTURE);
      frame.picture('story-place', 0, -9);
      frame.rect(0, 0, 140, 140, PLACE_COLOURS[i], 14);
      frame.disc(0, 110, 24, PALETTE.sun).setStrokeStyle(4, PALETTE.sunDark);
      frame.text(0, 110, i + 1, { size: 32, color: PALETTE.sunInk });
      return frame.box;
    });
    const places = frames.map(({ x, y }, i) => stage.zone(x, y, 172, 172).setName(`place ${i + 1}`));
    // The owl wishes for what the story is about.
    const host = sitOnTick(stage, 'owl')
      .wish(stage.picture(`${story}-brings`, 0, 0), 'belly', DREAM)
      .holdOn(HANDS);
    host.party = { x: 480, y: 528, size: 290 };
    const cards = order.map(i => stage.picture(`${story}-${i}`, 104 + 172 * mixed[i], 446));
    stage.ask('whatFirst');
    const slots = new Slots(stage, cards, new Map(places.map((place, i) => [place, cards[i]])));
    const { right } = await stage.solve(() => slots.filled(), {
      act: ({ right }) => (right ? comeNear(stage, [...frames, ...cards]) : undefined),
    });
    if (!right) return;
    void arrive(stage, GUESTS, 210);
    await tellStory(stage, cards);
  },
});

/** Brings the hung pictures near, so that all can be seen well while the story is told. */
function comeNear(stage: Stage, things: readonly Thing[]) {
  const { y, scale } = NEAR;
  const near = ({ x, scaleX }: Thing) => ({ x: 480 + scale * (x - 480), y, scale: scale * scaleX });
  return Promise.all(things.map(thing => stage.tween(thing, near(thing), 400)));
}

async function tellStory(stage: Stage, cards: readonly Thing[]) {
  for (const card of cards) {
    stage.box.bringToTop(card);
    sound('pop');
    grow(stage, card);
    await stage.pause(SCENE);
  }
}
