import { describe, expect, test } from 'vitest';
import { FORMS, THINGS as KNOWN } from '../../../src/games/shapes/forms';
import { countsOf } from '../../../src/games/solids/counts';
import { cutting } from '../../../src/games/solids/cutting';
import { THINGS as EVERYDAY, SOLIDS } from '../../../src/games/solids/kinds';
import { findNets, judgeNet } from '../../../src/games/solids/nets';
import { ALL, parts } from '../../../src/games/solids/parts';
import { shapes } from '../../../src/games/solids/shapes';
import { SEEN, SLICES } from '../../../src/games/solids/slices';
import { FINDS, SHAPES } from '../../../src/games/solids/things';
import { views } from '../../../src/games/solids/views';
import { closes, netKey } from '../../../src/maths/net';
import { drawnRuns } from '../../play/draws';

describe('the offered answers', () => {
  test('views of a stack', () => {
    for (const run of drawnRuns(views)) {
      expect(new Set(run.map(({ stack }) => JSON.stringify(stack))).size).toBe(6);
      for (const { pictures } of run) {
        expect(pictures).toHaveLength(4);
        expect(new Set(pictures.map(picture => JSON.stringify(picture))).size).toBe(4);
      }
    }
  });

  test('nets', () => {
    for (const { solid, nets } of drawnRuns(findNets, 6, 100).flat()) {
      expect(nets.filter(net => closes(SOLIDS[solid], net))).toHaveLength(2);
      expect(new Set(nets.map(net => netKey(SOLIDS[solid], net))).size).toBe(4);
    }
    const judged = drawnRuns(judgeNet).flat();
    const right = judged.filter(({ solid, nets }) => closes(SOLIDS[solid], nets[0])).length;
    expect(right / judged.length).toBeCloseTo(0.5, 1);
  });

  test('no two solids to count have the same three numbers, and the others are found among four', () => {
    for (const run of drawnRuns(parts)) {
      for (const { part, among } of run) expect(among).toHaveLength(part ? 4 : 0);
      const typed = run.filter(({ part }) => !part).map(({ solid }) => JSON.stringify(countsOf(ALL[solid])));
      expect(new Set(typed).size).toBe(3);
    }
  });

  test('the face of a cut', () => {
    for (const run of drawnRuns(cutting)) {
      expect(new Set(run.map(({ food }) => food)).size).toBe(6);
      // The first answer is not the outline that the child already sees.
      expect(SLICES[run[0].food][run[0].cut]!.face).not.toBe(SEEN[run[0].food]);
      for (const { forms } of run) expect(new Set(forms).size).toBe(4);
    }
  });

  test('shapes of things', () => {
    for (const question of drawnRuns(shapes).flat()) {
      if ('solid' in question) expect(new Set(question.among).size).toBe(3);
      else expect(new Set(question.things).size).toBe(4);
    }
  });
});

test('a thing has the same form in all games', () => {
  const known = new Map<string, string>(FORMS.flatMap(form => KNOWN[form].map(thing => [thing, form] as const)));
  const solids = Object.entries(EVERYDAY).map(([form, thing]) => [thing, form]);
  const found = SHAPES.flatMap(shape => FINDS[shape].right.map(thing => [thing, shape]));
  for (const [thing, form] of [...solids, ...found]) expect(known.get(thing) ?? form, thing).toBe(form);
});

test('what a child counts on round solids', () => {
  expect(countsOf(SOLIDS.cylinder)).toEqual({ faces: 3, edges: 2, vertices: 0 });
  expect(countsOf(SOLIDS.cone)).toEqual({ faces: 2, edges: 1, vertices: 1 });
});
