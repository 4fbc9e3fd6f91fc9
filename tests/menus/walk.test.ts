// Walks through all menus by taps, in English and in Urdu.
import * as Phaser from 'phaser';
import { expect, onTestFinished, test, vi } from 'vitest';
import { LANGUAGES, session } from '../../src/app/session';
import { games } from '../../src/catalogue';
import { textsIn } from '../../src/menus/lang';
import { learningTime } from '../../src/records';
import { middle } from '../../src/widgets/stage/thing';
import { misfits } from '../play/fits';
import { Seen } from '../play/seen';
import { Visitor } from './menus';

const FIRST = ['gameModeSelectionScreen', 'practiceModegradeSelectionScreenzqx'];
const MENUS = 60;
/** The largest y at which a tile is well in view. */
const LOWEST = 500;
/** After so many pulls a tile should be in view. */
const MOST_PULLS = 20;

/** Returns a line for everything that is wrong on a screen. */
function faults(visitor: Visitor): string[] {
  return visitor.drawn().flatMap(thing => {
    if (thing instanceof Phaser.GameObjects.Text) {
      const { left, right } = thing.getBounds();
      return thing.text.trim() && left >= 0 && right <= 960 ? [] : [`"${thing.text}" is empty or cut off`];
    }
    const missing = thing instanceof Phaser.GameObjects.Image && thing.texture.key === '__WHITE';
    return missing ? [`a picture is missing at ${thing.x}, ${thing.y}`] : [];
  });
}

/** Lets every game open at once, without its demonstration, until the test is over. */
function skipDemonstrations() {
  const levels = games.flatMap(({ levels }) => levels);
  const activities = levels.map(({ activity }) => activity);
  for (const level of levels) level.activity = () => Promise.reject(new Error('Only its tile is there'));
  onTestFinished(() => {
    for (const [i, level] of levels.entries()) level.activity = activities[i];
  });
}

/** Opens each menu in every language, and returns the texts that do not fit. */
async function misfitsOn(menus: Map<string, object>, visitor: Visitor) {
  const found: string[] = [];
  for (const language of LANGUAGES) {
    session.selctedLang = textsIn(language);
    for (const [screen, given] of menus) {
      await visitor.opens(screen, given);
      found.push(...misfits(visitor.scene!).map(misfit => `${screen} in ${language}: ${misfit}`));
    }
  }
  return found;
}

test.each(['English', 'Urdu'] as const)('all menus in %s are whole and lead on', async language => {
  skipDemonstrations();
  // Other tests play at the same time and use the same records.
  for (const records of Object.values(learningTime)) vi.spyOn(records, 'playedGames').mockResolvedValue([]);
  const visitor = await Visitor.comes(language);
  const menus = new Map<string, object>(FIRST.map(screen => [screen, {}]));
  const trouble: string[] = [];
  const ways: [from: string, to: string, isBack: boolean][] = [];
  const seen = new Seen();
  for (const [screen, given] of menus) {
    await visitor.opens(screen, given);
    await seen.look(visitor);
    trouble.push(...faults(visitor).map(fault => `${screen}: ${fault}`));
    // Taps only the last one of the tiles further down.
    const places = visitor.ways().map(middle);
    const last = places.findLastIndex(({ y }) => y > LOWEST);
    for (const i of places.keys()) {
      if (places[i].y > LOWEST && i !== last) continue;
      if (i) await visitor.opens(screen, given);
      const way = visitor.ways()[i];
      for (let pulls = 0; middle(way).y > LOWEST && pulls < MOST_PULLS; pulls++) {
        await visitor.pull(Math.min(middle(way).y - 300, 400));
      }
      const isBack = way === visitor.named('back');
      const next = await visitor.follows(way);
      ways.push([screen, next, isBack]);
      if (next === screen) trouble.push(`${screen}: way ${i} leads nowhere`);
      else if (!visitor.isOutside(next) && !menus.has(next)) menus.set(next, visitor.given);
    }
  }
  for (const [screen, menu] of ways.filter(([, to, isBack]) => isBack && menus.has(to))) {
    const isWay = ways.some(([from, to]) => from === menu && to === screen);
    if (!isWay) trouble.push(`${screen}: the way back leads to "${menu}", which does not lead here`);
  }
  if (language === 'English') trouble.push(...(await misfitsOn(menus, visitor)));
  expect(trouble).toEqual([]);
  expect(menus.size).toBe(MENUS);
  await seen.expectAsKept(`tests/menus/seen/${language}.webp`);
});
