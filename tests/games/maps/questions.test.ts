import { expect, test } from 'vitest';
import { reading } from '../../../src/games/maps/reading';
import { byRoad, distances, placeAsked, placesOf, TOWNS } from '../../../src/games/maps/town';
import { plays } from '../plays';

test('three towns; every way leads to another place and has some squares', () => {
  for (const play of plays(reading)) {
    expect(play).toHaveLength(6);
    expect(new Set(play.map(({ town }) => town)).size).toBe(3);
    for (const { town, way } of play) {
      if (!way) continue;
      const places = new Map(placesOf(TOWNS[town]));
      expect(distances(TOWNS[town], places.get(way.to)!)(places.get(way.from)!)).toBeGreaterThanOrEqual(3);
    }
  }
});

test('no other place is as near to the flag, or as far', () => {
  for (const { town, places = [] } of plays(reading).flat()) {
    for (const asked of places) {
      if ('side' in asked) continue;
      const all = byRoad(TOWNS[town], asked.from);
      const squares = new Map(all).get(placeAsked(TOWNS[town], asked));
      expect(all.filter(([, far]) => far === squares)).toHaveLength(1);
      expect(squares).toBe((asked.far ? Math.max : Math.min)(...all.map(([, far]) => far)));
    }
  }
});
