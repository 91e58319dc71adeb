import { textStore } from '@kelvra/platform';

const keyPrefix = 'expiring:';
const maxEntries = 1000;
const defaultLifetime = 7 * 24 * 60 * 60 * 1000;

interface Entry {
  value: unknown;
  /** null: never expires. */
  expiresAt: number | null;
}

/** Serialized entries that this bundle has read or written. Every store updates it, even one that doesn't read it. */
const memory = new Map<string, string>();

/** Storage operations run in order, so that a read after a save sees the saved value. */
let queue: Promise<unknown> = Promise.resolve();
function inTurn<T>(work: () => Promise<T>): Promise<T | null> {
  const done = queue.then(work).catch(() => null);
  queue = done;
  return done;
}

function readEntry(text: string | null | undefined): Entry | null {
  try {
    const entry: Entry | null = text ? JSON.parse(text) : null;
    return entry && (entry.expiresAt === null || entry.expiresAt > Date.now()) ? entry : null;
  } catch {
    return null;
  }
}

async function storedKeys(): Promise<string[]> {
  return (await textStore.getAllKeys()).filter((key) => key.startsWith(keyPrefix));
}

/** Android can't hand out a row that has grown too long. Such an entry reads as none, and the others still count. */
const readText = (storeKey: string): Promise<string | null> => textStore.getItem(storeKey).catch(() => null);

async function forget(storeKey: string): Promise<void> {
  memory.delete(storeKey);
  await textStore.removeItem(storeKey);
}

/** Evicts the entries that expire soonest. */
async function dropSurplus(): Promise<void> {
  const keys = await storedKeys();
  if (keys.length <= maxEntries) return;
  const entries = await Promise.all(
    keys.map(async (key) => ({ key, entry: readEntry(await readText(key)) })),
  );
  const end = (entry: Entry | null) => (entry ? (entry.expiresAt ?? Number.MAX_VALUE) : 0);
  entries.sort((a, b) => end(a.entry) - end(b.entry));
  await Promise.all(entries.slice(0, keys.length - maxEntries).map(({ key }) => forget(key)));
}

/**
 * Expiring values on the device, shared by all bundles. Failed writes are ignored, and a missing, expired or
 * unreadable value reads as null.
 */
export class ExpiringStore {
  constructor(private readonly options: { readsMemory: boolean }) {}

  /** `lifetime` in ms: 7 days when left out, null for a value that never expires. */
  async save(key: string, value: unknown, lifetime: number | null = defaultLifetime): Promise<void> {
    const expiresAt = lifetime === null ? null : Date.now() + lifetime;
    let text: string;
    try {
      text = JSON.stringify({ value, expiresAt } satisfies Entry);
    } catch {
      return;
    }
    await inTurn(async () => {
      memory.set(keyPrefix + key, text);
      try {
        await textStore.setItem(keyPrefix + key, text);
      } catch {
        // The storage is full. An older value would come back with the next start, or in another bundle.
        await textStore.removeItem(keyPrefix + key);
      }
      await dropSurplus();
    });
  }

  read<T = unknown>(key: string): Promise<T | null> {
    return inTurn(async () => {
      const known = this.options.readsMemory ? readEntry(memory.get(keyPrefix + key)) : null;
      if (known) return known.value as T;
      const text = await readText(keyPrefix + key);
      const entry = readEntry(text);
      if (text && entry) memory.set(keyPrefix + key, text);
      return (entry?.value ?? null) as T | null;
    });
  }

  async remove(key: string): Promise<void> {
    await inTurn(() => forget(keyPrefix + key));
  }

  /** Keeps the values that never expire. */
  async removeExpiring(): Promise<void> {
    await inTurn(async () => {
      const drop = async (key: string) => readEntry(await readText(key))?.expiresAt === null || forget(key);
      await Promise.all((await storedKeys()).map(drop));
    });
  }

  /** Another bundle may have removed entries that this one still remembers. */
  static forgetRead(): void {
    memory.clear();
  }

  async removeAll(): Promise<void> {
    await inTurn(async () => Promise.all((await storedKeys()).map(forget)));
  }
}
