// A grade's domains: a tree for each, which tells by the sign at its foot what grows there.
import { domainScreenOf, domainsOf, type Grade } from './domains';
import { Menu, side } from './menu';
import { PRACTICE } from './modes';
import { VideoDownload } from './videos';

export class DomainTrees extends Menu {
  constructor(private readonly grade: Grade) {
    super(domainScreenOf(grade));
  }

  protected build() {
    this.surface.ground('meadow');
    const domains = domainsOf(this.grade);
    const videos = new VideoDownload(this);
    const crowded = domains.length > 4;
    for (const [i, x] of side(domains.length, crowded ? 188 : 222).entries()) {
      const { screen, title, tree } = domains[i];
      this.tree(tree, title, x, () => this.go(screen)).scale *= crowded ? 0.92 : 1;
      void videos.offer(screen, { x: x + 66, y: 448 });
    }
    this.title(this.words(`grade${this.grade}`), this.grade > 5 ? `${PRACTICE}zqx` : PRACTICE);
  }
}
