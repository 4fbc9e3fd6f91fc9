// The demonstrations before the games, a pack for each domain: recorded from the games playing themselves.
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { strToU8 } from 'fflate';
import { demoFile, games, gamesIn, hasDemonstration } from '../src/catalogue';
import type { DomainScreen, Game } from '../src/catalogue/game';
import { familyOf } from '../src/catalogue/levels';
import { cachePath, digest, dropOlder, folderVersion, isDiskFull, writeWhole } from './cache';
import { drawings } from './drawings';
import type { Tell } from './packs';
import { openPlayground } from './playground';
import type { Recorder } from './recorder';
import { longestVoice } from './voices';

declare const window: { recorder: Recorder };

const gamesOn = (screen: DomainScreen) =>
  [...new Set(gamesIn(screen).map(({ game }) => game))].filter(hasDemonstration);

const screens = new Set(games.flatMap(({ places = [] }) => places.map(({ screen }) => screen)));

/** The menus whose games have demonstrations. */
export const videoScreens = [...screens].filter(screen => gamesOn(screen).length);

/**
 * Raised when all videos should show a change in what the games share: the recorder, levels, widgets, pictures. Most such
 * changes leave them as they were, and each new video is a download for every phone.
 */
const EDITION = 3;

const drawn = drawings();
const versions = new Map<string, string>();

/** Changes with the code, the pictures and the words of a family. */
function versionOf(family: string) {
  const known = versions.get(family);
  if (known) return known;
  const version = digest(folderVersion(new URL(`../src/games/${family}/`, import.meta.url).href), drawn[family]);
  versions.set(family, version);
  return version;
}

/** What a game's video is made from: a change in another family leaves it alone. */
const source = ({ levels }: Game) => [EDITION, levels.map(({ state }) => [state, versionOf(familyOf(state)!)])];

const ENDINGS = ['mp4', 'json'] as const;
const recorded = (game: Game, ending: (typeof ENDINGS)[number]) =>
  cachePath(`videos/${game.levels[0].state}/$.${ending}`, source(game));

export const videosSource = (screen: DomainScreen) =>
  gamesOn(screen).map(game => [demoFile(game, 'mp4'), source(game)]);

const isMissing = (game: Game) => !existsSync(recorded(game, 'json'));

/** Records for all domains at once: the browser starts once, and its pages always have a next game. */
export const recordAll = (tell: Tell) => record([...new Set(videoScreens.flatMap(gamesOn))].filter(isMissing), tell);

/** The videos of a domain, each with the list of its voices. */
export async function videos(screen: DomainScreen, tell: Tell): Promise<Map<string, Uint8Array>> {
  await record(gamesOn(screen).filter(isMissing), tell);
  const files = gamesOn(screen).flatMap(game => ENDINGS.map(ending => [game, ending] as const));
  return new Map(
    await Promise.all(
      files.map(async ([game, ending]) => [demoFile(game, ending), await readFile(recorded(game, ending))] as const),
    ),
  );
}

/** Records in as many pages as the machine has processors. What cannot be recorded is told all at once. */
async function record(games: Game[], tell: Tell) {
  const all = games.length;
  if (!all) return;
  let done = 0;
  tell(done, all);
  const playground = await openPlayground();
  const trouble: string[] = [];
  const recordOn = async () => {
    const page = await playground.open('/content/recorder.ts', 'recorder');
    await page.exposeFunction('lengthOf', longestVoice);
    for (let game = games.pop(); game; game = games.pop()) {
      const { state } = game.levels[0];
      try {
        const { video, voices } = await page.evaluate(state => window.recorder.record(state), state);
        // The list comes last: it shows that the recording is whole.
        await writeWhole(recorded(game, 'mp4'), Buffer.from(video, 'base64'));
        await writeWhole(recorded(game, 'json'), strToU8(JSON.stringify(voices)));
        for (const ending of ENDINGS) await dropOlder(recorded(game, ending));
        tell(++done, all);
      } catch (error) {
        if (isDiskFull(error)) throw error;
        trouble.push(`The demonstration of "${state}": ${(error as Error).message}`);
      }
    }
  };
  try {
    await Promise.all(Array.from({ length: Math.min(availableParallelism(), games.length) }, recordOn));
  } finally {
    await playground.close();
  }
  if (trouble.length) throw new Error(trouble.join('\n'));
}
