/** The name comes from the other party, and must not lead out of the download folder. */
export function savedName(fileName: string): string {
  const name = fileName.split(/[\\/]/).at(-1) ?? '';
  return /^\.*$/.test(name) ? 'Kelvra生活.pdf' : name;
}
