// The domains of each grade, with their titles and trees.
import type { DomainScreen } from '../catalogue/game';

export const GRADES = [1, 2, 3, 4, 5, 6, 7, 8] as const;
export type Grade = (typeof GRADES)[number];

export interface Domain {
  screen: DomainScreen;
  /** The key of its title in the menu texts. */
  title: string;
  tree: `tree-${'numbers' | 'measurement' | 'shapes' | 'operations' | 'data' | 'algebra' | 'geometry'}`;
}

const LOWER = [
  ['NumberSense', 'McTopicText1', 'tree-numbers'],
  ['Measurement', 'McTopicText2', 'tree-measurement'],
  ['Shapes', 'McTopicText3', 'tree-shapes'],
  ['NumberOperation', 'McTopicText5', 'tree-operations'],
] as const;
const DATA = ['DataHandling', 'McTopicText4', 'tree-data'] as const;
const UPPER = [
  ['NumberSystems', 'numberSystemsTitle', 'tree-numbers'],
  ['Algebra', 'algebraTitle', 'tree-algebra'],
  ['Geometry', 'geometryTitle', 'tree-geometry'],
] as const;

export const domainsOf = (grade: Grade): Domain[] =>
  (grade > 5 ? UPPER : grade > 3 ? [...LOWER, DATA] : LOWER).map(([domain, title, tree]) => ({
    screen: `grade${grade}${domain}` as DomainScreen,
    title,
    tree,
  }));

export const domainScreenOf = (grade: Grade) => `selectgrade${grade}MicroConceptScreen`;
