// All games. The tiles in a menu have their order, and challenges open one another in it.
import type { LevelSetup } from '../game';
import { challenges } from './challenges';
import { grade6 } from './grade6';
import { grade7 } from './grade7';
import { grade8 } from './grade8';
import { measurement } from './measurement';
import { numberOperations } from './numberOperations';
import { numberSense } from './numberSense';
import { shapes } from './shapes';

export const rows = [
  ...numberSense,
  ...numberOperations,
  ...measurement,
  ...shapes,
  ...challenges,
  ...grade6,
  ...grade7,
  ...grade8,
];

export type StateName = (typeof rows)[number]['levels'][number]['state'];

/** The setups of a family's states. A state that belongs to no game does not compile. */
export type LevelSetups = { readonly [state in StateName]?: LevelSetup };
