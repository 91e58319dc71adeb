/*
 * Draws a row of tabs that scrolls sideways and marks the selected one. The bar has no selection
 * state: a press reports the tab's index, and the mark moves once the parent passes that index
 * back. The selected index and the layout of each tab also go to useCenteredTab, which drives the
 * scroll view through barRef.
 */
import { Colors, Dimens } from 'dovra-design';
import { PreTouchLayout } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';

interface SpaceTabBarProps {
  /**
   * A space without a name still gets a tab, with no text, so that the indexes keep matching the
   * parent's list.
   */
  dataSource: (string | undefined)[];
  tabIndexSelected: number;
  tabChangeCallback(index: number): void;
}

export function SpaceTabBar({ dataSource, tabIndexSelected, tabChangeCallback }: SpaceTabBarProps) {
  // onTabLayout(index) makes one handler per tab. It sits on the outermost View of the tab, so
  // what it measures includes the padding.
  const { barRef, onTabLayout } = useCenteredTab(tabIndexSelected);
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={barRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {dataSource.map((name, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two spaces can have one name
          <View key={index} onLayout={onTabLayout(index)}>
            <PreTouchLayout
              underlayColor="transparent"
              onPress={() => tabChangeCallback(index)}
              style={styles.tab}
            >
              <Text style={[styles.name, index === tabIndexSelected && styles.selected]}>{name}</Text>
            </PreTouchLayout>
            {index === tabIndexSelected && <View style={styles.indicator} />}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The indicator is positioned absolutely at the bottom of its tab, so it takes no space and the
 * tabs don't shift when the selection moves.
 */
const styles = StyleSheet.create({
  bar: { marginHorizontal: Dimens.p10, borderBottomWidth: Dimens.p2, borderBottomColor: Colors.Thin },
  tab: { height: Dimens.p100, justifyContent: 'center', paddingHorizontal: Dimens.p40 },
  name: { fontSize: 17, color: Colors.LightDark },
  selected: { fontWeight: 'bold', color: Colors.Dark },
  indicator: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: Dimens.p60,
    height: Dimens.p6,
    borderRadius: Dimens.p3,
    backgroundColor: Colors.Gold,
  },
});
