/*
 * Draws the row of room tabs and scrolls it so that the current tab starts at the left edge. Each
 * tab reports its laid-out width to the strip, which adds up the widths in front of the current
 * tab to get the offset. That sum is tried when the tab index changes and again when a tab is
 * first measured, because either can come last. A press changes the index in the visual store, and
 * the highlight and the scroll both follow from there.
 */
import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { useCallback, useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { sum } from '@/component/common/money/sum';
import { spaceKey } from '../../decorate/draft/spaces';
import { hasNoMatching, judgeSpaceHasShelves } from '../model/spaces';
import { useIsExperience, useShowsWarnings, useVisual, visual } from '../model/visualSelectModel';
import type { VisualSpace } from '../types';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { visualEvents } from '../visualEvents';
import { tabTop } from './BackArrow';

function SpaceTab({
  space,
  index,
  onWidth,
}: {
  space: VisualSpace;
  index: number;
  onWidth(width: number): void;
}) {
  const showsWarnings = useShowsWarnings();
  const { isCurrent, hasProblem, hasReplace } = useVisual((state) => ({
    isCurrent: state.tabIndex === index,
    hasProblem: judgeSpaceHasShelves(space) || hasNoMatching(state, space),
    hasReplace:
      state.spaceStatusMapUseTab.has(spaceKey(space)) ||
      state.hardAddButNoSelectSkuMap.has(String(space.spaceUsageName)),
  }));
  // A press on the current tab leaves the store alone but is still tracked.
  const spaceClick = () => {
    if (!isCurrent) visual.spaceTabClick(index);
    visualEvents.switchSpace({ room_type: space.spaceUsageName });
  };
  // A problem hides the dot even where warnings are not shown, so such a tab then carries neither
  // mark.
  return (
    <Press
      role="tab"
      aria-selected={isCurrent}
      style={styles.tab}
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      onPress={spaceClick}
    >
      <View>
        <Text style={[styles.name, isCurrent && styles.current]}>{space.spaceUsageName}</Text>
        {isCurrent && <View style={styles.underline} />}
        {hasReplace && !hasProblem && <View style={styles.dot} />}
      </View>
      {hasProblem && showsWarnings && <Image source={Images.shelves} style={styles.warning} />}
    </Press>
  );
}

export function VisualSpaceTabs() {
  const spaces = useVisual((state) => state.spaceDesignList);
  const tabIndex = useVisual((state) => state.tabIndex);
  const isExperience = useIsExperience();
  const strip = useRef<ScrollView>(null);
  // One array for the life of the strip: writing a width causes no render, and `setSpacePosition`
  // still sees it.
  const widths = useRef<number[]>([]).current;

  // With widths 80, 100 and 90 and tab 2 current, x is 80 + 100 = 180. `Array.from` gives
  // undefined for a tab not yet measured, which fails the check and leaves the strip where it is;
  // a slice of the sparse array would have holes that `every` skips.
  const setSpacePosition = useCallback(() => {
    const before = Array.from({ length: tabIndex }, (_, index) => widths[index]);
    if (before.every(Boolean)) strip.current?.scrollTo({ x: sum(before), animated: true });
  }, [tabIndex, widths]);
  useEffect(setSpacePosition, [setSpacePosition]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, { right: isExperience ? 242 : 162 }]}
    >
      {spaces.map((space, index) => (
        <SpaceTab
          key={spaceKey(space)}
          space={space}
          index={index}
          onWidth={(width) => {
            // Has to be read before the width is stored. Later layouts, such as a name turning
            // bold, update the width without scrolling the strip under the user.
            const isFirstLayout = !widths[index];
            widths[index] = width;
            if (isFirstLayout) setSpacePosition();
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: tabTop, left: 48, height: 42 },
  tab: { height: 42, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  name: { fontSize: 17, lineHeight: 26, color: visualColors.lightText },
  current: { fontWeight: 'bold', color: PreColors.white },
  underline: {
    position: 'absolute',
    bottom: -5,
    alignSelf: 'center',
    width: 30,
    height: 3,
    borderRadius: 2,
    backgroundColor: visualColors.accent,
  },
  dot: {
    position: 'absolute',
    top: 1,
    right: -7,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: visualColors.changed,
  },
  warning: { width: 14, height: 14, marginLeft: 3 },
});
