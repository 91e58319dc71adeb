import { CacheStorage } from '@/component/common/storage/CacheStorage';
import type { Selection } from './HomeApi';

export const selectionKey = ({ customerHouseId, orderId }: Selection): string =>
  `${customerHouseId ?? ''}/${orderId ?? ''}`;

const ownerKey = (key: string) => `${key}Owner`;

/** Cached cards link to their house's order, so they are restored only under the house they were saved for. */
export const houseCache = {
  save(key: string, selection: Selection, value: unknown): void {
    CacheStorage.save(key, value);
    CacheStorage.save(ownerKey(key), selectionKey(selection));
  },

  async get<Value>(key: string, selection: Selection): Promise<Value | undefined> {
    const [value, owner] = await Promise.all([CacheStorage.get<Value>(key), CacheStorage.get(ownerKey(key))]);
    return value && owner === selectionKey(selection) ? value : undefined;
  },
};
