import { defineConfig } from '@playwright/test';
import journeys from '../journeys/playwright.config';

export default defineConfig({
  ...journeys,
  testMatch: '*.scene.ts',
  outputDir: '../../.cache/bench',
  reporter: 'list',
  // Scenes that run side by side would measure each other.
  workers: 1,
  timeout: 600_000,
  use: { ...journeys.use, screenshot: 'off' },
});
