import { defineConfig } from '@playwright/test';
import journeys from '../journeys/playwright.config';

// A browser lays out each SVG picture on the page's own thread, which photos from a real service don't cost it.
process.env.PHOTO = 'src/module/decoration/res/images/node_design.png';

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
