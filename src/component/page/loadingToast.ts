import { ToastCore } from 'dovra-design/core';
import { BackHandler } from 'react-native';

let held: { remove(): void } | undefined;

/** An `onBusy` for a page that shows by itself what is under way: it only holds the back key. */
export function holdBackKey(isBusy: boolean): void {
  held?.remove();
  held = isBusy ? BackHandler.addEventListener('hardwareBackPress', () => true) : undefined;
}

/** An `onBusy` that covers the screen with a toast and this text. */
export const coverWith =
  (text?: string) =>
  (isBusy: boolean): void =>
    isBusy ? ToastCore.Cover(text) : ToastCore.Uncover();

const cover = coverWith();

/**
 * An `onBusy` that covers the screen with the loading toast and holds the back key. What just loads shows
 * `Toast.loading()`, which leaves the page to its person.
 */
export function loadingToast(isBusy: boolean): void {
  holdBackKey(isBusy);
  cover(isBusy);
}
