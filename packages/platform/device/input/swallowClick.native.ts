/** Only a browser reports a press after a drag. */
export function swallowClick(): void {}
