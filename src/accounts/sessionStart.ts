// Prepares the session for the child who plays, and leads on to the games.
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
    // The phone shows its system bars again whenever the app comes back to the foreground.
    device.onResume(() => device.screen.systemBars('fullScreen'));
    this.way.wait();
    // Voices of other languages go only now: until here the child could still change its language back.
    await keepVoices(session.baseUrl, [session.languageSelected]);
    this.go(this.edition.preloader);
  }
}
