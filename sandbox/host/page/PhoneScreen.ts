/*
 * Puts a phone's screen together from layers and moves pages on and off its stack. Bundles render
 * in frames kept in one map by name, so opening a bundle again reuses its frame, while the host's
 * own pages are built as plain elements. Both end up as a `ShownPage` with a `remove` function
 * that undoes them. The launcher hides or reveals the application, and `hasHome` remembers whether
 * the home has already been started. Loading is asynchronous: the busy layer covers the gap until
 * a bundle's root is there or has failed.
 */
import type { AlbumPicture, BundleName } from '@kelvra/platform';
import { dragWithMouse } from '../../../packages/platform/web/dragWithMouse';
import { AppScreen } from '../AppScreen';
import { keepHome } from '../modules/homeData';
import type { HostPage, LaunchProps, Notice, Screen } from '../Phone';
import { BundleFrame } from './BundleFrame';
import { h } from './h';
import { viewOf } from './pages';
import { albumPage } from './pages/albumPage';
import type { PageView } from './pages/PageView';
import { type ShownPage, SlidingStack } from './SlidingStack';
import { swipeBack } from './swipeBack';
import { tabBar } from './tabBar';

/** The phone's screen, with the pages of the bundles and the host's own. */
export class PhoneScreen extends AppScreen<ShownPage> implements Screen {
  /**
   * Assigned only in the constructor body, after `pages` has been given `this`, so the stack must
   * not arrange anything while it is being constructed: `onArrange` reads this element.
   */
  readonly element: HTMLElement;
  /** Called when the side panel needs to re-render. */
  onRefresh = () => {};
  protected readonly pages = new SlidingStack(this);
  /**
   * Pages above the home are popped first, and then the bundles are told which tab was chosen.
   */
  private readonly bar = tabBar((tab) => {
    this.popToHome();
    void this.host.send('home_page_tab_change', { tab });
  });
  private readonly overlay = h('div', { className: 'overlay' });
  private readonly busy = h('div', { className: 'busy', hidden: true }, h('i'));
  private readonly launcher: HTMLElement;
  private readonly frames = new Map<BundleName, BundleFrame>();
  private hasHome = false;

  constructor() {
    super();
    const icon = h(
      'button',
      { className: 'app-icon', onclick: () => this.launch() },
      h('b', {}, 'K'),
      'Kelvra',
    );
    this.launcher = h('div', { className: 'launcher', hidden: true }, icon);
    const layers = [this.pages.element, this.bar, this.busy, this.launcher, this.overlay];
    this.element = h('div', { className: 'screen' }, ...layers);
    // A bundle's window calls this with itself. The frame with the same `contentWindow` connects
    // it; a window that belongs to no frame gets undefined.
    window.connectBundle = (realm) =>
      [...this.frames.values()].find(({ element }) => element.contentWindow === realm)?.connect(realm);
  }

  /**
   * The flag is set before the home has loaded, so a second call in the meantime starts no second
   * home. The home goes below pages that are already open, and the busy layer shows only if there
   * are none.
   */
  startHome() {
    if (this.hasHome) return;
    this.hasHome = true;
    this.busy.hidden = this.pages.size > 0;
    void this.startRoot('home', {}, (page) => this.pages.putBelow(page));
  }

  openBundle(name: BundleName, props: LaunchProps) {
    this.busy.hidden = false;
    void this.startRoot(name, props, (page) => this.pages.open(page));
  }

  protected showPage(page: HostPage) {
    this.openView(page.kind, (close) => viewOf(page, this.host, close));
  }

  /** The bundle of the uppermost page that isn't the host's own. */
  get bundleInView() {
    return this.pages.find(({ bundle }) => bundle !== undefined)?.bundle;
  }

  /**
   * The promise settles when the album page is removed: `openView` calls the view's `onClose`
   * there, and that calls `resolve` with the pictures, or with an empty list if the person left
   * without confirming.
   */
  pickPictures(most: number, videos: AlbumPicture[] = []) {
    return new Promise<AlbumPicture[]>((resolve) => {
      this.openView('album', (close) => albumPage(this.host, most, videos, resolve, close));
    });
  }

  /**
   * The frames stay in the map, so their bundles are reused. Resetting `hasHome` is what lets the
   * next launch open a home page again.
   */
  exitApp() {
    this.showApp(false);
    this.pages.clear();
    this.hasHome = false;
  }

  /** Ends all bundles, as when the system kills the app: the next page starts its bundle from scratch. */
  restart() {
    // Unlike `exitApp`, this drops the frames too, so `startRoot` finds none and creates new ones.
    // The home isn't started here; `startHome` has to be called for that.
    this.pages.clear();
    for (const { element } of this.frames.values()) element.remove();
    this.frames.clear();
    this.host.disconnectBundles();
    this.overlay.replaceChildren();
    this.hasHome = false;
    this.showApp(true);
  }

  /** The home key: the application goes on behind the launcher. */
  leave() {
    // Pages and `hasHome` are left alone, so launching again returns to the same stack.
    this.showApp(false);
    void this.host.send('action_activity_pause');
  }

  hideTabBar(name: BundleName, isHidden: boolean) {
    const page = this.pages.find(({ bundle }) => bundle === name);
    // The home renders its tabs itself.
    if (!page || name === 'home') return;
    // The flag lives on the page, so the bar is right again when the page comes back to the top.
    // Arranging applies it at once.
    page.hasTabBar = !isHidden;
    this.pages.arrange();
  }

  toast(text: string) {
    this.showFor(2000, h('div', { className: 'toast' }, text));
  }

  notify({ title, text, open }: Notice) {
    // Runs on a click, when `notice` below has long been assigned. The application comes out from
    // behind the launcher before `open` shows its page.
    const take = () => {
      notice.remove();
      if (!this.launcher.hidden) this.launch();
      open();
    };
    const notice = h('button', { className: 'notice', onclick: take }, h('b', {}, title), text);
    this.showFor(4000, notice);
  }

  /**
   * Does nothing behind the launcher. A host page closes; a bundle's page reacts on Android only,
   * where the bundle may handle the key itself by returning a truthy value from `pressBack`, and
   * otherwise the top page is left.
   */
  back() {
    const { top } = this.pages;
    if (!top || !this.launcher.hidden) return;
    if (!top.bundle) this.close(top);
    else if (!this.host.isAndroid || this.frames.get(top.bundle)?.adapter.pressBack?.()) return;
    else this.leaveTop();
  }

  refresh() {
    this.onRefresh();
  }

  /** The number on the application's icon. */
  showCount(count: number) {
    this.launcher.dataset.count = count > 0 ? String(count) : '';
  }

  private launch() {
    this.showApp(true);
    this.startHome();
  }

  private showApp(isActive: boolean) {
    this.launcher.hidden = isActive;
    for (const frame of this.frames.values()) frame.setActive(isActive);
  }

  /**
   * Opens a root of the bundle and hands it to `show` as a page. The frame enters the map before
   * the first wait, so a second call during loading shares it instead of making another.
   */
  private async startRoot(name: BundleName, props: LaunchProps, show: (page: ShownPage) => void) {
    const known = this.frames.get(name);
    if (name === 'decoration' && !known) keepHome(this.host);
    const frame = known ?? new BundleFrame(this.host, name);
    this.frames.set(name, frame);
    // Appending an iframe that is already in the document would move it and reload its bundle.
    if (!frame.element.isConnected) this.pages.element.append(frame.element);
    try {
      const roots = await frame.roots;
      const element = roots.open(props);
      // Its library loads and connects while the room still opens. The log-in reports a failure.
      if (name === 'im') this.host.chat.listen().catch(() => {});
      // The home counts as the home page only without props: `{}` gives 'home', while props with
      // one entry give 'bundle'.
      const kind = name === 'home' && !Object.keys(props).length ? 'home' : 'bundle';
      show({ kind, bundle: name, element, layer: frame.element, remove: () => roots.close(element) });
    } catch (error) {
      console.error(error);
      // A failed frame is forgotten, so the next attempt loads the bundle in a new one.
      frame.element.remove();
      this.frames.delete(name);
      this.toast('页面打开失败，请稍后再试');
    }
    this.busy.hidden = true;
  }

  /**
   * `close` refers to `page`, which is assigned further down, so `build` may hand it to handlers
   * but must not call it while building.
   */
  private openView(kind: string, build: (close: () => void) => PageView) {
    const close = () => this.close(page);
    const view = build(close);
    const element = h('section', { className: `page ${view.look ?? ''}` });
    // Compared with undefined, as only a missing title means no bar.
    if (view.title !== undefined) {
      const back = h('button', { className: 'back', ariaLabel: '返回', onclick: close });
      element.append(h('header', {}, back, h('h1', {}, view.title)));
    }
    element.append(view.content);
    if (view.content.matches('.body')) dragWithMouse(view.content, false);
    if (!this.host.isAndroid) swipeBack(element, close);
    // The element goes first, then `onClose` reports the outcome, which pages use to answer a
    // promise or stop a timer.
    const remove = () => {
      element.remove();
      view.onClose?.();
    };
    const page = { kind, element, layer: element, remove };
    this.pages.element.append(element);
    this.pages.open(page);
  }

  /** Updates the phone's bars for the top page. */
  onArrange(top: ShownPage | undefined) {
    const { bar, element } = this;
    // Without `Boolean`, an undefined second argument would make `toggle` flip the class on each
    // call instead of removing it.
    element.parentElement?.classList.toggle('landscape', Boolean(top?.isLandscape));
    bar.hidden = !top?.hasTabBar;
    // Measured after `hidden` is set, as a hidden bar has no height. A bar 50 pixels high lifts
    // the page's lower edge by 50px.
    if (top) top.element.style.bottom = bar.hidden ? '' : `${bar.offsetHeight}px`;
  }

  private showFor(time: number, element: HTMLElement) {
    this.overlay.append(element);
    setTimeout(() => element.remove(), time);
  }
}
