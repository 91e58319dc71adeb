/** The kit's own times, in milliseconds. */
export const Config = {
  /** A button ignores further presses for this long. */
  disableDelay: 400,
  /** Default duration of a toast. */
  toastDuration: 2000,
} as const;
