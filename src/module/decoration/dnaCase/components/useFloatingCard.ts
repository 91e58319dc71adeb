import { bottomInset } from '@kelvra/platform';
import { PreDimens } from 'pre_box';
import { useState } from 'react';
import { Animated, Easing } from 'react-native';

export interface FloatingCard {
  opacity: Animated.Value;
  /** Distance from the bottom edge. */
  bottom: Animated.Value;
  setShown(isShown: boolean): void;
}

// The native driver can't animate `bottom`, and one view can't use both drivers.
const timing = { duration: 200, easing: Easing.linear, useNativeDriver: false };

const shownBottom = Math.max(PreDimens.p30, bottomInset());

/** A card over the bottom of a page, which gets out of the way while the user reads on. */
export function useFloatingCard(hiddenBottom = -50): FloatingCard {
  return useState(() => {
    const opacity = new Animated.Value(1);
    const bottom = new Animated.Value(shownBottom);
    let wasShown = true;
    const setShown = (isShown: boolean) => {
      if (isShown === wasShown) return;
      wasShown = isShown;
      Animated.timing(opacity, { ...timing, toValue: isShown ? 1 : 0 }).start();
      Animated.timing(bottom, { ...timing, toValue: isShown ? shownBottom : hiddenBottom }).start();
    };
    return { opacity, bottom, setShown };
  })[0];
}
