// The demonstrations before the games, a pack for each domain. They are recorded while the games play by themselves.
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { strToU8 } from 'fflate';
import { demoFile, games, gamesIn, hasDemonstration } from '../src/catalogue';
import type { DomainScreen, Game } from '../src/catalogue/game';
import { familyOf } from '../src/catalogue/levels';
import { cachePath, digest, dropOlder, folderVersion, isDiskFull, type Progress, writeWhole } from './cache';
import { drawings } from './drawings';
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
 * Raise this to record all videos again, after a change in the recorder, levels, widgets or shared pictures that they should
 * show. Each new video is a download for every phone.
 */
const EDITION = 5;

const drawn = drawings();
const versions = new Map<string, string>();

/** Returns a hash of a family's code, pictures and words. */
function versionOf(family: string) {
  const known = versions.get(family);
  if (known) return known;
  const version = digest(folderVersion(new URL(`../src/games/${family}/`, import.meta.url).href), drawn[family]);
  versions.set(family, version);
  return version;
}

/** Returns what a game's video is made from. A change in another family leaves it as it is. */
const source = ({ levels }: Game) => [EDITION, levels.map(({ state }) => [state, versionOf(familyOf(state)!)])];

const ENDINGS = ['mp4', 'language', 'json'] as const;
const recorded = (game: Game, ending: (typeof ENDINGS)[number]) =>
  cachePath(`videos/${game.levels[0].state}/$.${ending}`, source(game));

export const videosSource = (screen: DomainScreen) =>
  gamesOn(screen).map(game => [demoFile(game, 'mp4'), source(game)]);

const isMissing = (game: Game) => !existsSync(recorded(game, 'json'));

/** Records the missing videos of all domains at once, which is faster than one domain after another. */
export const recordAll = (progress: Progress) =>
  record([...new Set(videoScreens.flatMap(gamesOn))].filter(isMissing), progress);

/** Returns the videos of a domain, each with its language and the list of its voices. */
export async function videos(screen: DomainScreen, progress: Progress): Promise<Map<string, Uint8Array>> {
  await record(gamesOn(screen).filter(isMissing), progress);
  const files = gamesOn(screen).flatMap(game => ENDINGS.map(ending => [game, ending] as const));
  return new Map(
    await Promise.all(
      files.map(async ([game, ending]) => [demoFile(game, ending), await readFile(recorded(game, ending))] as const),
    ),
  );
}

/** Records games in as many pages as the machine has processors. Rejects with a line for each game that cannot be recorded. */
async function record(missing: Game[], progress: Progress) {
  const all = missing.length;
  if (!all) return;
  let done = 0;
  progress(done, all);
  const playground = await openPlayground();
  const trouble: string[] = [];
  const recordOn = async () => {
    const page = await playground.open('/content/recorder.ts', 'recorder');
    await page.exposeFunction('lengthOf', longestVoice);
    for (let game = missing.pop(); game; game = missing.pop()) {
      const { state } = game.levels[0];
      try {
        const { video, language, voices } = await page.evaluate(state => window.recorder.record(state), state);
        // The list comes last: it shows that the recording is whole.
        await writeWhole(recorded(game, 'mp4'), Buffer.from(video, 'base64'));
        await writeWhole(recorded(game, 'language'), strToU8(language));
        await writeWhole(recorded(game, 'json'), strToU8(JSON.stringify(voices)));
        for (const ending of ENDINGS) await dropOlder(recorded(game, ending));
        progress(++done, all);
      } catch (error) {
        if (isDiskFull(error)) throw error;
        trouble.push(`The demonstration of "${state}": ${(error as Error).message}`);
      }
    }
  };
  try {
    await Promise.all(Array.from({ length: Math.min(availableParallelism(), missing.length) }, recordOn));
  } finally {
    await playground.close();
  }
  if (trouble.length) throw new Error(trouble.join('\n'));
}
