import { existsSync, readdirSync } from 'node:fs';
import type { Handler } from '../endpoint';
import type { Feature } from '../feature';

/** Features by the names of their folders. */
export type Features = Record<string, Feature>;

export type HandlersByPath = ReadonlyMap<string, Handler>;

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

export function handlersByPath(features: Features): HandlersByPath {
  const handlers = new Map<string, Handler>();
  const owners = new Map<string, string>();
  for (const [name, feature] of Object.entries(features)) {
    for (const [path, handler] of [feature.handlers ?? []].flat().flatMap(Object.entries<Handler>)) {
      if (owners.has(path))
        throw new Error(`${path} has two handlers: in ${owners.get(path)} and in ${name}`);
      owners.set(path, name);
      handlers.set(path, handler);
    }
  }
  return handlers;
}
