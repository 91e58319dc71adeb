import type { BundleName } from '@kelvra/platform';
import type { Host } from './Host';
import type { PageStack, StackEvents, StackedPage } from './PageStack';
import type { HostPage } from './Phone';

/** What the application does with its pages, whatever shows them. */
export abstract class AppScreen<Page extends StackedPage> implements StackEvents<Page> {
  protected host!: Host;
  protected abstract readonly pages: PageStack<Page>;

  /** The home runs once, below all other pages. */
  abstract startHome(): void;
  abstract exitApp(): void;
  abstract onArrange(top: Page | undefined): void;
  protected abstract showPage(page: HostPage): void;

  attach(host: Host) {
    this.host = host;
  }

  openPage(page: HostPage) {
    // Several requests may find out at once that the session is over.
    if (page.kind === 'login' && this.pages.top?.kind === 'login') return;
    this.showPage(page);
  }

  onHide({ bundle }: Page) {
    if (bundle === 'im') void this.host.send('action_im_bundle_disappear');
  }

  onUncover({ bundle }: Page) {
    if (bundle) void this.host.reappear(bundle);
  }

  isShowing(name: BundleName) {
    return this.pages.top?.bundle === name;
  }

  closePage(kind: HostPage['kind']) {
    const page = this.pages.find((other) => other.kind === kind);
    if (page) this.close(page);
  }

  closeBundle(name: BundleName) {
    const page = this.pages.find(({ bundle }) => bundle === name);
    if (page) this.close(page);
  }

  popToHome() {
    this.startHome();
    this.pages.closeAbove(this.pages.find(({ kind }) => kind === 'home'));
  }

  turn(orientation: 'landscape' | 'portrait') {
    if (this.pages.top) this.pages.top.isLandscape = orientation === 'landscape';
    this.pages.arrange();
  }

  protected close(page: Page) {
    if (this.pages.size === 1) this.startHome();
    this.pages.close(page);
  }

  /** What the back key does when the bundle in front leaves it to the application. */
  protected leaveTop() {
    const { top, size } = this.pages;
    if (top && size > 1) this.close(top);
    else this.exitApp();
  }
}
