import type { BundleName } from '@kelvra/platform';

export interface StackedPage {
  kind: string;
  bundle?: BundleName;
  isLandscape?: boolean;
  remove(): void;
}

export interface StackEvents<Page extends StackedPage> {
  /** Called when the top page, or how it is shown, changes. */
  onArrange(top: Page | undefined): void;
  /** Called when the top page closes, or another one covers it. */
  onHide(page: Page): void;
  onUncover(page: Page): void;
}

/** The application's pages, one above another. */
export class PageStack<Page extends StackedPage> {
  protected pages: Page[] = [];

  constructor(protected readonly events: StackEvents<Page>) {}

  /** The uppermost is last. */
  get all(): readonly Page[] {
    return this.pages;
  }

  get top() {
    return this.pages.at(-1);
  }

  get size() {
    return this.pages.length;
  }

  /** The uppermost page of a bundle or of a kind. */
  find(isWanted: (page: Page) => boolean) {
    return this.pages.findLast(isWanted);
  }

  open(page: Page): void {
    const covered = this.top;
    this.pages.push(page);
    if (!covered) {
      this.arrange();
      return;
    }
    this.events.onHide(covered);
    void this.change(page, 'in', covered);
  }

  putBelow(page: Page): void {
    this.pages.unshift(page);
    this.arrange();
  }

  close(page: Page): void {
    if (page !== this.top) {
      this.drop(page);
      return;
    }
    this.pages.pop();
    this.events.onHide(page);
    void this.change(page, 'out', page).then(() => page.remove());
    if (this.top) this.events.onUncover(this.top);
  }

  /** Closes all pages above the one, with one movement. */
  closeAbove(lowest: Page | undefined): void {
    const { top } = this;
    for (const page of this.pages) if (page !== lowest && page !== top) this.drop(page);
    if (top && top !== lowest) this.close(top);
  }

  clear(): void {
    for (const page of this.pages) this.drop(page);
  }

  arrange(): void {
    this.events.onArrange(this.top);
  }

  /** The top page comes or goes; `other` stays in sight meanwhile. */
  protected async change(_moving: Page, _way: 'in' | 'out', _other: Page): Promise<void> {
    this.arrange();
  }

  private drop(page: Page) {
    if (!this.pages.includes(page)) return;
    this.pages = this.pages.filter((other) => other !== page);
    page.remove();
    this.arrange();
  }
}
