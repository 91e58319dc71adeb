/*
 * Checks a bundle's native call against the declared signatures. `argumentsOf` picks the argument
 * kinds for the phone's system and app version; `callFault` compares them with the given values
 * and returns a text that lists the mismatches, or undefined if there are none.
 */
import type { PhoneOS } from '@kelvra/platform';
import { signatures } from '@kelvra/platform/host/signatures';

type Kinds = readonly string[];
type PhoneKinds = Kinds | { android?: Kinds; ios?: Kinds };

export interface NativePhone {
  os: PhoneOS;
  phone: { appVersion: string };
}

/** What the native method takes; nothing when the phone has no such operation. */
export function argumentsOf(
  module: string,
  operation: string,
  { os, phone }: NativePhone,
): Kinds | undefined {
  const declared = (signatures as Record<string, Record<string, PhoneKinds>>)[module]?.[operation];
  // A list has a `length` and holds for both systems; otherwise the entry is split by system and
  // may lack this one.
  const kinds = !declared || 'length' in declared ? declared : declared[os];
  // '6.0.0' gives 600 and is older, '6.0.1' gives 601 and is not. The negated comparison makes an
  // unreadable version, which gives NaN, count as older.
  const isOlder = !(Number(phone.appVersion.replaceAll('.', '')) >= 601);
  return operation === 'sendPageTracker' && isOlder ? kinds?.slice(0, 4) : kinds;
}

const holdsFunction = (value: unknown): boolean =>
  typeof value === 'function' ||
  (typeof value === 'object' && value !== null && Object.values(value).some(holdsFunction));

function kindOf(value: unknown): string {
  if (value === null || value === undefined || Number.isNaN(value)) return String(value);
  if (typeof value === 'function') return 'callback';
  if (typeof value === 'object' && holdsFunction(value)) return 'an object that holds a function';
  return Array.isArray(value) ? 'array' : typeof value;
}

/**
 * Why the phone refuses a call, if it does. Where arguments are missing, an iPhone takes the promise's own for them, and
 * crashes.
 */
export function callFault(
  module: string,
  operation: string,
  values: unknown[],
  phone: NativePhone,
): string | undefined {
  // An undeclared operation counts as taking no arguments, so a call without values passes.
  const kinds = argumentsOf(module, operation, phone) ?? [];
  if (values.length !== kinds.length) return `takes ${kinds.length} arguments, not ${values.length}`;
  const faults = kinds.flatMap((kind, index) => {
    const type = kind.replace('?', '');
    const given = kindOf(values[index]);
    // A kind with '?' also accepts null and undefined. NaN is named apart from numbers, so it
    // fails even where 'number' is declared.
    const isRight = given === type || (type !== kind && ['null', 'undefined'].includes(given));
    return isRight ? [] : [`takes ${kind}, not ${given}, as argument ${index + 1}`];
  });
  return faults.join(', ') || undefined;
}
