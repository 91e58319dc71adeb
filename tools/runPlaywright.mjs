import { spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';

const playwright = createRequire(import.meta.url).resolve('@playwright/test/cli');

/** Ends this process with the exit code of the tests that `config` names. */
export function runPlaywright(config, ...args) {
  const { status } = spawnSync(process.execPath, [playwright, 'test', '-c', config, ...args], {
    cwd: resolve(import.meta.dirname, '..'),
    stdio: 'inherit',
  });
  process.exitCode = status ?? 1;
}
