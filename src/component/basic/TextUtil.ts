/** @public */
export const TextUtil = {
  // Falsy values, so 0 and `false` too, give way to the fallback.
  getText: <T>(value: T) => value || '',
};
