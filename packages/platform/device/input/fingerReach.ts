/** A press area smaller than a finger reaches this far beyond itself, but not into its neighbours. */
export const fingerReach = { size: 40, furthest: 10 };
