/*
 * Draws a row of status tabs that scrolls sideways. It holds no selection: the parent passes
 * activeTab, and a press only reports the index through goToPage. The centring hook needs the
 * bar's ref and the layout of each tab, so both must stay attached.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';
import { colors, looks } from '@/shared/goodsOrder/looks';
import type { DeliveryStatus } from './DeliveryProgressApi';

interface DeliveryTabBarProps {
  tabs: DeliveryStatus[];
  activeTab: number;
  goToPage(index: number): void;
}

export function DeliveryTabBar({ tabs, activeTab, goToPage }: DeliveryTabBarProps) {
  const { barRef, onTabLayout } = useCenteredTab(activeTab);
  // The first tab shows its description alone; later ones add the count, such as "(3)", or "(0)"
  // if it is missing. onTabLayout is called while rendering and returns the handler for that
  // index.
  const tab = ({ description, count }: DeliveryStatus, index: number) => (
    <Press
      key={index}
      role="tab"
      aria-selected={index === activeTab}
      onPress={() => goToPage(index)}
      onLayout={onTabLayout(index)}
      style={styles.tab}
    >
      <Text style={[looks.title, index !== activeTab && styles.inactive]}>
        {description}
        {index > 0 && `(${count ?? 0})`}
      </Text>
      <View style={[styles.underline, index === activeTab && styles.activeUnderline]} />
    </Press>
  );
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={barRef}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(tab)}
      </ScrollView>
    </View>
  );
}

/**
 * The underline takes its space under every tab and only gets a colour when active, so switching
 * doesn't move the text. Two neighbours are 10 + 20 = 30 apart, and the bar's right padding gives
 * the last tab the same 30.
 */
const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: PreDimens.PIXEL,
    borderColor: PreColors.Grey.grey_18,
    backgroundColor: PreColors.white,
  },
  tabs: { paddingRight: 20 },
  tab: { alignItems: 'center', gap: 8, paddingTop: 12, paddingLeft: 20, paddingRight: 10 },
  inactive: { fontWeight: 'normal', color: colors.grey },
  underline: { width: 24, height: 3, borderRadius: 3 },
  activeUnderline: { backgroundColor: colors.amber },
});
