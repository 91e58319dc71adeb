import type { Navigation } from 'pre_box';
import { useBackPressed } from './useBackPressed';
import { useBackSwiped } from './useBackSwiped';

interface BackAction {
  navigation: Pick<Navigation, 'setParams'>;
  onBack(): void;
}

/**
 * The back key and the iPhone's swipe do the same: for a page that asks first, that closes something of its own, or
 * that has a sent form below it.
 */
export function useBackAction(navigation: BackAction['navigation'], onBack: () => void): void {
  useBackPressed(navigation, onBack);
  useBackSwiped(onBack);
}

/** The same for the pages that are classes. */
export function BackAction({ navigation, onBack }: BackAction): null {
  useBackAction(navigation, onBack);
  return null;
}
