import { readJson } from '@/component/common/utils/readJson';

/** Maps of a selection draft, which are kept as JSON text. */
export const MapJsonHelper = {
  /** Space to item to value. A text that holds no such map gives an empty one. */
  jsonToMap2<Value>(text?: string | null): Map<string, Map<string, Value>> {
    const spaces = Object.entries(readJson<Record<string, Record<string, Value>>>(text) ?? {});
    return new Map(spaces.map(([space, items]) => [space, new Map(Object.entries(items ?? {}))]));
  },
};
