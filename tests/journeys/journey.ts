import type { BundleName } from '@kelvra/platform';
import { test as base, expect, type Page } from '@playwright/test';
import type { ForcedAnswer, LogRecord } from '../../sandbox/service';

/** A phone in its page, with a copy of all data of its own. */
class Journey {
  constructor(
    readonly page: Page,
    private readonly world: string,
  ) {}

  /** Starts the phone. The query is that of the host page: `open` (a route URL), `user`, `os`, `app` ... */
  async start(query: Record<string, string> = {}) {
    await this.page.goto(`/?${new URLSearchParams({ world: this.world, ...query })}`);
    await this.page.waitForFunction(() => window.host);
  }

  /** The pages of one bundle. */
  bundle(name: BundleName) {
    return this.page.frameLocator(`iframe[name=${name}]`);
  }

  /** The phone's own back key. */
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

  /** Lays an answer in the way of the next request to its path. */
  async force(answer: ForcedAnswer) {
    await this.page.request.post(`/worlds/${this.world}/answers`, { data: answer });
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
