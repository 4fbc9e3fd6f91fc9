// Gives the framework all menus by the names of their states.
import type * as Phaser from 'phaser';
import { CONCEPTS, ConceptBoards, ConceptWay } from './concepts';
import { domainsOf, GRADES } from './domains';
import { LowerGrades, UpperGrades } from './grades';
import { GradeRouter, ModeScreen } from './modes';
import { ProgressOverview, ProgressTopics } from './progress';
import { TopicColumn } from './topics';
import { DomainTrees } from './trees';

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
    new ProgressOverview('zqx'),
    new ProgressTopics(''),
    new ProgressTopics('zqx'),
  ];
  for (const menu of menus) {
    const name = menu.sys.settings.key;
    // The start holds the names of the progress screens free.
    if (game.scene.getScene(name)) game.scene.remove(name);
    game.scene.add(name, menu);
  }
}
