import type { BundleName } from '@kelvra/platform';
import { h } from './h';
import { slide } from './slide';

export interface StackedPage {
  kind: string;
  /** What slides in and out. */
  element: HTMLElement;
  /** What lies in the stack: the element itself, or the frame that holds it. */
  layer: HTMLElement;
  bundle?: BundleName;
  isLandscape?: boolean;
  hasTabBar?: boolean;
  remove(): void;
}

/** The phone's page stack. Only the top page is visible, except during a transition. */
export class PageStack {
  /**
   * As on a phone, the second half of a double tap must not reach the page that comes into view. `pointer-events: none`
   * would do that too, but a bundle that lays out meanwhile stays deaf to the wheel: Chromium takes it for not scrollable.
   */
  private readonly shield = h('div', { className: 'shield', hidden: true });
  readonly element = h('div', { className: 'stack' }, this.shield);
  private pages: StackedPage[] = [];
  private changes = 0;

  constructor(
    private readonly events: {
      /** Called when the top page, or how it is shown, changes. */
      onArrange(top: StackedPage | undefined): void;
      onCover(page: StackedPage): void;
      onUncover(page: StackedPage): void;
    },
  ) {}

  get top() {
    return this.pages.at(-1);
  }

  get size() {
    return this.pages.length;
  }

  /** The uppermost page of a bundle or of a kind. */
  find(isWanted: (page: StackedPage) => boolean) {
    return this.pages.findLast(isWanted);
  }

  open(page: StackedPage): void {
    const covered = this.top;
    this.pages.push(page);
    if (!covered) {
      this.arrange();
      return;
    }
    this.events.onCover(covered);
    void this.change(page, 'in', covered);
  }

  putBelow(page: StackedPage): void {
    this.pages.unshift(page);
    this.arrange();
  }

  close(page: StackedPage): void {
    if (page !== this.top) {
      this.drop(page);
      return;
    }
    this.pages.pop();
    void this.change(page, 'out', page).then(() => page.remove());
    if (this.top) this.events.onUncover(this.top);
  }

  /** Closes all pages above the one, with one movement. */
  closeAbove(lowest: StackedPage | undefined): void {
    const { top } = this;
    for (const page of this.pages) if (page !== lowest && page !== top) this.drop(page);
    if (top && top !== lowest) this.close(top);
  }

  clear(): void {
    for (const page of this.pages) this.drop(page);
  }

  /** Shows the uppermost page, and `other` with it. */
  arrange(other?: StackedPage): void {
    const { top, pages } = this;
    const order = !other || pages.includes(other) ? pages : [...pages, other];
    for (const layer of this.element.children as Iterable<HTMLElement>) {
      if (layer === this.shield) continue;
      layer.style.visibility = 'hidden';
      layer.inert = true;
    }
    order.forEach((page, index) => {
      const isShown = page === top || page === other;
      page.element.style.visibility = isShown ? 'visible' : 'hidden';
      page.layer.style.zIndex = String(index);
      if (!isShown) return;
      page.layer.style.visibility = 'visible';
      page.layer.inert = false;
    });
    this.events.onArrange(top);
  }

  private async change(moving: StackedPage, way: 'in' | 'out', other: StackedPage) {
    this.changes += 1;
    const change = this.changes;
    this.arrange(other);
    this.shield.hidden = false;
    await slide(moving.element, way);
    // A later transition has taken over.
    if (change !== this.changes) return;
    this.shield.hidden = true;
    this.arrange();
  }

  private drop(page: StackedPage) {
    if (!this.pages.includes(page)) return;
    this.pages = this.pages.filter((other) => other !== page);
    page.remove();
    this.arrange();
  }
}
