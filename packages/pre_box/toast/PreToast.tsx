/*
 * Shows a short text over the screen, holds it for a while, then fades it out and removes it from
 * the tree. The parent drives it through the ref: `show` sets the text and full opacity and then
 * calls `close`, which starts the waiting time before the fade. What the timer and the animation
 * need is kept in refs, so the handle can be built once and still see current values.
 */
import { nativeDriver } from '@kelvra/platform';
import { Notice } from 'dovra-design/core';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PreDimens } from '../resources';
import { DURATION } from './DURATION';

const { fill_width: width, fill_height: height } = PreDimens;
/**
 * Distances of the toast's upper edge from the top of its layer. For a height of 800 they are 120,
 * 400 and 640.
 */
const tops: Record<string, number> = { top: 120, center: Math.floor(height / 2), bottom: height - 160 };
const fullOpacity = 0.8;
const fadeTime = 500;

export interface PreToastProps {
  /** "top", "center" or "bottom" */
  position?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PreToast>;
}

export interface PreToast {
  /** Shows the text at once, replacing the previous one. */
  show(text: string, duration?: number): void;
  /** Restarts the timer that hides the current text. */
  close(): void;
}

/** A toast that a screen places in its own tree and shows by reference. */
export function PreToast({ position = 'bottom', style, ref }: PreToastProps) {
  const [text, setText] = useState<string>();
  const opacity = useRef(new Animated.Value(fullOpacity)).current;
  const duration = useRef<number>(DURATION.LENGTH_SHORT);
  const isShown = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a waiting fade from starting after the toast has left the tree.
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => {
    const fade = () =>
      Animated.timing(opacity, { toValue: 0, duration: fadeTime, useNativeDriver: nativeDriver }).start(
        ({ finished }) => {
          // A fade that was cut short, as by a new `show`, must not clear the text that has just
          // replaced the old one.
          if (!finished) return;
          isShown.current = false;
          setText(undefined);
        },
      );
    const close = () => {
      // Without a text on screen there is nothing to hide, so no timer is started.
      if (!isShown.current) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(fade, duration.current);
    };
    return {
      show(message, time) {
        // A time of 0 also falls back to the short one. With 1000 ms the text starts to fade after
        // 1 s and is gone after 1.5 s.
        duration.current = time || DURATION.LENGTH_SHORT;
        isShown.current = true;
        setText(message);
        // Setting the value also stops a running fade, so the new text appears at full strength.
        opacity.setValue(fullOpacity);
        close();
      },
      close,
    };
  }, [opacity]);

  if (text === undefined) return null;
  return (
    <View style={[styles.layer, { top: tops[position] }]}>
      <Notice text={text} style={[styles.box, { opacity }, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: width / 2 },
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
    zIndex: 1000,
  },
});
