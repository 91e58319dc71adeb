import type { BundleName } from '@kelvra/platform';
import type { Page, Request } from '@playwright/test';
import type { SampleLink } from '../../sandbox/service/sampleLinks';
import { Journey } from './journey';

/** A page that polls or keeps its spinner is judged as it stands after this time. */
const BUSY_TIMEOUT = 3_000;

const ARROW_TIMEOUT = 5_000;
const TAP_TIMEOUT = 20_000;
/** Only a page that does not show its content again takes this long. */
const RECOVERY_TIMEOUT = 6_000;

/** Runs in the phone's page: lets the bundle render, then tells what it shows. */
async function inspect(bundle: string) {
  await new Promise((resolve) => requestAnimationFrame(() => requestIdleCallback(resolve, { timeout: 500 })));
  const body = document.querySelector<HTMLIFrameElement>(`iframe[name=${bundle}]`)?.contentDocument?.body;
  const visible = (selector: string) =>
    [...(body?.querySelectorAll(selector) ?? [])].filter(
      (element) =>
        element.checkVisibility({ visibilityProperty: true }) && element.getBoundingClientRect().height > 0,
    );
  const isContent = (element: Element) =>
    element.matches('iframe, video, canvas, svg, input, textarea, [style*="background-image"]') ||
    [...element.childNodes].some((node) => node.nodeValue?.trim());
  // Toasts come and go.
  const lines = visible(':not([role=status], [role=status] *)').filter((element) =>
    [...element.childNodes].some((node) => node.nodeType === 3 && node.nodeValue?.trim()),
  );
  const { clientWidth = 0, clientHeight = 0 } = body?.ownerDocument.documentElement ?? {};
  /** Not on another tab, which stands beside the screen. */
  const isInFront = (element: Element) => {
    const { left, right } = element.getBoundingClientRect();
    return left < clientWidth && right > 0;
  };
  const textsOf = (elements: Element[]) => elements.map((element) => element.textContent!.trim());
  return {
    isBlank: !visible('*').some(isContent),
    isLoading: visible('[role=progressbar], [aria-busy=true], [aria-label^="加载中"]').length > 0,
    hasUpdateNotice: visible('[data-testid=update-notice]').length > 0,
    canAskAgain: visible('[data-testid=page-state]').some(isInFront),
    /** The host's page, which hides that of the bundle. */
    asksForLogIn: document.querySelector('.phone .login') !== null,
    notices: textsOf(visible('[role=status]')),
    arrows: visible('[aria-label="返回"]').length,
    texts: textsOf(lines),
    textsOnScreen: textsOf(
      lines.filter((element) => isInFront(element) && element.getBoundingClientRect().top < clientHeight),
    ),
  };
}

/** Times of day, countdowns, carousels and the numbers of visits go on. A "0" may stand for what isn't known. */
const clocks = /^[1-9]\d*$|\d+(: ?\d\d)+|(\d+[天时分秒])+|\d+s后\S*|^\d+\/\d+$/g;

type Seen = Awaited<ReturnType<typeof inspect>>;

const texts = (seen: Pick<Seen, 'texts'>) => seen.texts.map((text) => text.replace(clocks, 'time'));

/** Those of the first texts that the others lack, or hold less often. */
function textsBeyond(some: string[], others: string[]): string[] {
  const rest = [...others];
  return some.filter((text) => {
    const at = rest.indexOf(text);
    if (at >= 0) rest.splice(at, 1);
    return at < 0;
  });
}

/** How a page says that something is missing. */
const failureWords = /失败|错误|出错|异常|重试|稍后|网络/;
const retryButton = /^重新加载$/;

const coveredRetry = 'something covers the way to ask again';

const quote = (found: string[]) => `"${found.slice(0, 4).join(' | ').slice(0, 160)}"`;

/** The ways to be without a session. Only the service knows of the second. */
const endings = {
  'nobody is logged in': () => window.host.set({ user: 'none' }),
  'the session has ended': () => window.host.service.logOut(window.host.token),
};

export type Outage = 'service' | 'network';

const bundleOf = ({ link }: SampleLink) => link.split('/')[2] as BundleName;

/** Opens one link after another in the same host page, each in a newly started bundle, and reports the faults. */
export class LinkVisitor {
  /** Only a page that stays blank takes this long. */
  blankTimeout = 30_000;
  private errors: string[] = [];
  private readonly pending = new Set<Request>();
  private requestCount = 0;
  /** The paths of the service that the page asked for, in order. */
  private asked: string[] = [];
  private readonly notices = new Set<string>();
  private app?: string;
  private readonly phone: Journey;

  private constructor(
    private readonly page: Page,
    private readonly query: Record<string, string>,
  ) {
    this.phone = new Journey(page, query.world);
  }

  static async start(page: Page, query: Record<string, string>) {
    const visitor = new LinkVisitor(page, query);
    page.on('pageerror', (error) => visitor.errors.push(`uncaught: ${error.stack || error.message}`));
    page.on('console', (message) => {
      if (message.text().startsWith('caught: ')) visitor.errors.push(message.text());
    });
    page.on('request', (request) => {
      const isOfBundle = request.frame() !== page.mainFrame();
      if (!isOfBundle || !['document', 'script', 'fetch', 'xhr'].includes(request.resourceType())) return;
      visitor.pending.add(request);
      visitor.requestCount += 1;
      const path = /^\/worlds\/[^/]+\/(?:api|webApi|iop)\/+(.*)/.exec(new URL(request.url()).pathname)?.[1];
      if (path) visitor.asked.push(`/${path}`);
    });
    page.on('requestfinished', (request) => visitor.pending.delete(request));
    page.on('requestfailed', (request) => visitor.pending.delete(request));
    // `reportCrash` logs what an error boundary has caught.
    await page.addInitScript(() => {
      const { error } = console;
      console.error = (...values) =>
        values[0] instanceof Error ? error(`caught: ${values[0].stack}`) : error(...values);
    });
    return visitor;
  }

  /**
   * `cover` opens over the page and closes again, which must leave the page as it was. With `isLoggedOut` the link opens
   * without a session too.
   */
  async visit(sample: SampleLink, cover?: SampleLink['link'], isLoggedOut = false): Promise<string[]> {
    const { allows = [] } = sample;
    const seen = await this.open(sample);
    // What a page says while it loads goes with the response.
    const lost = cover && !seen.isLoading ? await this.cover(sample, cover, seen) : undefined;
    const change = lost === undefined ? [] : [`changed by ${cover}: without ${lost}`];
    const faults = [
      ...this.errors,
      seen.isBlank && 'blank page',
      seen.hasUpdateNotice && 'update notice',
      ...change,
    ];
    if (isLoggedOut) faults.push(...(await this.visitLoggedOut(sample, seen)));
    return faults
      .filter((fault) => fault !== false)
      .filter((fault) => !allows.some((allowed) => fault.startsWith(allowed)));
  }

  /**
   * A page that isn't for everybody asks for the log-in, and after it shows what it shows to whoever is logged in. Who
   * leaves the log-in reads why there is nothing to see.
   */
  private async visitLoggedOut(sample: SampleLink, seen: Seen): Promise<string[]> {
    const { user = 'owner' } = sample;
    const fresh = { ...seen, texts: seen.textsOnScreen };
    const faults: string[] = [];
    for (const [name, end] of Object.entries(endings)) {
      const { asksForLogIn } = await this.open(sample, () => this.page.evaluate(end));
      const hidden = asksForLogIn ? undefined : await this.findLost(sample, fresh);
      if (asksForLogIn && name === 'nobody is logged in') faults.push(...(await this.leaveLogIn(sample)));
      await this.page.evaluate((user) => window.host.logIn(user), user);
      if (!asksForLogIn && hidden === undefined) break;
      if (!asksForLogIn) faults.push(`asks for no log-in when ${name}: without ${hidden}`);
      const lost = await this.findLost(sample, fresh);
      if (lost !== undefined) faults.push(`recovers by half: without ${lost} after the log-in, when ${name}`);
      faults.push(...this.errors);
    }
    return faults;
  }

  private async leaveLogIn(sample: SampleLink): Promise<string[]> {
    const { allows = [] } = sample;
    await this.phone.back();
    const { isLoading, texts } = await this.settle(bundleOf(sample), allows);
    if (isLoading && !allows.includes('never ends loading')) return ['loads for ever without a log-in'];
    const untrue = texts.filter((text) => /网络不好|服务器出错/.test(text));
    return untrue.length ? [`says ${quote(untrue)} without a log-in`] : [];
  }

  /**
   * Opens the link while the service fails, or on a phone without a network, and lets it recover. The page has one way
   * back. After a tap it shows what it shows when nothing has failed, and with the network it does so by itself.
   */
  async visitFailing(sample: SampleLink, outage: Outage): Promise<string[]> {
    const { allows = [] } = sample;
    const fresh = await this.open(sample);
    await (outage === 'service' ? this.fail('*') : this.setOnline(false));
    const faults = await this.visit(sample);
    const { canAskAgain } = await this.look(sample);
    if (canAskAgain) {
      const arrows = await this.countArrows(sample);
      if (arrows !== 1) faults.push(`${arrows} ways back`);
    }
    if (outage === 'service') {
      await this.phone.endForced();
      if (canAskAgain) faults.push(...(await this.recover(sample, fresh)));
    } else {
      if (canAskAgain && !(await this.tapRetry(sample, { trial: true }))) faults.push(coveredRetry);
      await this.setOnline(true);
      const lost = await this.findLost(sample, fresh);
      if (lost !== undefined) faults.push(`recovers by half: without ${lost} when the network is back`);
    }
    return faults.filter((fault) => !allows.some((allowed) => fault.startsWith(allowed)));
  }

  private setOnline = (online: boolean) =>
    this.page.evaluate((online) => window.host.set({ online }), online);

  /**
   * Opens the link once for each of its requests, and lets that one fail. Meanwhile the page may lack something, but
   * shows nothing that isn't so, unless it tells of the failure. After a tap or on return it is as if nothing had failed.
   */
  async visitHalfFailing(sample: SampleLink): Promise<string[]> {
    const { allows = [] } = sample;
    let fresh = await this.open(sample);
    const faults: string[] = [];
    const asked = [...this.asked];
    for (const [at, path] of asked.entries()) {
      const earlier = asked.slice(0, at).filter((other) => other === path).length;
      let found = await this.visitWithout(sample, fresh, path, earlier);
      if (found.length) {
        // What a first visit shows once is no loss.
        fresh = await this.open(sample);
        found = await this.visitWithout(sample, fresh, path, earlier);
      }
      faults.push(...found.map((fault) => `${fault}, without ${path}${earlier ? ` ${earlier + 1}` : ''}`));
    }
    return faults.filter((fault) => !allows.some((allowed) => fault.startsWith(allowed)));
  }

  /** `earlier` requests to the path get their response before it fails. */
  private async visitWithout(sample: SampleLink, fresh: Seen, path: string, earlier: number) {
    const seen = await this.open(sample, async () => {
      if (earlier) await this.phone.force({ path, times: earlier });
      await this.fail(path);
    });
    await this.phone.endForced();
    const faults = [...this.errors];
    if (seen.isLoading && !fresh.isLoading) faults.push('never ends loading');
    const lost = textsBeyond(texts(fresh), texts(seen));
    // "1,200 points" without their number aren't strange.
    const strange = textsBeyond(texts(seen), texts(fresh)).filter(
      (text) => /\d/.test(text) || !lost.some((whole) => whole.includes(text)),
    );
    if (!strange.length && !lost.length) return faults;
    const hasRetry =
      (seen.canAskAgain && !fresh.canAskAgain) || strange.some((text) => retryButton.test(text));
    const isTold = hasRetry || [...this.notices, ...strange].some((text) => failureWords.test(text));
    if (hasRetry) faults.push(...(await this.recover(sample, fresh)));
    else {
      const missing = await this.cover(sample, `rn://${bundleOf(sample)}/Nowhere`, fresh);
      const state = seen.isLoading ? 'keeps loading' : 'stays';
      if (missing !== undefined) faults.push(`${state} without ${missing}`);
    }
    if (isTold || !strange.length) return faults;
    const untrue = (await this.findUntrue(sample, seen)).filter((text) => strange.includes(text));
    return untrue.length ? [`shows ${quote(untrue)}`, ...faults] : faults;
  }

  private fail = (path: string) =>
    this.phone.force({ path, status: 500, text: '{"error":"Internal Server Error"}', times: 1e9 });

  /** What the page showed, but never shows when nothing fails. */
  private async findUntrue(sample: SampleLink, before: Seen): Promise<string[]> {
    await this.open(sample);
    const end = Date.now() + RECOVERY_TIMEOUT;
    for (;;) {
      // A list may need some time for its lower rows.
      const untrue = textsBeyond(texts(before), texts(await this.look(sample)));
      if (!untrue.length || Date.now() > end) return untrue;
    }
  }

  private async recover(sample: SampleLink, fresh: Seen): Promise<string[]> {
    if (!(await this.tapRetry(sample))) return [coveredRetry];
    const lost = await this.findLost(sample, fresh);
    return lost === undefined ? [] : [`recovers by half: without ${lost}`];
  }

  /** Whether a tap reaches what asks again. A `trial` only tries. */
  private tapRetry(sample: SampleLink, { trial = false } = {}): Promise<boolean> {
    const frame = this.page.frameLocator(`iframe[name=${bundleOf(sample)}]`);
    return frame
      .getByTestId('page-state')
      .or(frame.getByText(retryButton))
      .filter({ visible: true })
      .first()
      .click({ timeout: TAP_TIMEOUT, trial })
      .then(() => true)
      .catch(() => false);
  }

  /** What the page has lost when another one was over it. */
  private async cover(sample: SampleLink, cover: SampleLink['link'], before: Seen) {
    const bundle = bundleOf(sample);
    await this.phone.openOver(cover);
    await this.settle(bundle, sample.allows ?? []);
    await this.page.evaluate((bundle) => window.host.screen.closeBundle?.(bundle), bundle);
    // A covered list may drop rows that are further down.
    return this.findLost(sample, { ...before, texts: before.textsOnScreen });
  }

  /** Some of the texts that the page showed and should show again, but does not. */
  private async findLost(sample: SampleLink, before: Seen): Promise<string | undefined> {
    await this.settle(bundleOf(sample), sample.allows ?? []);
    const end = Date.now() + RECOVERY_TIMEOUT;
    for (;;) {
      const seen = await this.look(sample);
      // A list may have rendered more rows by now.
      const lost = texts(before).filter((text) => !texts(seen).includes(text));
      if (!lost.length && (before.canAskAgain || !seen.canAskAgain)) return undefined;
      if (Date.now() > end) return quote(lost);
    }
  }

  private look = (sample: SampleLink) => this.page.evaluate(inspect, bundleOf(sample));

  /** A page without a title bar gets its arrow a moment later. */
  private async countArrows(sample: SampleLink): Promise<number> {
    const end = Date.now() + ARROW_TIMEOUT;
    for (;;) {
      const { arrows } = await this.look(sample);
      if (arrows || Date.now() > end) return arrows;
    }
  }

  private async open(sample: SampleLink, prepare?: () => Promise<unknown>) {
    await this.reset(sample);
    await prepare?.();
    await this.phone.openOver(sample.link);
    return this.settle(bundleOf(sample), sample.allows ?? []);
  }

  private async reset({ user = 'owner', app }: SampleLink) {
    const { page } = this;
    if (this.app !== (app ?? 'kelvra')) {
      this.app = app ?? 'kelvra';
      await page.goto(
        `/?${new URLSearchParams({ ...this.query, app: this.app, open: 'native://user/info' })}`,
      );
      await page.waitForFunction(() => window.host);
    }
    await page.evaluate(async (user) => {
      const { host } = window;
      // With the home running below, each page would be blamed for its faults.
      Object.assign(host.screen, { startHome() {} });
      host.screen.restart?.();
      host.store.clear();
      Object.assign(host.home, { houses: undefined, orderId: undefined });
      await host.set({ user });
    }, user);
    this.errors = [];
    this.asked = [];
    this.notices.clear();
    this.pending.clear();
  }

  /** A page has settled when it shows content and two renders in a row started no request. */
  private async settle(bundle: BundleName, allows: string[]) {
    const start = Date.now();
    let shownSince: number | undefined;
    let quietRounds = 0;
    for (;;) {
      const countBefore = this.pending.size ? -1 : this.requestCount;
      const seen = await this.page.evaluate(inspect, bundle);
      for (const notice of seen.notices) this.notices.add(notice);
      quietRounds = countBefore === this.requestCount ? quietRounds + 1 : 0;
      if (Date.now() - start > this.blankTimeout) return seen;
      if (seen.isBlank && !seen.asksForLogIn && !allows.includes('blank page')) continue;
      shownSince ??= Date.now();
      const isLoading = seen.isLoading && !allows.includes('never ends loading');
      if (quietRounds >= 2 && !isLoading) return seen;
      if (!this.pending.size && Date.now() - shownSince > BUSY_TIMEOUT) return seen;
    }
  }
}
