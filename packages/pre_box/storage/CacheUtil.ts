import { ExpiringStore } from './ExpiringStore';

const store = new ExpiringStore({ readsMemory: true });

/** What features keep over a restart: drafts, first-visit marks, likes, cached responses. */
export class CacheUtil {
  /** `lifetime` in ms: 7 days when left out, null for ever. */
  static save(key: string, value: unknown, lifetime?: number | null): void {
    store.save(key, value, lifetime);
  }

  /** If the callback throws on the stored value, it is called again with null. */
  static async read<T = unknown>(key: string, callback: (value: T | null) => void): Promise<void> {
    const value = await store.read<T>(key);
    try {
      callback(value);
    } catch (error) {
      if (value === null) throw error;
      callback(null);
    }
  }

  static remove(key: string): void {
    store.remove(key);
  }

  /** Keeps the marks that never expire. */
  static removeExpiring(): Promise<void> {
    return store.removeExpiring();
  }

  static removeAll(): void {
    store.removeAll();
  }
}
