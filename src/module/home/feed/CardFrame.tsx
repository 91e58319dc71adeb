import { Dimens } from 'dovra-design';
import type { ReactNode } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { assets } from '../assets';

const frames = {
  main: {
    top: assets.main_card_top,
    center: assets.main_card_center,
    bottom: assets.main_card_bottom,
    heights: [Dimens.p60, Dimens.p76],
  },
  feed: {
    top: assets.card_top,
    center: assets.card_center,
    bottom: assets.card_bottom,
    heights: [Dimens.p52, Dimens.p48],
  },
};

interface CardFrameProps {
  look: keyof typeof frames;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

/** A white card as wide as the window, its shadow included, around whatever it holds. */
export function CardFrame({ look, onLayout, children }: CardFrameProps) {
  const { top, center, bottom, heights } = frames[look];
  return (
    <View onLayout={onLayout}>
      <Image source={top} resizeMode="stretch" style={{ width: Dimens.fill_width, height: heights[0] }} />
      <View style={styles.body}>
        <Image source={center} resizeMode="stretch" style={styles.center} />
        <View style={styles.seams} />
        {children}
      </View>
      <Image source={bottom} resizeMode="stretch" style={{ width: Dimens.fill_width, height: heights[1] }} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the lower picture, which would cut off the shadow of what stands at the end.
  body: { zIndex: 1, paddingHorizontal: Dimens.p80 },
  center: { position: 'absolute', top: 0, bottom: 0, left: 0, width: Dimens.fill_width, height: 'auto' },
  // Hides hairline gaps between two pictures.
  seams: {
    position: 'absolute',
    top: -1,
    bottom: -1,
    left: Dimens.p32,
    right: Dimens.p32,
    backgroundColor: 'white',
  },
});
