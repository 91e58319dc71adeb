import { useContext, useLayoutEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { PageInFront } from './PageInFront';

/** While something is open on the page in front, the phone's back button acts on it. What opened last comes first. */
export function useBackKey(isOpen: boolean, onBack?: () => void): void {
  const isActive = useContext(PageInFront) && isOpen;
  const newest = useRef(onBack);
  newest.current = onBack;
  useLayoutEffect(() => {
    if (!isActive) return;
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      newest.current?.();
      return true;
    });
    return () => press.remove();
  }, [isActive]);
}
