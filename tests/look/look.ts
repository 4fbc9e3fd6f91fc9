// npm run look -- [--touches] <state> ...: plays games by themselves and writes pictures of them to .cache/look. A game is
// shown from its first state on, a later state by itself. There is one picture of each question, of its middle, of the
// moment after its verdict and of the end; with --touches also of each touch; with --wrong also of what a wrong answer does;
// with --language Urdu as a child in Urdu sees it. With --play the game waits for your own hands, without its voices.
import { mkdir, rm } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { openPlayground } from '../../content/playground';
import type { Look } from './page';

declare const window: { look: Look };

/** A game that asks for more has no end. */
const MOST_TOUCHES = 1000;
/** So many short waits without a touch: after the last answer the game is over, before it something is wrong. */
const IDLE = { after: 100, before: 600 };
/** So many touches lead into the middle of a question. */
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

/** Until the command is broken off. */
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
