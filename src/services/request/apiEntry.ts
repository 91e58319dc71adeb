import { phoneOS } from '@kelvra/platform';
import { servers } from '../address/servers';
import type { Path } from './Call';

/** A call of the service, as `BaseService` takes it. */
export interface ApiEntry {
  readonly url: string;
}

/** In a build without a host application, an entry's URL is the whole address. */
const urlOf = (path: Path): string => (phoneOS() === 'web' ? servers.host + path : path);

export const wrapUrl = (module: string, action: string): string => urlOf(`/${module}/${action}`);

export const entryOf = <P extends Path>(path: P): ApiEntry & { path: P } => ({
  path,
  get url() {
    return urlOf(path);
  },
});

export const apiEntry = <Module extends string, Action extends string>(module: Module, action: Action) =>
  entryOf(`/${module}/${action}` as const);

/** A table of calls whose actions bear the names of their entries. */
export function apiEntries<Module extends string, Action extends string>(
  module: Module,
  actions: readonly Action[],
): { [Name in Action]: ApiEntry & { path: `/${Module}/${Name}` } } {
  const entries = actions.map((action) => [action, apiEntry(module, action)]);
  return Object.fromEntries(entries);
}
