import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import setting from './images/icon_setting.png';
import settingDark from './images/icon_setting_dark.png';

interface FadingBarProps {
  yOffset: Animated.Value;
  onSettings(): void;
  right(isDark: boolean): ReactNode;
}

/** Floats over a mine page and turns white on scroll. The light buttons take all presses: an iPhone gives none to invisible ones. */
export function FadingBar({ yOffset, onSettings, right }: FadingBarProps) {
  const buttons = (isDark: boolean) => (
    <View style={styles.strip}>
      <Press aria-label="设置" onPress={onSettings} style={styles.area}>
        <Image source={isDark ? settingDark : setting} style={styles.icon} />
      </Press>
      {right(isDark)}
    </View>
  );
  const fade = <Value extends string | number>(outputRange: Value[]) =>
    yOffset.interpolate({ inputRange: [0, 50], outputRange: outputRange as string[], extrapolate: 'clamp' });
  return (
    <Animated.View
      style={[styles.bar, { backgroundColor: fade(['rgba(255,255,255,0)', 'rgba(255,255,255,1)']) }]}
    >
      {buttons(false)}
      <Animated.View aria-hidden style={[styles.over, { opacity: fade([0, 1]) }]}>
        {buttons(true)}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, paddingTop: BarMetrics.statusBarHeight },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: Dimens.p88,
    paddingRight: Dimens.p28,
  },
  area: { height: Dimens.p88, paddingHorizontal: Dimens.p28, justifyContent: 'center' },
  icon: { width: Dimens.p48, height: Dimens.p48 },
});
