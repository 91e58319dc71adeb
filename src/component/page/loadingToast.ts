import { Toast } from 'dovra-design';
import { BackHandler } from 'react-native';

let held: { remove(): void } | undefined;

/** An `onBusy` that covers the screen with the loading toast and holds the back key. */
export function loadingToast(isBusy: boolean): void {
  held?.remove();
  held = isBusy ? BackHandler.addEventListener('hardwareBackPress', () => true) : undefined;
  if (isBusy) Toast.loading();
  else Toast.stop();
}
