import { AbovePhoneBar, insetBelow, useBottomInset } from '@kelvra/platform';
import { Animated, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';

/** What stands at the foot of a page or dialog. It grows by the phone's own bar, and keeps its content clear of that. */
export function FootBar({ style, ...rest }: Animated.AnimatedProps<ViewProps>) {
  const inset = useBottomInset();
  return (
    <AbovePhoneBar value>
      <Animated.View {...rest} style={[style, insetBelow(StyleSheet.flatten(style as ViewStyle), inset)]} />
    </AbovePhoneBar>
  );
}
