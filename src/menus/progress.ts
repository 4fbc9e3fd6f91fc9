// The progress screens: how many games the child has played, and for how long. They read the records on the phone.
import { session } from '../app/session';
import type { StartData } from '../app/state';
import { games, gamesIn, gamesOf } from '../catalogue';
import type { Game } from '../catalogue/game';
import { progressOf } from '../catalogue/progress';
import { TOPICS, type Topic } from '../catalogue/topics';
import { PALETTE } from '../colours';
import { learningTime, type Played } from '../records';
import { shrink } from '../widgets/look/letters';
import { withBar } from '../widgets/stage/patience';
import { type PictureName, Surface } from '../widgets/stage/surface';
import { BOARDS } from './concepts';
import { type Domain, domainsOf, type Grade } from './domains';
import { Menu, sideBySide } from './menu';
import { PRACTICE } from './modes';
import { PAGE, Page, topicColours } from './page';

/** The child's progress in a topic. */
interface TopicProgress {
  /** The key of its title in the menu texts. */
  title: string;
  games: number;
  /** How many of them the child has played. */
  played: number;
  seconds: number;
}

/** The child's progress in a domain. */
interface DomainProgress {
  title: string;
  tree: Domain['tree'];
  lines: readonly TopicProgress[];
}

interface Chosen extends StartData {
  /** The key of the domain's title. */
  selectMC?: string;
  responseData?: readonly TopicProgress[];
}

const AVATARS = ['fish', 'butterfly', 'flower', 'parrot', 'sun', 'tree'] as const;

/** Writes a time for the child: "1 hr, 5 mins ". */
export function secondsToHms(seconds: number | string): string {
  const minutes = Math.max(0, Math.floor(Number(seconds) / 60) || 0);
  const count = (number: number, one: string, more: string) => `${number} ${number > 1 ? more : one}`;
  return `${count(Math.floor(minutes / 60), 'hr', 'hrs')}, ${count(minutes % 60, 'min', 'mins')} `;
}

/** The grades of each edition. The friend of the first one stands on the progress screens. */
const GRADES_OF = { '': [1, 2, 3, 4, 5], zqx: [6, 7, 8] } as const satisfies Record<string, readonly Grade[]>;
type EditionSuffix = keyof typeof GRADES_OF;

export class ProgressOverview extends Menu {
  constructor(private readonly edition: EditionSuffix) {
    super(`userprogress${edition}`);
  }

  protected build() {
    this.surface.ground(`land-${GRADES_OF[this.edition][0]}`);
    if (this.edition) session.avatarName ||= 'Fish';
    const avatar = AVATARS.find(name => name === session.avatarName.toLowerCase());
    this.title(session.avatarName, this.edition ? `${PRACTICE}zqx` : 'gameModeSelectionScreen');
    if (avatar) new Surface(this, 'menus').picture(`avatar-${avatar}`, 932, 23, 40);
    void this.show();
  }

  private async show() {
    const all = await this.here(withBar(this, this.edition ? seniorProgress() : juniorProgress()));
    const domains = all.filter(({ lines }) => lines.length);
    const places = sideBySide(domains.length, 310);
    for (const [i, x] of places.entries()) {
      const { title, lines } = domains[i];
      const chosen: Chosen = { selectMC: title, responseData: lines };
      this.tree(domains[i], x, 430, () => this.go(`userprogress2${this.edition}`, chosen));
    }
    this.friend(GRADES_OF[this.edition][0], (places[0] + places[1]) / 2, 250, 466);
    for (const [i, x] of places.entries()) {
      this.surface.rect(x, 500, 300, 50, PALETTE.paper, 25);
      showProgress(this.surface.part(x, 500), domains[i].lines);
    }
  }
}

export class ProgressTopics extends Page<Chosen> {
  constructor(private readonly edition: EditionSuffix) {
    super(`userprogress2${edition}`);
  }

  protected build({ selectMC = '', responseData = [] }: Chosen) {
    const grades = GRADES_OF[this.edition];
    const domain = grades.flatMap(domainsOf).find(({ title }) => title === selectMC);
    this.friendUnder(domain?.tree ?? 'tree-numbers', grades[0]);
    const { left, top, width, height } = PAGE;
    const step = Math.min(92, height / responseData.length);
    const first = top + (height - step * responseData.length) / 2;
    for (const [i, line] of responseData.entries()) {
      const { ground, plate } = topicColours(i);
      const row = this.surface.part(left, first + step * (i + 0.5));
      row.rect(width / 2, 0, width, step - 12, ground, 24).setStrokeStyle(5, PALETTE.paper);
      this.plate(row, 14, 0, line.title, plate, 400);
      showProgress(row.part(570, 0), [line]);
    }
    this.title(this.words(selectMC), `userprogress${this.edition}`);
  }
}

/** Shows how many games of these topics were played, also by a plant that has grown with them, and for how long. */
function showProgress(place: Surface<'menus'>, lines: readonly TopicProgress[]) {
  const sum = (count: (line: TopicProgress) => number) => lines.reduce((all, line) => all + count(line), 0);
  const [played, all] = [sum(line => line.played), sum(line => line.games)];
  place.picture(`plant-${played ? 1 + Math.floor((2 * played) / all) : 0}` as PictureName<'menus'>, -116, -1, 38);
  shrink(place.text(-52, 0, `${played} / ${all}`, 24), 84);
  shrink(place.text(64, 0, secondsToHms(sum(line => line.seconds)), { size: 22, color: PALETTE.inkSoft }), 140);
}

/** Adds up grades 1 to 5, practice and challenges together. */
async function juniorProgress(): Promise<DomainProgress[]> {
  const played = await playedGames(learningTime.juniors);
  return BOARDS.map(({ title, tree, concepts }) => {
    const conceptsOf = (topic: Topic) => concepts.filter(([, , name]) => name === topic).map(([screen]) => screen);
    const challenges = (topic: Topic) => conceptsOf(topic).flatMap(gamesOf);
    return { title, tree, lines: topicsPlayed(title, [1, 2, 3, 4, 5], played, challenges) };
  });
}

/** Adds up grades 6 to 8. */
async function seniorProgress(): Promise<DomainProgress[]> {
  const played = await playedGames(learningTime.seniors);
  return domainsOf(6).map(({ title, tree }) => ({ title, tree, lines: topicsPlayed(title, [6, 7, 8], played) }));
}

type GamesPlayed = ReadonlyMap<string, Played>;

/** Returns what was played of each topic that has games. */
function topicsPlayed(
  domain: string,
  grades: readonly Grade[],
  played: GamesPlayed,
  challenges: (topic: Topic) => readonly Game[] = () => [],
): TopicProgress[] {
  const domains = grades.flatMap(domainsOf).filter(({ title }) => title === domain);
  const listed = domains.flatMap(({ screen }) => gamesIn(screen));
  return TOPICS.map(topic => {
    const practice = listed.filter(({ place }) => place.topic === topic).map(({ game }) => game);
    const all = [...new Set([...practice, ...challenges(topic)])];
    return {
      title: topic,
      games: all.length,
      played: all.filter(game => isPlayed(game, played)).length,
      seconds: all.reduce((sum, game) => sum + secondsOf(game, played), 0),
    };
  }).filter(topic => topic.games);
}

/**
 * Returns whether the child has played a game: a challenge to its end, any other game up to its first answer. Of practice, only
 * right answers are in the records.
 */
const isPlayed = (game: Game, played: GamesPlayed) =>
  game.frame === 'challenge'
    ? ['fullycomplete', 'playedwithhint'].includes(progressOf(game))
    : namesOf(game).some(name => played.get(name)?.answers);

const secondsOf = (game: Game, played: GamesPlayed) =>
  namesOf(game).reduce((sum, name) => sum + (played.get(name)?.seconds ?? 0), 0);

/**
 * Returns the names under which a game stands in the records: its states, and in grades 6 to 8 its telemetry id. Until version
 * 5.0.5 all practice games used their telemetry id. Where games share an id, its records count for the first of them.
 */
function namesOf(game: Game): string[] {
  const states = game.levels.map(({ state }) => state);
  return games.find(({ id }) => id === game.id) === game ? [game.id, ...states] : states;
}

async function playedGames(records: typeof learningTime.juniors): Promise<GamesPlayed> {
  const found = await records.playedGames();
  return new Map(found.map(game => [game.gameId, game]));
}
