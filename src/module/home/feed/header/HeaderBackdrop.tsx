import { Dimens } from 'dovra-design';
import { Animated, StyleSheet } from 'react-native';
import { feedColors } from '../feedColors';
import { useHome } from '../useHome';

/** Continues the header behind the top of the feed, and fades while the core operation card scrolls away. */
export function HeaderBackdrop({ scrollY }: { scrollY: Animated.Value }) {
  const { mainFunctionCardHeight } = useHome('mainFunctionCardHeight');
  const opacity = scrollY.interpolate({
    inputRange: [0, Math.max(mainFunctionCardHeight, 1)],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return <Animated.View style={[styles.backdrop, { opacity }]} />;
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: Dimens.p600,
    backgroundColor: feedColors.orange,
  },
});
