import { readJson } from '@/component/common/utils/readJson';

type Entries<Value> = [string, Value][] | Record<string, Value>;

/** Older drafts hold objects. */
function toMap<Value>(entries?: Entries<Value> | null): Map<string, Value> {
  const pairs = Array.isArray(entries) ? entries.filter(Array.isArray) : Object.entries(entries ?? {});
  return new Map(pairs.map(([key, value]) => [String(key), value]));
}

/**
 * Maps as the text that a draft stores: a list of pairs, since an object would sort its numeric keys.
 * A text that holds no map gives an empty one.
 */
export const MapJsonHelper = {
  mapToJson: (map?: ReadonlyMap<string, unknown> | null): string => JSON.stringify([...(map ?? [])]),

  jsonToMap: <Value>(text?: string | null): Map<string, Value> => toMap(readJson<Entries<Value>>(text)),

  mapToJson2: (map?: ReadonlyMap<string, ReadonlyMap<string, unknown>> | null): string =>
    JSON.stringify([...(map ?? [])].map(([space, items]) => [space, [...items]])),

  jsonToMap2<Value>(text?: string | null): Map<string, Map<string, Value>> {
    const spaces = [...MapJsonHelper.jsonToMap<Entries<Value> | null>(text)];
    return new Map(spaces.map(([space, items]) => [space, toMap(items)]));
  },
};
