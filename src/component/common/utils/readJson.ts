/** The object in a JSON text from outside; a text that holds none, or can't be read, counts as absent. */
export function readJson<T extends object>(json?: string | null): T | undefined {
  try {
    const value: unknown = JSON.parse(json || 'null');
    return typeof value === 'object' && value !== null ? (value as T) : undefined;
  } catch {
    return undefined;
  }
}
