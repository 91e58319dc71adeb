/** Calls a callback that came as a route param. A link can only give a text in its place, or nothing. */
export function callParam<Args extends unknown[]>(
  callback: ((...args: Args) => unknown) | undefined,
  ...args: Args
): void {
  if (typeof callback === 'function') callback(...args);
}
