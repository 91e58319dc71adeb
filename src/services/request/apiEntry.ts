import { phoneOS } from '@kelvra/platform';
import { servers } from '../address/servers';

/** A call of the service, as `BaseService` takes it. */
export interface ApiEntry {
  readonly url: string;
}

/** The path of a service call; in a build without a host application, its whole address. */
export function wrapUrl(module: string, action: string): string {
  return `${phoneOS() === 'web' ? servers.host : ''}/${module}/${action}`;
}

export const apiEntry = (module: string, action: string): ApiEntry => ({
  get url() {
    return wrapUrl(module, action);
  },
});

/** A table of calls whose actions bear the names of their entries. */
export function apiEntries<Action extends string>(
  module: string,
  actions: readonly Action[],
): Record<Action, ApiEntry> {
  const entries = actions.map((action) => [action, apiEntry(module, action)]);
  return Object.fromEntries(entries);
}
