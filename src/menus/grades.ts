// Practice begins with a grade: a row of clouds, each with its own animal.
import { session } from '../app/session';
import { keepSending, outbox } from '../records';
import { CLASS_COLOURS, PALETTE } from '../widgets/colours';
import { shrink } from '../widgets/letters';
import { domainScreenOf, domainsOf, type Grade } from './domains';
import { Menu, side } from './menu';
import { PRACTICE } from './modes';

abstract class GradeScreen extends Menu {
  protected clouds(grades: readonly Grade[]) {
    this.surface.ground('meadow');
    const open = grades.filter(grade => domainsOf(grade).length);
    for (const [i, x] of side(open.length, open.length > 4 ? 187 : 230).entries()) {
      const grade = open[i];
      const y = i % 2 ? 270 : 340;
      this.way(`class-${grade}`, x, y, domainScreenOf(grade), () => {
        session.gradeSelected = grade;
      });
      this.surface.text(x, y + 32, grade, { size: 84, color: CLASS_COLOURS[grade - 1] });
      shrink(this.surface.text(x, y + 84, this.words(`grade${grade}`), { size: 24, color: PALETTE.inkSoft }), 130);
    }
  }
}

export class LowerGrades extends GradeScreen {
  constructor() {
    super(PRACTICE);
  }

  protected build() {
    this.clouds([1, 2, 3, 4, 5]);
    this.title(this.words('practice'), 'gameModeSelectionScreen');
  }
}

/** The first menu of grades 6 to 8. */
export class UpperGrades extends GradeScreen {
  constructor() {
    super(`${PRACTICE}zqx`);
  }

  protected build() {
    this.events.once('shutdown', keepSending(outbox.seniors));
    this.clouds([6, 7, 8]);
    this.title(session.avatarName, 'appLoginEditScreenzqx');
    this.progress('userprogresszqx');
  }
}
