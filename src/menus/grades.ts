// The menus in which the child chooses its grade. The lands of the grades lie side by side, each with its friend on a cloud.
import { session } from '../app/session';
import { GRADE_COLOURS, PALETTE } from '../colours';
import { keepSending, logConnection, outboxes } from '../records';
import { shrink } from '../widgets/look/letters';
import { domainScreenOf, type Grade } from './domains';
import { Menu, sideBySide } from './menu';
import { PRACTICE } from './modes';

/** The y of the clouds' middle. */
const CLOUDS = 416;

abstract class GradeScreen extends Menu {
  protected clouds(lands: 'lands-1-5' | 'lands-6-8', grades: readonly Grade[]) {
    this.surface.ground(lands);
    const width = 960 / grades.length;
    const size = Math.min(1.3, width / 200);
    for (const [i, x] of sideBySide(grades.length, width).entries()) {
      const grade = grades[i];
      const friend = this.friend(grade, x, 250 * size, CLOUDS - 14);
      const cloud = this.surface.picture('cloud', x, CLOUDS, 186 * size);
      friend.holdOn([-44, 44].map(side => ({ x: x + size * side, y: cloud.getBounds().top + 28 * size })));
      this.surface.text(x, CLOUDS - 4, grade, { size: 82 * size, color: GRADE_COLOURS[grade - 1] });
      const name = this.surface.text(x, CLOUDS + 46 * size, this.words(`grade${grade}`), {
        size: 24 * size,
        color: PALETTE.inkSoft,
      });
      shrink(name, 130 * size);
      this.column(x, width, domainScreenOf(grade), () => {
        session.gradeSelected = grade;
      });
    }
  }
}

export class LowerGrades extends GradeScreen {
  constructor() {
    super(PRACTICE);
  }

  protected build() {
    this.events.once('shutdown', logConnection());
    this.clouds('lands-1-5', [1, 2, 3, 4, 5]);
    this.title(this.words('practice'), 'gameModeSelectionScreen');
  }
}

/** The first menu of grades 6 to 8. */
export class UpperGrades extends GradeScreen {
  constructor() {
    super(`${PRACTICE}zqx`);
  }

  protected build() {
    this.events.once('shutdown', keepSending(outboxes.seniors));
    this.clouds('lands-6-8', [6, 7, 8]);
    this.title(session.avatarName, 'appLoginEditScreenzqx');
    this.progress('userprogresszqx');
  }
}
