/** Builds what the made-up phones run in tests. */
import { buildAllBundles } from './buildPhones.mjs';

await buildAllBundles('tests/phone/planted');
process.exit();
