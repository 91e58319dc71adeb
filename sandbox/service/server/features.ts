/*
 * Merges the handler tables of the features into one map from path to handler, which answer uses
 * for its lookups, and throws when a path occurs twice.
 */
import type { Handler } from '../endpoint';
import type { Feature } from '../feature';

/** Features by the names of their folders. */
export type Features = Record<string, Feature>;

export type HandlersByPath = ReadonlyMap<string, Handler>;

export function handlersByPath(features: Features): HandlersByPath {
  const handlers = new Map<string, Handler>();
  const owners = new Map<string, string>();
  for (const [name, feature] of Object.entries(features)) {
    // Either property may hold one table or an array of them; flat makes a single list of both.
    const tables = [feature.handlers ?? [], feature.undeclaredHandlers ?? []].flat() as Record<
      string,
      Handler
    >[];
    for (const [path, handler] of tables.flatMap((table) => Object.entries(table))) {
      if (owners.has(path))
        throw new Error(`${path} has two handlers: in ${owners.get(path)} and in ${name}`);
      owners.set(path, name);
      handlers.set(path, handler);
    }
  }
  return handlers;
}
