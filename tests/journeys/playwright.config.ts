import { defineConfig } from '@playwright/test';
import { findBrowser } from '../../tools/findBrowser.mjs';

/** Begins first, as it would run alone in the end. */
const longest = 'whole-renovation.spec.ts';

export default defineConfig({
  outputDir: '../../.cache/journeys',
  fullyParallel: true,
  // A browser with its phone takes a little more than one core.
  workers: '75%',
  projects: [
    { name: 'longest', testMatch: longest },
    { name: 'others', testIgnore: longest },
  ],
  webServer: {
    command: 'node tools/start.mjs',
    cwd: '../..',
    env: { PORT: '0' },
    wait: { stdout: /(?<KELVRA_URL>http:\S+)/ },
  },
  // All journeys of a run share the machine, and each starts several bundles. Only a failure takes this long.
  timeout: 240_000,
  expect: { timeout: 60_000 },
  use: {
    baseURL: process.env.KELVRA_URL,
    // Fits a sideways phone in full size: presses miss in one that is scaled down.
    viewport: { width: 1500, height: 900 },
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
  },
});
