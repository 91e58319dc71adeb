import { ExpiringStore, Logger } from 'pre_box';

const store = new ExpiringStore({ readsMemory: false });

/**
 * Values on the device, read fresh each time, so that another bundle's writes are seen. Shares its storage with
 * pre_box's `CacheUtil`, which caches what it has read.
 */
export class CacheStorage {
  /** `expires` in ms: 7 days when left out, null for ever. */
  static save(key: string, value: unknown, expires?: number | null): void {
    store.save(key, value, expires);
  }

  static async read<T = unknown>(key: string, callback: (value: T | null) => void): Promise<void> {
    callback(await store.read<T>(key));
  }

  static readForPromise = <T = unknown>(key: string): Promise<T | null> => store.read<T>(key);
  static get = CacheStorage.readForPromise;

  static remove(key: string): void {
    Logger.log('CacheStorage', key);
    store.remove(key);
  }

  static removeAll(): void {
    store.removeAll();
  }
}
