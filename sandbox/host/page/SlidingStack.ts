import { PageStack, type StackedPage } from '../PageStack';
import { h } from './h';
import { slide } from './slide';

export interface ShownPage extends StackedPage {
  /** What slides in and out. */
  element: HTMLElement;
  /** What lies in the stack: the element itself, or the frame that holds it. */
  layer: HTMLElement;
  hasTabBar?: boolean;
}

/** The phone's page stack. Only the top page is visible, except during a transition. */
export class SlidingStack extends PageStack<ShownPage> {
  /**
   * As on a phone, the second half of a double tap must not reach the page that comes into view. `pointer-events: none`
   * would do that too, but a bundle that lays out meanwhile stays deaf to the wheel: Chromium takes it for not scrollable.
   */
  private readonly shield = h('div', { className: 'shield', hidden: true });
  readonly element = h('div', { className: 'stack' }, this.shield);
  private changes = 0;

  /** Shows the uppermost page, and `other` with it. */
  override arrange(other?: ShownPage): void {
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
    super.arrange();
  }

  protected override async change(moving: ShownPage, way: 'in' | 'out', other: ShownPage) {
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
}
