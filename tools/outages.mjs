/** Opens the sample links once for each request that may fail; `ROUTES=pay` narrows it. */
import { runPlaywright } from './runPlaywright.mjs';

runPlaywright('tests/journeys/outages.config.ts', ...process.argv.slice(2));
