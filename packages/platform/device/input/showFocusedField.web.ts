/** Scrolls the list around the field that has the focus, if it hides any of it. */
export const showFocusedField = (): void => document.activeElement?.scrollIntoView({ block: 'nearest' });
