/** A disabled button keeps its touches by itself. */
export const inertArea = { props: { disabled: true }, floor: null };
