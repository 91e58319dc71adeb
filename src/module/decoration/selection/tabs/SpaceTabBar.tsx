/*
 * Draws a horizontally scrolling strip of tabs, one per space, and reports a press by its index.
 * The strip keeps no selection itself: the parent passes the current index in, a press goes out
 * through a callback, and the highlight moves once the parent passes a new index. The exported
 * space version wraps the plain strip and adds a tracking event to the press.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';
import { FunNativeUtils } from '@/services';
import type { Space } from '../../decorate/types';

interface TabStripProps {
  spaces: Pick<Space, 'spaceDesignId' | 'spaceUsageName'>[];
  /**
   * Index into `spaces`. A value outside the list leaves every tab without a highlight.
   */
  current: number;
  onPress(index: number): void;
  /** Sets the first tab apart. */
  hasDivider?: boolean;
}

/**
 * The key falls back to the name where a space has no design id, so spaces without ids need
 * distinct names. Only the current tab gets the 1500 guard; the other tabs pass undefined and
 * leave the matter to `Press`.
 */
export function TabStrip({ spaces, current, onPress, hasDivider }: TabStripProps) {
  const { barRef, onTabLayout } = useCenteredTab(current);
  return (
    <View style={styles.bar}>
      <ScrollView ref={barRef} role="tablist" horizontal showsHorizontalScrollIndicator={false}>
        {spaces.map(({ spaceDesignId, spaceUsageName }, index) => (
          <Press
            key={spaceDesignId ?? spaceUsageName}
            role="tab"
            aria-selected={index === current}
            guard={index === current ? 1500 : undefined}
            onLayout={onTabLayout(index)}
            onPress={() => onPress(index)}
            style={styles.tab}
          >
            <Text style={[styles.name, index === current && styles.currentName]}>{spaceUsageName}</Text>
            {index === current && <View style={styles.indicator} />}
            {hasDivider && index === 0 && <View style={styles.divider} />}
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

interface SpaceTabBarProps {
  dataSource: { spaceDesignList: Space[] };
  tabIndexSelected: number;
  tabChangeCallback(index: number): void;
}

export function SpaceTabBar({
  dataSource: { spaceDesignList },
  tabIndexSelected,
  tabChangeCallback,
}: SpaceTabBarProps) {
  // The parent is told first, so the tab change is under way before the event goes out. The index
  // has to lie within `spaceDesignList`, because the entry is read without a check.
  const choose = (index: number) => {
    tabChangeCallback(index);
    FunNativeUtils.sendEventTracker('按钮点击', spaceDesignList[index].spaceUsageName ?? '', '');
  };
  return <TabStrip spaces={spaceDesignList} current={tabIndexSelected} onPress={choose} />;
}

const styles = StyleSheet.create({
  bar: {
    height: PreDimens.p100,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: PreColors.line,
  },
  tab: { paddingHorizontal: PreDimens.p40, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 17, color: PreColors.warmGrey },
  currentName: { fontWeight: 'bold', color: PreColors.greyishBrown },
  indicator: {
    position: 'absolute',
    bottom: 0,
    width: PreDimens.p60,
    height: PreDimens.p6,
    borderRadius: PreDimens.p3,
    backgroundColor: PreColors.Brown.brown_1,
  },
  divider: {
    position: 'absolute',
    right: 0,
    width: 1,
    height: PreDimens.p36,
    backgroundColor: PreColors.line,
  },
});
