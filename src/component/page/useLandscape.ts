import { phoneOS } from '@kelvra/platform';
import { PageInFront } from 'dovra-design/core';
import { type Navigation, useNavigation } from 'pre_box';
import { useContext, useLayoutEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';

interface Landscape {
  page?: Navigation;
  hidesStatusBar: boolean;
  /** Another landscape page is about to take its place. */
  isReplaced?: boolean;
}

/** Milliseconds that the next landscape page may take to appear: without them the phone would turn back and forth. */
const handOverTime = 300;

const mounted = new Set<Landscape>();
const inFront = new Set<Landscape>();
let isTurned = false;
let isBarHidden = false;
let timer: ReturnType<typeof setTimeout> | undefined;

function turn(): void {
  clearTimeout(timer);
  if (isTurned !== inFront.size > 0) {
    isTurned = !isTurned;
    FunNativeUtils.setScreenOrientation(isTurned ? 'landscape' : 'portrait');
  }
  const hides = phoneOS() === 'android' && [...inFront].some(({ hidesStatusBar }) => hidesStatusBar);
  if (isBarHidden !== hides) StatusBar.setHidden(hides);
  isBarHidden = hides;
}

function leave(landscape: Landscape): void {
  if (!inFront.delete(landscape)) return;
  clearTimeout(timer);
  if (landscape.isReplaced || mounted.size) timer = setTimeout(turn, handOverTime);
  else turn();
}

function close(landscape: Landscape): void {
  mounted.delete(landscape);
  leave(landscape);
}

/** Turns the screen sideways for as long as the calling page is in front. */
export function useLandscape({ hidesStatusBar = false } = {}) {
  const isInFront = useContext(PageInFront);
  const page = useNavigation();
  const [landscape] = useState<Landscape>({ page, hidesStatusBar });
  useLayoutEffect(() => {
    mounted.add(landscape);
    return () => close(landscape);
  }, [landscape]);
  useLayoutEffect(() => {
    if (isInFront) {
      inFront.add(landscape);
      turn();
    } else if (landscape.page?.isClosed?.()) close(landscape);
    else leave(landscape);
  }, [isInFront, landscape]);
  return {
    /** For a page that starts to leave: the page below must not appear sideways. */
    turnBack: () => close(landscape),
    /** For a page that is replaced by another landscape page. */
    stayTurned() {
      landscape.isReplaced = true;
    },
  };
}
