import { AbovePhoneBar, nativeDriver, swallowClick } from '@kelvra/platform';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  PanResponder,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Dimens } from '../../resources/Dimens';
import { canPullDown } from '../canPullDown';
import { FootBar } from '../FootBar';
import { DialogWindow } from './DialogWindow';

export interface BottomSheetProps {
  visible?: boolean;
  /** Called on a tap outside, the back button or a swipe down; the caller clears `visible`. */
  onClose?: () => void;
  /** Called on the back button instead of `onClose`. */
  onBack?: () => void;
  /** Called when the sheet has slid out. */
  onClosed?: () => void;
  /** 'view' covers the parent view only, and leaves the back button to the page. */
  covers?: 'modal' | 'view';
  /** Its content ends in a `FootBar`, or in whatever else keeps clear of the phone's own bar. */
  hasFoot?: boolean;
  swipeToClose?: boolean;
  maskClosable?: boolean;
  shade?: ColorValue;
  /** Timing of the slide animation. */
  slide?: Pick<Animated.TimingAnimationConfig, 'duration' | 'easing'>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const usualSlide = { duration: 250 };
const swipeDistance = 50;

/** The box that slides up from the bottom edge. */
export function BottomSheet({
  visible = false,
  onClose,
  onBack = onClose,
  onClosed,
  covers,
  hasFoot = false,
  swipeToClose = true,
  maskClosable = true,
  shade = 'rgba(0,0,0,0.5)',
  slide = usualSlide,
  style,
  children,
}: BottomSheetProps) {
  const [isPresent, setIsPresent] = useState(visible);
  if (visible && !isPresent) setIsPresent(true);

  /** 0: below the screen edge, 1: fully open. */
  const place = useRef(new Animated.Value(0)).current;
  const drag = useRef(new Animated.Value(0)).current;
  /** The sheet's height: the native driver can't animate a translation of 100%. */
  const ownHeight = useRef(new Animated.Value(Dimens.fill_height)).current;
  /** Until the sheet is open, a tap outside is ignored as the second half of the double tap that opened it. */
  const isInPlace = useRef(false);
  const latest = useRef({ onClose, onClosed, swipeToClose, slide });
  latest.current = { onClose, onClosed, swipeToClose, slide };

  useEffect(() => {
    if (!isPresent) return;
    const run = Animated.timing(place, {
      ...latest.current.slide,
      toValue: visible ? 1 : 0,
      useNativeDriver: nativeDriver,
    });
    let isCurrent = true;
    isInPlace.current = false;
    // A page opening on top interrupts the animation; the sheet must not stay half way.
    run.start(() => {
      if (!isCurrent) return;
      isInPlace.current = visible;
      if (visible) return;
      setIsPresent(false);
      latest.current.onClosed?.();
    });
    return () => {
      isCurrent = false;
      run.stop();
    };
  }, [visible, isPresent, place]);

  const swipe = useMemo(() => {
    const settle = () =>
      Animated.timing(drag, { ...usualSlide, toValue: 0, useNativeDriver: nativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) =>
        latest.current.swipeToClose && dy > 8 && dy > Math.abs(dx) && canPullDown(event),
      onPanResponderMove: (_, { dy }) => drag.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy }) => {
        swallowClick();
        settle();
        if (dy > swipeDistance) latest.current.onClose?.();
      },
      onPanResponderTerminate: settle,
    });
  }, [drag]);

  const closeByTap = () => {
    if (isInPlace.current) onClose?.();
  };

  if (!isPresent) return null;
  const Box = hasFoot ? Animated.View : FootBar;
  const below = Animated.multiply(ownHeight, place.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }));
  return (
    <DialogWindow
      visible
      place={covers}
      isClosing={!visible}
      onShadePress={maskClosable ? closeByTap : undefined}
      onBack={onBack}
      style={styles.window}
    >
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { backgroundColor: shade, opacity: place }]}
      />
      <AbovePhoneBar value={covers === 'view'}>
        <Box
          {...swipe.panHandlers}
          onLayout={({ nativeEvent }) => ownHeight.setValue(nativeEvent.layout.height)}
          style={[styles.sheet, style, { transform: [{ translateY: below }, { translateY: drag }] }]}
        >
          {children}
        </Box>
      </AbovePhoneBar>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  sheet: { width: '100%', maxHeight: '100%', backgroundColor: 'white', overflow: 'hidden' },
});
