import { Toast } from 'dovra-design';
import { BackHandler } from 'react-native';

let held: { remove(): void } | undefined;

/** An `onBusy` for a page that shows by itself what is under way: it only holds the back key. */
export function holdBackKey(isBusy: boolean): void {
  held?.remove();
  held = isBusy ? BackHandler.addEventListener('hardwareBackPress', () => true) : undefined;
}

/** An `onBusy` that covers the screen with the loading toast and holds the back key. */
export function loadingToast(isBusy: boolean): void {
  holdBackKey(isBusy);
  if (isBusy) Toast.loading();
  else Toast.stop();
}
