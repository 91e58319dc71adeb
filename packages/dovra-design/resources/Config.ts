/** The kit's own times, in milliseconds. */
export const Config = {
  /** A button takes no further press for this long. */
  disableDelay: 400,
  /** A passing notice without a time of its own stays this long. */
  toastDuration: 2000,
} as const;
