/** Runs the scenes in tests/bench/scenes: all of them, or those whose file names contain an argument. */
import { runPlaywright } from './runPlaywright.mjs';

// Playwright matches a filter against the whole path, the folders above the project included.
const filters = process.argv
  .slice(2)
  .map((name) => (name.startsWith('-') ? name : `scenes/[^/]*${name}[^/]*$`));
runPlaywright('tests/bench', ...filters);
