import { defineConfig } from '@playwright/test';
import journeys from './playwright.config';

/** Takes several minutes, so it has a command of its own: `npm run outages`. */
export default defineConfig({
  ...journeys,
  projects: undefined,
  testMatch: 'outages.ts',
  outputDir: '../../.cache/outages',
  reporter: 'list',
});
