/** Runs the scenes in tests/bench/scenes: all of them, or those whose file names contain an argument. */
import { spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';

const playwright = createRequire(import.meta.url).resolve('@playwright/test/cli');
// Playwright matches a filter against the whole path, the folders above the project included.
const filters = process.argv
  .slice(2)
  .map((name) => (name.startsWith('-') ? name : `scenes/[^/]*${name}[^/]*$`));
const { status } = spawnSync(process.execPath, [playwright, 'test', '-c', 'tests/bench', ...filters], {
  cwd: resolve(import.meta.dirname, '..'),
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
