/**
 * The name=value pairs behind the first "?" of an address, as written: nothing is decoded or turned into
 * a number. A value may hold "="; of two equal names the later wins.
 *
 * With `splitAtQuestion` a further "?" ends a value like "&" does; without it, it belongs to the value.
 */
export function readQuery(url: string, { splitAtQuestion = false } = {}): Record<string, string> {
  const start = url.indexOf('?');
  const params: Record<string, string> = {};
  if (start < 1) return params;
  for (const piece of url.slice(start + 1).split(splitAtQuestion ? /[?&]/ : '&')) {
    const pair = piece.replace(/^=+/, '');
    const end = pair.indexOf('=');
    if (end > 0) params[pair.slice(0, end)] = pair.slice(end + 1);
  }
  return params;
}

/** One value between the first and the second "?" of a text, as written; a second "=" ends it. */
export function rawParam(text: string, name: string): string | undefined {
  const pieces = text.split('?')[1]?.split('&') ?? [];
  return pieces.map((piece) => piece.split('=')).find(([own]) => own === name)?.[1];
}

/** The address with these values behind those that it has already, as written. An absent value is left out. */
export function addQuery(url: string, values: Record<string, string | number | boolean | undefined>): string {
  const pairs = Object.entries(values).filter(([, value]) => value !== undefined);
  return pairs.reduce((address, [name, value]) => {
    const joiner = address.includes('?') ? '&' : '?';
    return `${address}${joiner}${name}=${value}`;
  }, url);
}
