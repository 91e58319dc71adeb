interface Store {
  save(key: string, value: unknown): void;
  read<T>(key: string, callback: (value: T | null) => void): unknown;
  remove(key: string): void;
}

interface StoredValue<Value, Missing> {
  save(value: Value): void;
  get(callback: (value: Value | Missing) => void): void;
  clear(): void;
}

/** One value stored as a record of one field; `missing` is the default while there is none. */
export const storedValue = <Value, Missing = null>(
  store: Store,
  key: string,
  field: string,
  missing: Missing,
): StoredValue<Value, Missing> => ({
  save: (value) => store.save(key, { [field]: value }),
  get: (callback) =>
    void store.read<Record<string, Value>>(key, (record) => callback(record?.[field] ?? missing)),
  clear: () => store.remove(key),
});
