import { phoneOS } from '@kelvra/platform';
import { useLayoutEffect, useState } from 'react';
import { Dimensions, StatusBar } from 'react-native';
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

function isScreenSideways(): boolean {
  const { width, height } = Dimensions.get('window');
  return width > height;
}

/**
 * Turns the screen sideways for as long as the component is mounted. With `followsOpener`, a screen that is
 * sideways already is left to the page that turned it.
 */
export function useLandscape({ hidesStatusBar = false, followsOpener = false } = {}) {
  const [landscape] = useState(() => createLandscape(hidesStatusBar));
  useLayoutEffect(() => {
    if (!followsOpener || !isScreenSideways()) landscape.turnSideways();
    return landscape.turnBack;
  }, [landscape, followsOpener]);
  return landscape;
}
