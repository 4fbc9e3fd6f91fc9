// Gives the framework all menus by the names of their states, and the games that they lead to.
import type * as Phaser from 'phaser';
import { games } from '../catalogue';
import { registerLevels } from '../levels';
import { challengeRecords } from '../records';
import { CONCEPTS, ConceptBoards, ConceptWay } from './concepts';
import { domainsOf, GRADES } from './domains';
import { LowerGrades, UpperGrades } from './grades';
import { GradeRouter, ModeScreen } from './modes';
import { ProgressOverview, ProgressTopics } from './progress';
import { TopicColumn } from './topics';
import { DomainTrees } from './trees';

/** Makes everything ready for the first menu. A second session of the same run finds it there. */
export async function prepare(game: Phaser.Game) {
  if (game.scene.getScene('gameModeSelectionScreen')) return;
  challengeRecords.release();
  registerLevels(game, games);
  registerMenus(game);
}

export function registerMenus(game: Phaser.Game) {
  const menus = [
    new ModeScreen(),
    new GradeRouter(),
    new LowerGrades(),
    new UpperGrades(),
    ...GRADES.map(grade => new DomainTrees(grade)),
    ...GRADES.flatMap(grade => domainsOf(grade).map(domain => new TopicColumn(grade, domain))),
    new ConceptBoards(),
    ...CONCEPTS.map(concept => new ConceptWay(concept)),
    new ProgressOverview(''),
    new ProgressTopics(''),
    new ProgressOverview('zqx'),
    new ProgressTopics('zqx'),
  ];
  for (const menu of menus) {
    const name = menu.sys.settings.key;
    // The start holds the names of the progress screens free.
    if (game.scene.getScene(name)) game.scene.remove(name);
    game.scene.add(name, menu);
  }
}
