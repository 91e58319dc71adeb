/*
 * Draws a bar over the top of a mine page, with a settings button at the left and the caller's
 * content at the right. The caller owns `yOffset`, and every fade is interpolated from it, so
 * scrolling changes the look without a new render. The same `fading` helper goes to `right`, which
 * keeps the caller's icons in step with the settings icon.
 */
import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import setting from './images/icon_setting.png';
import settingDark from './images/icon_setting_dark.png';

/** Draws something in its light look, over which the dark one fades in. */
type Fading = (draw: (isDark: boolean) => ReactNode) => ReactNode;

interface FadingBarProps {
  yOffset: Animated.Value;
  onSettings(): void;
  /**
   * Calls `fading` inside its own buttons, as the settings button does, so that both looks share
   * one press.
   */
  right(fading: Fading): ReactNode;
}

/** Floats over a mine page and turns white on scroll. */
export function FadingBar({ yOffset, onSettings, right }: FadingBarProps) {
  // At an offset of 25 the opacity is 0.5; from 50 on it stays 1, and a pull below 0 keeps it at
  // 0. The cast only satisfies the types and leaves numbers as numbers.
  const fade = <Value extends string | number>(outputRange: Value[]) =>
    yOffset.interpolate({ inputRange: [0, 50], outputRange: outputRange as string[], extrapolate: 'clamp' });
  // Within one button: an iPhone gives an invisible one no presses.
  const fading: Fading = (draw) => (
    <View>
      {draw(false)}
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity: fade([0, 1]) }]}>
        {draw(true)}
      </Animated.View>
    </View>
  );
  // Both background colours are white and differ in alpha alone, so the bar passes through
  // half-clear white, not grey.
  return (
    <Animated.View
      style={[styles.bar, { backgroundColor: fade(['rgba(255,255,255,0)', 'rgba(255,255,255,1)']) }]}
    >
      <Press aria-label="设置" onPress={onSettings} style={styles.area}>
        {fading((isDark) => (
          <Image source={isDark ? settingDark : setting} style={styles.icon} />
        ))}
      </Press>
      {right(fading)}
    </Animated.View>
  );
}

/**
 * The top padding keeps the buttons below the status bar, while the background reaches up behind
 * it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: BarMetrics.statusBarHeight,
    paddingRight: Dimens.p28,
  },
  area: { height: Dimens.p88, paddingHorizontal: Dimens.p28, justifyContent: 'center' },
  icon: { width: Dimens.p48, height: Dimens.p48 },
});
