/** A browser's viewport already excludes the phone's bottom bar. */
export const bottomInset = (): number => 0;
