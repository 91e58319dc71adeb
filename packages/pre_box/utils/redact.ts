const credentials = 'token|userkey|sessionid|authorization|password|pwd|secret';
const cardAndIdNumbers = String.raw`cardno|cardnumber|completebankcard|\bidno|\bidcard|idnum`;
const secretNames = `(?:${credentials}|${cardAndIdNumbers})`;
const secretField = new RegExp(`${secretNames}$`, 'i');
/** name=value, name: value and "name":"value", the last also inside a JSON text that is a JSON value itself. */
const secretPair = new RegExp(
  String.raw`(${secretNames}(?:\\*"|%22)?\s*(?:[=:]|%3[AD])>?\s*)(?:(\\*")(?:[^"\\]|\\[^"])*|[^\s"\\&]+)`,
  'gi',
);
const phoneNumber = /(^|%[0-9A-F]{2}|\D)((?:86)?1[3-9]\d)\d{4}(\d{4})(?!\d)/gi;

/** The text with the values of tokens, passwords, card and ID numbers masked. */
export const maskSecrets = (text: string): string => text.replace(secretPair, '$1$2***');

/**
 * Makes a value fit for a log. An object becomes JSON text without the fields that hold a token, a password,
 * a card or an ID number; in texts such values are masked. Of a phone number the middle is masked.
 */
export function redact(value: unknown): string {
  const isRecord = typeof value === 'object' && value !== null && !(value instanceof Error);
  const text = isRecord
    ? JSON.stringify(value, (name, field) => (secretField.test(name) ? undefined : field))
    : String(value);
  return maskSecrets(text).replace(phoneNumber, '$1$2****$3');
}

/** In a request `code` is an SMS code. In a response it is the envelope's result, which stays readable. */
export const redactRequest = (body?: object | null): string =>
  redact(body && 'code' in body ? { ...body, code: undefined } : body);
