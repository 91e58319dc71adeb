const mobile = /(?:1[358]\d)+\d{8}/;

/** The first mobile number of the text, with what stands around its last occurrence. */
export function splitAtMobile(text: string): [before: string, number: string, after: string] | undefined {
  const number = mobile.exec(text)?.[0];
  if (!number) return undefined;
  const start = text.lastIndexOf(number);
  return [text.slice(0, start), number, text.slice(start + number.length)];
}
