import { phoneOS } from '@kelvra/platform';
import { useLayoutEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

function createLandscape(hidesStatusBar: boolean) {
  let isTurned = false;
  const turn = (isSideways: boolean) => {
    if (isTurned === isSideways) return;
    isTurned = isSideways;
    FunNativeUtils.setScreenOrientation(isSideways ? 'landscape' : 'portrait');
    if (hidesStatusBar && phoneOS() === 'android') StatusBar.setHidden(isSideways);
  };
  return {
    turnSideways: () => turn(true),
    /** For a page that starts to leave: the page below must not appear sideways. */
    turnBack: () => turn(false),
    /** For a page that is replaced by another landscape page. */
    stayTurned: () => {
      isTurned = false;
    },
  };
}

/** Turns the screen sideways for as long as the component is mounted. */
export function useLandscape({ hidesStatusBar = false } = {}) {
  const [landscape] = useState(() => createLandscape(hidesStatusBar));
  useLayoutEffect(() => {
    landscape.turnSideways();
    return landscape.turnBack;
  }, [landscape]);
  return landscape;
}
