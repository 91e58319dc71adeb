/*
 * Draws a centred row of tabs and reports the index of the pressed one. It holds no state, so the
 * bold title and the underline move only once the caller passes the new index back.
 */
import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { tabTop } from '../stage/BackArrow';
import { visualColors } from '../visualConstants';

interface PackageTabBarProps {
  /**
   * Keys must differ within the list, as React tells the tabs apart by them. Being readonly, it
   * also takes lists declared as const.
   */
  dataList: readonly { title: string; key: string }[];
  /**
   * An index outside the list leaves every tab unmarked.
   */
  tabIndex: number;
  /**
   * Also called for the tab that is already selected.
   */
  tabClick(index: number): void;
}

export const PackageTabBar = ({ dataList, tabIndex, tabClick }: PackageTabBarProps) => (
  <View style={styles.strip}>
    {dataList.map(({ title, key }, index) => (
      <Press
        key={key}
        role="tab"
        aria-selected={index === tabIndex}
        style={styles.tab}
        onPress={() => tabClick(index)}
      >
        <Text style={[styles.title, index === tabIndex && styles.chosen]}>{title}</Text>
        {index === tabIndex && <View style={styles.underline} />}
      </Press>
    ))}
  </View>
);

/**
 * The underline is positioned absolutely, so it takes no room and the title stays in place when a
 * tab is selected.
 */
const styles = StyleSheet.create({
  strip: {
    height: 68,
    marginTop: tabTop,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: PreColors.bg_gray2,
  },
  tab: { height: 42, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 15 },
  title: { fontSize: 16, color: visualColors.lightText },
  chosen: { fontWeight: 'bold', color: PreColors.white },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 42,
    height: 3,
    borderRadius: 2,
    backgroundColor: visualColors.accent,
  },
});
