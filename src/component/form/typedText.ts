/** The text of the first rule that is broken. */
export const firstFault = (rules: [isBroken: boolean, text: string][]): string | undefined =>
  rules.find(([isBroken]) => isBroken)?.[1];

export const withoutBlanks = (text = ''): string => text.replace(/\s/g, '');

/** Splits the text into groups of these sizes; the last size repeats. */
export function group(text: string, [size, ...later]: number[]): string {
  if (text.length <= size) return text;
  return `${text.slice(0, size)} ${group(text.slice(size), later.length ? later : [size])}`;
}
