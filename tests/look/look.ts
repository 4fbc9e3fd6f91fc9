// npm run look -- <state> ...: plays games by themselves and writes screenshots to .cache/look. If it is the first state of a
// game, the whole game is played. There are screenshots of each question, of its middle, of its verdict, and of the end.
// --touches also shows each touch, --wrong what a wrong answer does, --language Urdu the game in Urdu. With --play you play
// the game yourself, and read what is said.
import { mkdir, rm } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { openPlayground } from '../../content/playground';
import type { LookPage } from './page';

declare const window: { look: LookPage };

/** A game that needs more touches has no end. */
const MOST_TOUCHES = 1000;
/** How many short waits without a touch mean that the game is over after its last answer, or that it is stuck before. */
const IDLE = { after: 100, before: 600 };
/** The touch that counts as the middle of a question. */
const MIDDLE = 3;

const { values, positionals: states } = parseArgs({
  options: {
    touches: { type: 'boolean' },
    wrong: { type: 'boolean' },
    play: { type: 'boolean' },
    language: { type: 'string', default: 'English' },
  },
  allowPositionals: true,
});
if (!states.length) throw new Error('Name the states to look at: npm run look -- unity1_2level1');

const playground = await openPlayground();
try {
  if (values.play) await byHand(states[0]);
  else for (const state of states) await look(state);
} finally {
  await playground.close();
}

/** Lets somebody play until the command is stopped. */
async function byHand(state: string) {
  console.log(`Play "${state}" at ${playground.address('/tests/look/play.ts')}#${state}`);
  await new Promise(() => {});
}

async function look(state: string) {
  const folder = `.cache/look/${state}`;
  await rm(folder, { recursive: true, force: true });
  await mkdir(folder, { recursive: true });
  const page = await playground.open('/tests/look/page.ts', 'look');
  let shots = 0;
  const shoot = async (what: string, after: number) => {
    await page.evaluate(ms => window.look.wait(ms), after);
    await page.screenshot({ path: `${folder}/${String(++shots).padStart(2, '0')}-${what}.png` });
  };

  await page.evaluate(([state, language]) => window.look.open(state, '7', language), [state, values.language]);
  let [question, inQuestion, touches, idle, most] = [0, 0, 0, 0, IDLE.before];
  while (touches < MOST_TOUCHES && idle < most) {
    const now = await page.evaluate(() => window.look.now());
    most = now.isDone ? IDLE.after : IDLE.before;
    if (now.question && now.question !== question) {
      [question, inQuestion] = [now.question, 0];
      await shoot(`question${question}`, 200);
      if (values.wrong) {
        await page.evaluate(() => window.look.err());
        for (const ms of [300, 900]) await shoot(`question${question}-wrong`, ms);
      }
    }
    const { touched, judged } = await page.evaluate(() => window.look.step());
    idle = touched ? 0 : idle + 1;
    if (touched) {
      touches++;
      inQuestion++;
      if (values.touches || inQuestion === MIDDLE) await shoot(`question${question}-touch${inQuestion}`, 16);
    }
    if (judged) await shoot(`question${question}-verdict`, 400);
  }
  await shoot('end', 1500);
  await page.close();
  console.log(`${state}: ${folder}${touches < MOST_TOUCHES ? '' : `, stopped after ${touches} touches`}`);
}
