// The drawings of the number puzzles: each picture stands before rays, so that no two of its pieces are alike.
import { pictures as all, type Drawing, drawing, pic } from '../../../drawing/kit';
import { SCENES, type Scene } from './scenes';

const SIZE = 450;
const RAYS = 16;
const GROUNDS: Record<Scene, readonly [light: string, dark: string]> = {
  tiger: ['#D9F0C9', '#BFE3A8'],
  parrot: ['#FFEFB8', '#FFE08A'],
  elephant: ['#CFEBF9', '#A9DBF3'],
  peacock: ['#FFE0CC', '#FFC9A8'],
  butterfly: ['#E2F5E9', '#C2E8D0'],
  rocket: ['#4A68A8', '#3C5590'],
};

/** To the edge of the picture; its corners lie between two rays. */
const ray = (i: number, fill: string) => {
  const [from, to] = [i, i + 1].map(edge => {
    const turn = (2 * Math.PI * edge) / RAYS;
    const [x, y] = [Math.cos(turn), Math.sin(turn)];
    const reach = SIZE / 2 / Math.max(Math.abs(x), Math.abs(y));
    return `${(reach * x).toFixed(1)} ${(reach * y).toFixed(1)}`;
  });
  return `<path d="M0 0L${from}L${to}Z" fill="${fill}"/>`;
};

const scene = (name: Scene) =>
  drawing(
    SIZE,
    SIZE,
    Array.from({ length: RAYS }, (_, i) => ray(i, GROUNDS[name][i % 2])).join('') + pic(name, 0, 0, SIZE * 0.96),
  );

export const pictures = all(Object.fromEntries(SCENES.map(name => [name, scene(name)])) as Record<Scene, Drawing>);
