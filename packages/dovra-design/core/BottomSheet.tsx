import { nativeDriver, swallowClick } from '@kelvra/platform';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  PanResponder,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { canPullDown } from './canPullDown';
import { DialogWindow } from './DialogWindow';

export interface BottomSheetProps {
  visible?: boolean;
  /** Asked for by a tap outside, the back key or a swipe down; the caller clears `visible`. */
  onClose?: () => void;
  /** Takes the back key in the place of `onClose`. */
  onBack?: () => void;
  /** The sheet has slid out. */
  onClosed?: () => void;
  swipeToClose?: boolean;
  maskClosable?: boolean;
  shade?: ColorValue;
  /** How it comes and goes. */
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
  swipeToClose = true,
  maskClosable = true,
  shade = 'rgba(0,0,0,0.5)',
  slide = usualSlide,
  style,
  children,
}: BottomSheetProps) {
  const [isPresent, setIsPresent] = useState(visible);
  if (visible && !isPresent) setIsPresent(true);

  /** From 0, below the edge, to 1, in place. */
  const place = useRef(new Animated.Value(0)).current;
  const drag = useRef(new Animated.Value(0)).current;
  /** Until then a tap outside is the second one of a double tap that opened the sheet. */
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
    // A page that opens above stops the slide half way, and the sheet must not wait there for its return.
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
  const below = place.interpolate({ inputRange: [0, 1], outputRange: ['100%', '0%'] });
  return (
    <DialogWindow
      visible
      isClosing={!visible}
      onShadePress={maskClosable ? closeByTap : undefined}
      onBack={onBack}
      style={styles.window}
    >
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { backgroundColor: shade, opacity: place }]}
      />
      <Animated.View
        {...swipe.panHandlers}
        style={[styles.sheet, style, { transform: [{ translateY: below }, { translateY: drag }] }]}
      >
        {children}
      </Animated.View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { justifyContent: 'flex-end' },
  sheet: { width: '100%', maxHeight: '100%', backgroundColor: 'white', overflow: 'hidden' },
});
