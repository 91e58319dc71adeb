/**
 * Gives a test a request whose promises stay open until it settles them by index, where -1 is the
 * newest call. Settling then waits for a timer, so that promise reactions run before the test goes
 * on.
 */
const settle = () => new Promise<void>((resolve) => setTimeout(resolve));

/** A request whose calls the test settles by hand, in any order. */
export function pendingCalls<Value>() {
  const calls: { args: unknown[]; resolve(value: Value): void; reject(error: unknown): void }[] = [];
  return {
    request: (...args: unknown[]) =>
      new Promise<Value>((resolve, reject) => calls.push({ args, resolve, reject })),
    args: () => calls.map(({ args }) => args),
    resolve(index: number, value: Value): Promise<void> {
      calls.at(index)!.resolve(value);
      return settle();
    },
    reject(index: number, error: unknown): Promise<void> {
      calls.at(index)!.reject(error);
      return settle();
    },
  };
}
