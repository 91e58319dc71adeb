/** A browser keeps the page clear of what the phone draws at the bottom. */
export const bottomInset = (): number => 0;
