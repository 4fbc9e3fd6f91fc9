// Begins the run of the child in the session, and hands over to the games.
import { keepVoices } from '../app/packs';
import { session } from '../app/session';
import { device } from '../device';
import type { Edition } from './editions';
import { AccountScreen } from './screen';

export class SessionStart extends AccountScreen {
  constructor(private readonly edition: Edition) {
    super(edition.session, edition.title);
  }

  protected async build() {
    Object.assign(session, {
      gradeSelected: session.grade,
      selctedLang: null,
      baseUrl: this.edition.contentRoot,
      score: 50,
      mcIcon: null,
      rateCount: 0,
    } satisfies Partial<typeof session>);
    // The phone shows its bars again whenever the app comes back.
    device.onResume(() => device.screen.systemBars('fullScreen'));
    this.way.wait();
    // Until here the child could go back to a language that it had before.
    await keepVoices(session.baseUrl, [session.languageSelected]);
    this.go(this.edition.preloader);
  }
}
