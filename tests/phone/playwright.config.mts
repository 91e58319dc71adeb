import { defineConfig } from '@playwright/test';
import type { OnPhone } from './phone.mts';

export default defineConfig<OnPhone>({
  outputDir: '../../.cache/phone-tests',
  globalSetup: './setup.mts',
  fullyParallel: true,
  // Each phone is one process, which often waits.
  workers: '100%',
  timeout: 120_000,
  // Plain JavaScript already, and large.
  build: { external: ['**/.cache/**'] },
  projects: [
    { name: 'Android', use: { os: 'android' } },
    { name: 'iPhone', use: { os: 'ios' } },
  ],
});
