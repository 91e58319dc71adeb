import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Animated, Easing, Image, type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import { afterFinger } from '@/component/list/afterFinger';
import * as DnaModuleImages from '../DnaModuleImages';
import type { CaseEntry } from '../types';
import { scrollDirection } from './scrollDirection';
import { styleLine } from './texts';

const OPEN = (PreDimens.fill_width * 9) / 16;
const COLLAPSED = OPEN / 2;

/** Shrinks the header while the content moves up, and grows it while it moves down. */
export function useHeaderCollapse(duration: number, { countsScrollEvents = false } = {}) {
  return useState(() => {
    const height = new Animated.Value(OPEN);
    let target = OPEN;
    const collapse = (isCollapsed: boolean) => {
      const toValue = isCollapsed ? COLLAPSED : OPEN;
      if (toValue === target) return;
      target = toValue;
      Animated.timing(height, { toValue, duration, easing: Easing.linear, useNativeDriver: false }).start();
    };
    const finger = afterFinger();
    const report = (isTowardTop: boolean) => finger.run(() => collapse(!isTowardTop));
    const { onTouchStart, ...handlers } = scrollDirection(report, { countsScrollEvents });
    const scrollProps: ScrollViewProps = {
      scrollEventThrottle: 400,
      ...handlers,
      onTouchStart(event) {
        finger.hold();
        onTouchStart(event);
      },
      onTouchEnd: finger.release,
      onScrollEndDrag: finger.release,
    };
    return { height, scrollProps };
  })[0];
}

export function SchemeHeader({ entry, height }: { entry?: CaseEntry; height: Animated.Value }) {
  if (!entry) return null;
  return (
    <Animated.View style={[styles.header, { height }]}>
      <PreImage uri={entry.programListModel?.headImgUrl} style={styles.fill} />
      <Image source={DnaModuleImages.mask} resizeMode="stretch" style={styles.fill} />
      <View style={styles.band}>
        <Text numberOfLines={1} style={styles.name}>
          {entry.programListModel?.name}
        </Text>
        <Text style={PreStyles.tvNormalWhite}>{styleLine(entry)}</Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { justifyContent: 'flex-end', overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  band: {
    ...PreStyles.space_between,
    alignItems: 'center',
    height: PreDimens.p80,
    paddingHorizontal: PreDimens.p30,
  },
  name: { flexShrink: 1, fontSize: PreDimens.p38, color: PreColors.white },
});
