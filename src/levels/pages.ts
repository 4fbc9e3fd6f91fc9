// A pop-up with pages that explain a game, for games without examples. The open question waits below.
import type { FamilyName } from '../app/pictures';
import { State } from '../app/state';
import { PALETTE } from '../colours';
import type { AnyActivity } from '../games/activity';
import { type Judge, Stage } from '../widgets/stage/stage';
import { pressable } from '../widgets/stage/touch';
import { type Helper, openPopup } from './popup';
import { Voice } from './voice';

export const PAGES = 'pages';

interface Explained {
  activity: AnyActivity;
  helper: Helper;
  done(): void;
}

export class Pages extends State<Explained> {
  constructor() {
    super(PAGES);
  }

  protected open({ activity, helper, done }: Explained) {
    const { family, pages = [] } = activity;
    const voice = new Voice(this);
    const { floor, frame } = openPopup(this, helper, done);
    /** The pages ask nothing. */
    const judge: Judge = {
      answer: () => true,
      verdict: () => {},
      ask: (prompt, values) => void voice.getVoice(prompt, values),
      say: (prompt, values) => voice.getVoice(prompt, values),
    };
    let at = 0;
    let stage: Stage<FamilyName> | undefined;
    const turn = (by: number) => {
      at += by;
      voice.stopVoice();
      stage?.end();
      stage = new Stage<FamilyName>(this, family, judge);
      floor.add(stage.box);
      pages[at](stage);
      back.setVisible(at > 0);
      on.setVisible(at < pages.length - 1);
      number.setText(`${at + 1} / ${pages.length}`);
    };
    const back = pressable(frame.picture('back', 38, 290).setName('page back'), () => turn(-1));
    const on = pressable(frame.picture('back', 922, 290).setFlipX(true).setName('page on'), () => turn(1));
    const number = frame.text(480, 32, '', { size: 26, color: PALETTE.paper });
    turn(0);
  }
}
