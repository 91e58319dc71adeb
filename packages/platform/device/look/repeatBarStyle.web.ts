/** A browser's host keeps the status bar of each root. */
export const repeatBarStyle = (): void => {};
