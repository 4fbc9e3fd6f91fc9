// Registers all menus with the framework, and the games that they lead to.
import type * as Phaser from 'phaser';
import { games } from '../catalogue';
import { registerLevels } from '../levels';
import { challengeRecords } from '../records';
import { CONCEPTS, ConceptBoards, ConceptPath } from './concepts';
import { domainsOf, GRADES } from './domains';
import { LowerGrades, UpperGrades } from './grades';
import { GradeRouter, ModeScreen } from './modes';
import { ProgressOverview, ProgressTopics } from './progress';
import { TopicColumn } from './topics';
import { DomainTrees } from './trees';

/** Registers menus and games before the first menu opens. They stay registered when another child begins its session. */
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
    ...CONCEPTS.map(concept => new ConceptPath(concept)),
    new ProgressOverview(''),
    new ProgressTopics(''),
    new ProgressOverview('zqx'),
    new ProgressTopics('zqx'),
  ];
  for (const menu of menus) {
    const name = menu.sys.settings.key;
    // Takes the place of the empty state that was registered at the start of the app.
    if (game.scene.getScene(name)) game.scene.remove(name);
    game.scene.add(name, menu);
  }
}
