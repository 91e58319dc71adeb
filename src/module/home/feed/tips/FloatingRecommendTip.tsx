import { Dimens } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { type RefObject, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { FeedList } from '../list/FeedList';
import { home, useHome } from '../useHome';
import { TipLabel } from './TipLabel';
import { useHasNews } from './useHasNews';

interface FloatingRecommendTipProps {
  scrollY: Animated.Value;
  list: RefObject<Pick<FeedList, 'scrollToTop'> | null>;
}

/** Offers the pushed cards once the user has scrolled past the core operation card. */
export function FloatingRecommendTip({ scrollY, list }: FloatingRecommendTipProps) {
  const { mainFunctionCardHeight } = useHome('mainFunctionCardHeight');
  const start = mainFunctionCardHeight + 50;
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const follow = (offset: number) => setIsVisible(offset > start);
    scrollY.stopAnimation(follow);
    const listener = scrollY.addListener(({ value }) => follow(value));
    return () => scrollY.removeListener(listener);
  }, [scrollY, start]);
  // Unmount it: while merely transparent it would still take the presses of the card below.
  if (!useHasNews() || !isVisible) return null;

  const show = () => {
    if (!list.current) return;
    list.current.scrollToTop();
    home.getPushMessageToFlowList();
  };
  const opacity = scrollY.interpolate({
    inputRange: [start, start + 50],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.place, { opacity }]}>
      <PreTouchView onPress={show} style={styles.pill}>
        <TipLabel />
      </PreTouchView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: Dimens.p200 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Dimens.p164,
    height: Dimens.p56,
    borderTopLeftRadius: Dimens.p28,
    borderBottomLeftRadius: Dimens.p28,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
