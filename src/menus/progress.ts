// What the child has done, from what stays on the phone: games opened and finished, and in grades 6 to 8 the time they took.
import { session } from '../app/session';
import type { Given } from '../app/state';
import { games, isBuilt } from '../catalogue';
import type { DomainScreen } from '../catalogue/game';
import { builtGames, progressOf, type Reached } from '../catalogue/progress';
import { TOPICS, type Topic } from '../catalogue/topics';
import { ZQXdbDetails } from '../records';
import type { Total } from '../records/learningTime';
import { shrink } from '../widgets/letters';
import { withBar } from '../widgets/patience';
import { type PictureName, Surface } from '../widgets/surface';
import { BOARDS } from './concepts';
import { domainsOf } from './domains';
import { Menu, side } from './menu';
import { PRACTICE } from './modes';

/** The games of one topic or concept. */
interface Line {
  /** The key of its title in the menu texts. */
  title: string;
  games: readonly Reached[];
  /** How long they were played, where that is kept. */
  seconds?: number;
}

interface Strand {
  title: string;
  tree: PictureName<'menus'>;
  lines: readonly Line[];
}

interface Chosen extends Given {
  /** The key of the strand's title. */
  selectMC?: string;
  responseData?: readonly Line[];
}

const AVATARS = ['fish', 'butterfly', 'flower', 'parrot', 'sun', 'tree'] as const;

/** The records answer within this time, or not at all. */
const PATIENCE = 2000;

/** The time as the child reads it. */
export function secondsToHms(seconds: number | string): string {
  const minutes = Math.max(0, Math.floor(Number(seconds) / 60) || 0);
  const count = (number: number, one: string, more: string) => `${number} ${number > 1 ? more : one}`;
  return `${count(Math.floor(minutes / 60), 'hr', 'hrs')}, ${count(minutes % 60, 'min', 'mins')} `;
}

const isFinished = (game: Reached) => game === 'fullycomplete' || game === 'playedwithhint';

export class ProgressOverview extends Menu {
  constructor(private readonly edition: '' | 'zqx') {
    super(`userprogress${edition}`);
  }

  protected build() {
    this.surface.ground('meadow');
    if (this.edition) session.avatarName ||= 'Fish';
    const avatar = AVATARS.find(name => name === session.avatarName.toLowerCase());
    this.title(session.avatarName, this.edition ? `${PRACTICE}zqx` : 'gameModeSelectionScreen');
    if (avatar) new Surface(this, 'menus').picture(`avatar-${avatar}`, 932, 23, 40);
    void this.show();
  }

  private async show() {
    const all = this.edition ? await this.here(withBar(this, seniorStrands())) : challengeStrands();
    const strands = all.filter(({ lines }) => lines.length);
    for (const [i, x] of side(strands.length, 300).entries()) {
      const { title, tree, lines } = strands[i];
      const chosen: Chosen = { selectMC: title, responseData: lines };
      this.tree(tree, title, x, () => this.go(`userprogress2${this.edition}`, chosen));
      tell(this.surface.part(x, 496), lines);
    }
  }
}

export class ProgressTopics extends Menu<Chosen> {
  constructor(private readonly edition: '' | 'zqx') {
    super(`userprogress2${edition}`);
  }

  protected build({ selectMC = '', responseData = [] }: Chosen) {
    this.surface.rect(480, 270, 960, 540, 0xeef5fc);
    const height = Math.min(84, 470 / responseData.length);
    for (const [i, line] of responseData.entries()) {
      const y = 64 + height * (i + 0.5);
      this.surface.rect(480, y, 920, height - 10, 0xffffff, 20);
      shrink(this.surface.text(48, y, this.words(line.title), { size: 26 }).setOrigin(0, 0.5), 400);
      tell(this.surface.part(700, y), [line]);
    }
    this.title(this.words(selectMC), `userprogress${this.edition}`);
  }
}

/** How many games are open, how many of all are finished; where all are open, how long they were played. */
function tell(place: Surface<'menus'>, lines: readonly Line[]) {
  const all = lines.flatMap(line => line.games);
  const timed = lines.some(line => line.seconds !== undefined);
  place.rect(0, 0, 290, 50, 0xffffff, 20);
  place.picture('tick', -116, 0, 34);
  shrink(place.text(-52, 0, `${all.filter(isFinished).length} / ${all.length}`, 24), 84);
  if (timed) {
    const seconds = lines.reduce((sum, line) => sum + (line.seconds ?? 0), 0);
    shrink(place.text(64, 0, secondsToHms(seconds), { size: 22, color: '#5B7694' }), 140);
  } else {
    place.picture('play', 36, 0, 34);
    place.text(82, 0, all.filter(game => game !== 'cannotplay').length, 24);
  }
}

const challengeStrands = (): Strand[] =>
  BOARDS.map(({ title, tree, concepts }) => ({
    title,
    tree,
    lines: concepts
      .map(([screen, , title]) => ({ title, games: builtGames(screen).map(progressOf) }))
      .filter(({ games }) => games.length),
  }));

/** All three grades together. */
async function seniorStrands(): Promise<Strand[]> {
  const domains = ([6, 7, 8] as const).flatMap(grade => domainsOf(grade));
  return Promise.all(
    domainsOf(6).map(async ({ title, tree }) => {
      const screens = domains.filter(domain => domain.title === title).map(({ screen }) => screen);
      const lines = await Promise.all(TOPICS.map(topic => lineOf(topic, screens)));
      return { title, tree, lines: lines.filter(({ games }) => games.length) };
    }),
  );
}

async function lineOf(topic: Topic, screens: readonly DomainScreen[]): Promise<Line> {
  const there = games.filter(
    game => isBuilt(game) && game.places?.some(place => place.topic === topic && screens.includes(place.screen)),
  );
  if (!there.length) return { title: topic, games: [] };
  const times = await timesOf(topic);
  return {
    title: topic,
    seconds: times.reduce((sum, time) => sum + inSeconds(time), 0),
    games: there.map((_, i) => (i < times.length ? 'fullycomplete' : 'canplay')),
  };
}

/** Of each game that was played. Records that cannot be read hold none. */
const timesOf = (gradeTopics: Topic) =>
  new Promise<Total[]>(done => {
    ZQXdbDetails.getTotalLearingTimeofEachGradeTopics({ gradeTopics }, done);
    setTimeout(done, PATIENCE, []);
  });

const inSeconds = ({ totalLearingTimeinHrs, totalLearingTimeinMins, totalLearingTimeinSecs }: Total) =>
  Number(totalLearingTimeinHrs) * 3600 + Number(totalLearingTimeinMins) * 60 + Number(totalLearingTimeinSecs);
