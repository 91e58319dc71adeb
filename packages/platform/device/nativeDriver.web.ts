/** A browser has no native driver, and the toolkit warns when asked for one. */
export const nativeDriver: boolean = false;
