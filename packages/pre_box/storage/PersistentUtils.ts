import { CacheUtil } from './CacheUtil';

/** `CacheUtil` for values that are kept as a record {data}. */
export class PersistentUtils {
  static saveCache(key: string, data: unknown): void {
    CacheUtil.save(key, { data });
  }

  static loadCache<T = unknown>(key: string, callback: (record: { data: T } | null) => void): void {
    CacheUtil.read(key, callback);
  }

  static remove(key: string): void {
    CacheUtil.remove(key);
  }

  static removeAll(): void {
    CacheUtil.removeAll();
  }
}
