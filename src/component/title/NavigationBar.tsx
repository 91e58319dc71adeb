/*
 * Wraps the kit's bar so that its ground and its bottom line fade in together, both driven by the
 * page's `scrollY`.
 */
import { NavigationBar as KitBar, type NavigationBarProps as KitBarProps } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { type Animated, StyleSheet } from 'react-native';
import leftNormal from './images/left_normal.png';

interface NavigationBarProps extends Omit<KitBarProps, 'lineStyle'> {
  /** From 0 to 20 the bar turns from clear to white. */
  scrollY: Animated.Value | Animated.AnimatedInterpolation<number>;
}

/**
 * `color` is the bare "r, g, b" part, so that both ends differ in alpha alone. A value of 10 gives
 * alpha 0.5; the clamp holds -30 at 0 and 500 at 1.
 */
const fade = (scrollY: NavigationBarProps['scrollY'], color: string) => ({
  backgroundColor: scrollY.interpolate({
    inputRange: [0, 20],
    outputRange: [`rgba(${color}, 0)`, `rgba(${color}, 1)`],
    extrapolate: 'clamp',
  }),
});

/** The kit's bar with a background that fades in while the page scrolls. */
export function NavigationBar({ scrollY, style, leftImage, leftIconStyle, ...props }: NavigationBarProps) {
  // The fade stands after `style`, so a background colour from the page loses to it.
  return (
    <KitBar
      {...props}
      style={[style, fade(scrollY, '255, 255, 255')]}
      lineStyle={fade(scrollY, '227, 227, 227')}
      leftImage={leftImage ?? (props.type === 'simple' ? undefined : leftNormal)}
      leftIconStyle={leftIconStyle ?? styles.leftIcon}
    />
  );
}

const styles = StyleSheet.create({
  leftIcon: { width: PreDimens.p72, height: PreDimens.p72, marginLeft: PreDimens.p10 },
});
