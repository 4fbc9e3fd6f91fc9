import { expect, test } from 'vitest';
import { reading } from '../../../src/games/maps/reading';
import { byRoad, distances, placeAsked, placesOf, TOWNS } from '../../../src/games/maps/town';
import { drawnRuns } from '../../play/draws';

test('there are three towns, and all ways have different lengths of at least three squares', () => {
  for (const run of drawnRuns(reading)) {
    expect(run).toHaveLength(6);
    expect(new Set(run.map(({ town }) => town)).size).toBe(3);
    const ways = run.flatMap(({ town, way }) => {
      if (!way) return [];
      const places = new Map(placesOf(TOWNS[town]));
      return distances(TOWNS[town], places.get(way.to)!)(places.get(way.from)!);
    });
    expect(new Set(ways).size).toBe(4);
    expect(Math.min(...ways)).toBeGreaterThanOrEqual(3);
  }
});

test('the two places to find in a town are different', () => {
  for (const { town, places = [] } of drawnRuns(reading).flat())
    expect(new Set(places.map(asked => placeAsked(TOWNS[town], asked))).size).toBe(places.length);
});

test('only one place is the nearest to the flag, or the farthest', () => {
  for (const { town, places = [] } of drawnRuns(reading).flat()) {
    for (const asked of places) {
      if ('side' in asked) continue;
      const all = byRoad(TOWNS[town], asked.from);
      const squares = new Map(all).get(placeAsked(TOWNS[town], asked));
      expect(all.filter(([, far]) => far === squares)).toHaveLength(1);
      expect(squares).toBe((asked.far ? Math.max : Math.min)(...all.map(([, far]) => far)));
    }
  }
});
