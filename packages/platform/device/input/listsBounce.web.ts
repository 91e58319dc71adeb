/** A browser stops a list at its end, whichever phone it stands in for. */
export const listsBounce: boolean = false;
