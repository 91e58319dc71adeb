/** A browser knows of no notch. */
export const topInset = (): number => 0;
