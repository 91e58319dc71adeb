/** Rows have fixed heights, so their texts follow the phone's font size only this far. */
export const maxFontSizeMultiplier = 1.3;
