/** A named-event emitter. A listener that throws doesn't stop the others. */
export type Listener<T = unknown> = (payload: T) => void;
export interface Subscription {
  remove(): void;
}

export class Emitter {
  private listeners = new Map<string, Set<Listener<never>>>();

  addListener<T = unknown>(name: string, listener: Listener<T>): Subscription {
    const own = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, own);
    // One function may listen several times; each subscription ends on its own.
    const entry: Listener<T> = (payload) => listener(payload);
    own.add(entry);
    return { remove: () => void own.delete(entry) };
  }

  emit(name: string, payload?: unknown): void {
    for (const listener of [...(this.listeners.get(name) ?? [])]) {
      try {
        (listener as Listener)(payload);
      } catch (error) {
        console.error(error);
      }
    }
  }
}
