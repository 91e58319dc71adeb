/** A phone without glass: the application with its host, an engine for each bundle, and the pages in a stack. */
import { setTimeout as sleep } from 'node:timers/promises';
import './browser.mjs';
import { AppScreen } from '@sandbox/host/AppScreen';
import { Host } from '@sandbox/host/Host';
import { openLink } from '@sandbox/host/links';
import { listenForPushes } from '@sandbox/host/messages/push';
import { keepHome } from '@sandbox/host/modules/homeData';
import { thumbnails } from '@sandbox/host/modules/pictures';
import { PageStack } from '@sandbox/host/PageStack';
import { traffic } from './browser.mjs';
import { Engine } from './Engine.mjs';
import { imageSize } from './imageSize.mjs';

// Node draws no pictures and plays no videos.
thumbnails.get = async () => ({ path: 'file:///cache/still.jpg', width: 1280, height: 720 });

export class Phone extends AppScreen {
  pages = new PageStack(this);
  /** By bundle. Each lives as long as the application. */
  engines = new Map();
  /** What the bundles keep on the device. */
  storage = new Map();
  toasts = [];
  /** The style of an iPhone's clock. */
  clock = 'default';
  /** @type {import('@sandbox/host/Phone').Notice[]} */
  notices = [];
  isOnline = true;
  isAway = false;
  hasHome = false;
  lastRoot = 1;

  /** `fileOf` names the file of a bundle, `calls` what native modules take; `report` hears of each fault. */
  static async start({ os, size, textSize = 1, calls, fileOf, report, ...options }) {
    const model = [os, size].filter(Boolean).join('-');
    const { user = 'owner', app = 'kelvra', online = true, world, service, settings } = options;
    const screen = Object.assign(new Phone(), {
      ...{ calls, fileOf, report, imageSize, textSize },
      isOnline: online,
    });
    const host = await Host.start({ model, app, world, service, phone: { user, online }, settings }, screen);
    host.album.save = async () => {};
    host.album.read = async () => ({ items: [], hasNext: false });
    screen.attach(host);
    return screen;
  }

  get model() {
    return this.host.model;
  }

  get isAndroid() {
    return this.host.isAndroid;
  }

  /** What the system's bars cover; Android has its three keys at the bottom. */
  get insets() {
    const { statusBar, homeIndicator } = this.model;
    return { top: statusBar, right: 0, bottom: this.isAndroid ? 48 : homeIndicator, left: 0 };
  }

  // Its pages

  startHome() {
    if (this.hasHome) return;
    this.hasHome = true;
    this.pushes ??= listenForPushes(this.host);
    this.openRoot('home', {}, (page) => this.pages.putBelow(page));
  }

  openBundle(name, props) {
    this.openRoot(name, props, (page) => this.pages.open(page));
    // Its library loads and connects while the room still opens. The log-in reports a failure.
    if (name === 'im') this.host.chat.listen().catch(() => {});
  }

  openRoot(bundle, props, show) {
    const engine = this.engines.get(bundle) ?? this.load(bundle);
    this.lastRoot += 10;
    const rootTag = this.lastRoot;
    const kind = bundle === 'home' && !Object.keys(props).length ? 'home' : 'bundle';
    show({ kind, bundle, props, rootTag, remove: () => engine.end(rootTag) });
    engine.open(rootTag, props);
  }

  load(name) {
    if (name === 'decoration') keepHome(this.host);
    const adapter = {};
    let engine;
    this.host.connect(name, adapter, {
      get JSON() {
        return engine.realm.JSON;
      },
      get Promise() {
        return engine.realm.Promise;
      },
      get Error() {
        return engine.realm.Error;
      },
      queueMicrotask: (run) => void engine.later(run),
    });
    engine = new Engine(this, name, adapter);
    this.engines.set(name, engine);
    engine.runFile(this.fileOf(name));
    return engine;
  }

  /** An iPhone has one style for the clock of all pages, Android one for each activity (StatusBarModule.kt). */
  setClock(style, bundle) {
    const place = this.isAndroid ? this.pages.find((page) => page.bundle === bundle) : this;
    if (place) place.clock = style;
  }

  /** One of the host's own. What the person does there is its `answer`, before they leave it. */
  showPage(page) {
    const { host } = this;
    const leave = {
      login: () => host.token || host.giveUpLogIn(),
      pay: (isPaid = false) => page.settle(isPaid),
      album: (pictures = []) => page.pick(pictures),
    }[page.kind];
    const shown = { kind: page.kind, page, answer: undefined, remove: () => void leave?.(shown.answer) };
    this.pages.open(shown);
  }

  pickPictures(most) {
    return new Promise((pick) => this.showPage({ kind: 'album', most, pick }));
  }

  /** Android pauses the engine of an activity that another one covers; the home's stays awake (ReactActivity.java). */
  onArrange(top) {
    const covered = this.shown;
    this.shown = top;
    if (covered !== top) {
      const engine = this.engines.get(covered?.bundle);
      engine?.loseKeyboard();
      if (this.isAndroid && covered?.bundle !== 'home') engine?.pause();
    }
    const engine = this.engines.get(top?.bundle);
    if (!this.isAway) engine?.resume();
    // Whoever asks for it goes on at once, and the phone turns a little later.
    setTimeout(() => {
      if (this.shown !== top) return;
      // All engines of an iPhone hear of it (RCTDeviceInfo.mm).
      const turned = this.isAndroid ? [engine] : this.engines.values();
      for (const each of turned) each?.turn(Boolean(top?.isLandscape));
    }, 10);
  }

  exitApp() {
    this.pages.clear();
    this.hasHome = false;
    this.goAway();
  }

  restart() {
    this.pages.clear();
    this.end();
    this.engines.clear();
    this.host.disconnectBundles();
    this.hasHome = false;
  }

  toast(text) {
    this.toasts.push(text);
  }

  notify(notice) {
    this.notices.push(notice);
  }

  // What happens to all bundles at once

  goAway() {
    this.isAway = true;
    for (const engine of this.engines.values()) engine.pause();
  }

  comeBack() {
    this.isAway = false;
    if (!this.pages.size) this.startHome();
    // What another page covers on Android sleeps on.
    const isAwake = (name) => !this.isAndroid || name === 'home' || this.isShowing(name);
    for (const [name, engine] of this.engines) if (isAwake(name)) engine.resume();
  }

  async setOnline(online) {
    await this.host.set({ online });
    this.isOnline = online;
    for (const engine of this.engines.values()) {
      if (!online) for (const lose of engine.onOffline) lose();
      engine.emit('netInfo.networkStatusDidChange', this.netInfo);
    }
  }

  get netInfo() {
    const { isOnline } = this;
    return {
      type: isOnline ? 'wifi' : 'none',
      isConnected: isOnline,
      isInternetReachable: isOnline,
      details: isOnline ? { isConnectionExpensive: false } : null,
    };
  }

  // What a person does to it

  /** A link from outside, such as that of a notification, opens above whatever is there. */
  openLink(link) {
    if (this.isAway) this.comeBack();
    openLink(this.host, link.replaceAll('/worlds/links/', `/worlds/${this.host.options.world}/`));
  }

  /** The uppermost page of a bundle, and its engine: what lies under a page of the host. */
  get front() {
    return this.engines.get(this.pages.find(({ bundle }) => bundle)?.bundle);
  }

  /** Android's back key, and an iPhone's swipe from the edge. */
  async leavePage() {
    const { top } = this.pages;
    if (top?.bundle) await this.front.leave();
    else if (top) this.close(top);
  }

  // Its life

  get isBusy() {
    return traffic.requests > 0 || [...this.engines.values()].some((engine) => engine.isBusy);
  }

  /** Waits until nothing happens any more, at most so many milliseconds. */
  async rest(most = 3000) {
    const end = performance.now() + most;
    for (let calm = 0; calm < 3 && performance.now() < end; calm = this.isBusy ? 0 : calm + 1)
      await sleep(15);
  }

  end() {
    void this.pushes?.then((stop) => stop());
    this.pushes = undefined;
    for (const engine of this.engines.values()) engine.close();
  }
}
