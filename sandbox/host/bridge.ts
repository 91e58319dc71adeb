import { argumentsOf, callFault, type NativePhone } from './nativeCalls';

export interface HostCall {
  module: string;
  operation: string;
  /** JSON copies of what the bundle passed; callbacks are left out. */
  args: unknown[];
}

/** The JavaScript context that a bundle runs in. Results are created there, so that `instanceof` works on them. */
export type Realm = Pick<typeof globalThis, 'JSON' | 'Promise' | 'Error' | 'queueMicrotask'>;

type Operation = (...args: unknown[]) => unknown;
type Modules = Record<string, Record<string, unknown>>;

const copy = (value: unknown, { JSON: json }: Pick<Realm, 'JSON'>) =>
  value === undefined ? undefined : json.parse(JSON.stringify(value));

/**
 * The native bridge: arguments and results travel as JSON copies, callbacks and promises settle after the call has
 * returned. A call that the phone's native method would refuse throws, and whoever catches that is told again.
 */
export function bridge<M extends object>(
  modules: M,
  phone: NativePhone,
  realm: Realm,
  record: (call: HostCall) => void,
): M {
  const answer =
    (callback: Operation) =>
    (...values: unknown[]) =>
      realm.queueMicrotask(() => callback(...values.map((value) => copy(value, realm))));

  const refuse = (text: string) => {
    const error = new realm.Error(text);
    realm.queueMicrotask(() => {
      throw error;
    });
    throw error;
  };

  const carry =
    (module: string, operation: string, run: Operation) =>
    (...given: unknown[]) => {
      const fault = callFault(module, operation, given, phone);
      if (fault) refuse(`${module}.${operation} ${fault}`);
      try {
        const args = given.map((value) =>
          typeof value === 'function' ? answer(value as Operation) : copy(value ?? null, globalThis),
        );
        record({ module, operation, args: args.filter((value) => typeof value !== 'function') });
        const result = run(...args);
        if (!(result instanceof Promise)) return copy(result, realm);
        return new realm.Promise((resolve, reject) => {
          result.then(
            (value) => resolve(copy(value, realm)),
            (error) => reject(new realm.Error(String(error?.message ?? error))),
          );
        });
      } catch (error) {
        console.warn(`${module}.${operation}`, error);
        return undefined;
      }
    };

  const carried = Object.entries(modules as Modules).map(([module, operations]) => [
    module,
    Object.fromEntries(
      Object.entries(operations)
        .filter(([operation]) => argumentsOf(module, operation, phone))
        .map(([operation, run]) => [operation, carry(module, operation, run as Operation)]),
    ),
  ]);
  return Object.fromEntries(carried) as M;
}
