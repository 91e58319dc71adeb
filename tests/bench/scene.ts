import { test } from '../journeys/journey';
import { Bench } from './Bench';
import { installProbe } from './probe';

/** A journey with measurements. Its `expect`s state the goal; `npm test` runs no scene. */
export const scene = test.extend<{ bench: Bench }>({
  bench: async ({ page }, use) => {
    await page.addInitScript(installProbe);
    await use(new Bench(page));
  },
});

export { expect } from '../journeys/journey';
export { median, repeat } from './Bench';
