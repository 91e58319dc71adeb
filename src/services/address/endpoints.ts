import type { Path } from '../request/Call';
import { servers } from './servers';

/**
 * A table of addresses from a table of paths. Each read puts the API host of that moment in front, so read
 * an entry when the request is made: a copy of the table no longer follows the host. Calls are declared with
 * the table's `paths`.
 */
export function endpoints<const Paths extends Record<string, Path>>(paths: Paths) {
  const table = Object.defineProperty({}, 'paths', { value: paths });
  for (const name of Object.keys(paths)) {
    Object.defineProperty(table, name, { enumerable: true, get: () => servers.host + paths[name] });
  }
  return table as Readonly<Record<keyof Paths, string> & { paths: Paths }>;
}
