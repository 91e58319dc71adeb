import type { BundleName } from '@kelvra/platform';
import { test as base, expect, type FrameLocator, type Locator, type Page } from '@playwright/test';
import type { ForcedAnswer, LogRecord } from '../../sandbox/service';

type Name = string | RegExp;

/** What a person does on the pages of a bundle or of the host. Each step waits for its target. */
function steps(place: Locator | FrameLocator) {
  // Pages below the top one stay mounted.
  const visible = (locator: Locator) => locator.filter({ visible: true });
  const button = (name: Name) => place.getByRole('button', { name, exact: true });
  return {
    button,
    /** Taps the button (or `role`) with exactly this accessible name; a RegExp matches a part. */
    tap: (name: Name, role: 'button' | 'tab' | 'checkbox' | 'radio' | 'switch' | 'link' = 'button') =>
      place.getByRole(role, { name, exact: true }).click(),
    tapText: (text: Name) => visible(place.getByText(text, { exact: true })).click(),
    /** Replaces the text of the field with this label or placeholder. */
    type: (name: Name, text: string) => place.getByRole('textbox', { name }).fill(text),
    see: (text: Name) => expect(visible(place.getByText(text)).first()).toBeVisible(),
    seeNo: (text: Name) => expect(visible(place.getByText(text))).toHaveCount(0),
  };
}

/** A phone in its page, with a copy of all data of its own. */
export class Journey {
  constructor(
    readonly page: Page,
    private readonly world: string,
  ) {}

  /** Starts the phone. The query is that of the host page: `open` (a route URL), `user`, `os`, `app` ... */
  async start(query: Record<string, string> = {}) {
    await this.page.goto(`/?${new URLSearchParams({ world: this.world, ...query })}`);
    await this.page.waitForFunction(() => window.host);
  }

  /** Opens a link over the pages that are there, as a message on the phone does. */
  openOver(link: string) {
    const bundle = link.split('/')[2] as BundleName;
    return this.page.evaluate(
      ([bundle, app_router]) =>
        window.host.screen.openBundle?.(bundle, { extra_int_rn: 100, pageIndex: 100, app_router }),
      [bundle, link] as const,
    );
  }

  /** The host's own pages (log-in, payment, album). */
  get host() {
    return steps(this.page.locator('.phone'));
  }

  /** The panel beside the phone. */
  get panel() {
    return steps(this.page.locator('.panel'));
  }

  /** Runs a staff action by its label, or without one the next step; by default on the home's order. */
  staff(label?: string, orderId?: number) {
    return this.page.evaluate(([label, orderId]) => window.host.staff(label, orderId), [
      label,
      orderId,
    ] as const);
  }

  /** The pages of one bundle: a frame locator with `tap`, `type` and `see`. */
  bundle(name: BundleName) {
    const frame = this.page.frameLocator(`iframe[name=${name}]`);
    return Object.assign(frame, steps(frame));
  }

  /** Waits until the host's newest web page has slid in. Playwright can't see a frame move, and would tap beside. */
  async webPageRests() {
    const frame = this.page.locator('iframe.web').last();
    await expect
      .poll(() => frame.evaluate((element) => element.closest('.page')?.getAnimations().length))
      .toBe(0);
  }

  /**
   * Taps a button of the decoration home once it stands still. Scrolling to it closes the header above, and a response
   * moves the panels: Playwright can't foresee either, and the tap would miss.
   */
  async tapAtRest(button: Locator) {
    await button.scrollIntoViewIfNeeded();
    let last: string | undefined;
    const hasMoved = async () => {
      const before = last;
      last = JSON.stringify(await button.boundingBox());
      return last !== before;
    };
    await expect.poll(hasMoved, { intervals: [300] }).toBe(false);
    await button.click();
  }

  /** The phone's own back button. */
  back() {
    return this.page.evaluate(() => window.host.back());
  }

  /** What the client asked of the host, in order. */
  hostLog() {
    return this.page.evaluate(() => window.host.log);
  }

  /** What the client asked of the service, in order. */
  async serviceLog(): Promise<LogRecord[]> {
    return (await this.page.request.get(`/worlds/${this.world}/log`)).json();
  }

  /** The body of each request to a path of the service. */
  async asked(path: string) {
    return (await this.serviceLog()).filter((request) => request.path === path).map(({ body }) => body);
  }

  /** The code of the newest SMS; waits for the first one. */
  async smsCode(): Promise<string> {
    const newest = () => this.page.evaluate(async () => (await window.host.service.smsInbox()).at(-1)?.code);
    await expect.poll(newest).toBeDefined();
    return (await newest())!;
  }

  /** Forces the response to the next request to a path. */
  async force(answer: ForcedAnswer) {
    await this.page.request.post(`/worlds/${this.world}/answers`, { data: answer });
  }

  /** The service responds by itself again. */
  async endForced() {
    await this.page.request.delete(`/worlds/${this.world}/answers`);
  }
}

/** Gives each test its own `phone`, and fails it when the client threw an error that nobody caught. */
export const test = base.extend<{ phone: Journey }>({
  phone: async ({ page }, use, { testId }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    await use(new Journey(page, testId));
    expect(errors).toEqual([]);
  },
});

export { expect };
