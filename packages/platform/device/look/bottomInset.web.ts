/** Only an iPhone lays its home indicator over the page; other phones end the page above their keys. */
export const bottomInset = (): number => window.kelvraHost?.homeIndicatorHeight ?? 0;
