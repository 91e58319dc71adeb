import { servers } from './servers';

/**
 * A table of addresses from a table of paths. Each read puts the API host of that moment in front, so read
 * an entry when the request is made: a copy of the table no longer follows the host.
 */
export function endpoints<Name extends string>(paths: Record<Name, string>): Readonly<Record<Name, string>> {
  const table = {} as Record<Name, string>;
  for (const name of Object.keys(paths) as Name[]) {
    Object.defineProperty(table, name, { enumerable: true, get: () => servers.host + paths[name] });
  }
  return table;
}
