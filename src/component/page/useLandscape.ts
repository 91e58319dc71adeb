import { useLayoutEffect } from 'react';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

/** Turns the screen sideways for as long as the component is mounted. */
export function useLandscape(): void {
  useLayoutEffect(() => {
    FunNativeUtils.setScreenOrientation('landscape');
    return () => void FunNativeUtils.setScreenOrientation('portrait');
  }, []);
}
