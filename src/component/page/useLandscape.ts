import { phoneOS } from '@kelvra/platform';
import { NavigatorStack } from 'pre_box';
import { useEffect, useLayoutEffect, useState } from 'react';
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
    /** Leaves the turned screen to another page, which turns it back in the end. */
    handOver(heir: { takeOver(): void }): void {
      if (isTurned) heir.takeOver();
      isTurned = false;
    },
    takeOver(): void {
      isTurned = true;
    },
  };
}

/** The open landscape pages, each with its stack. A link opens a stack of its own over the one in front. */
const open = new Map<ReturnType<typeof createLandscape>, unknown>();

const landscapeInFront = () =>
  [...open].findLast(([, stack]) => stack === NavigatorStack.currentNavigator())?.[0];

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
    return () => {
      open.delete(landscape);
      const below = landscapeInFront();
      if (below) landscape.handOver(below);
      else landscape.turnBack();
    };
  }, [landscape, followsOpener]);
  // A stack is known only once its first page has mounted.
  useEffect(() => void open.set(landscape, NavigatorStack.currentNavigator()), [landscape]);
  return landscape;
}
