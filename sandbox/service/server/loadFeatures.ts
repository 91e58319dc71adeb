/*
 * Imports the index.ts of each folder in the service folder and collects the default exports under
 * the folders' names, sorted so that their order doesn't depend on the file system.
 */
import { existsSync, readdirSync } from 'node:fs';
import type { Feature } from '../feature';
import type { Features } from './features';

const serviceFolder = new URL('..', import.meta.url);

export async function loadFeatures(): Promise<Features> {
  const features: Features = {};
  for (const name of readdirSync(serviceFolder).sort()) {
    if (!existsSync(new URL(`${name}/index.ts`, serviceFolder))) continue;
    const module: { default?: Feature } = await import(`../${name}/index.ts`);
    if (!module.default) throw new Error(`sandbox/service/${name}/index.ts must default-export feature({})`);
    features[name] = module.default;
  }
  return features;
}
