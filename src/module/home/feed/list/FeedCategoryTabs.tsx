import { Dimens } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { feedColors } from '../feedColors';

const names = ['家装精选', '每日精选', '大咖设计', '交付案例'];
const namesWithShops = [names[0], '服务门店', ...names.slice(1)];

interface FeedCategoryTabsProps {
  show: boolean;
  currentIndex: number;
  onPress(index: number): void;
  /** Partner shops serve the user, and have a tab of their own. */
  isThird: boolean;
  style?: StyleProp<ViewStyle>;
}

export function FeedCategoryTabs({ show, currentIndex, onPress, isThird, style }: FeedCategoryTabsProps) {
  const bar = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  if (!show) return null;

  const tabs = isThird ? namesWithShops : names;
  const choose = (index: number) => {
    onPress(index);
    bar.current?.scrollTo({ x: places.current[index] - Dimens.fill_width / tabs.length, animated: true });
  };
  return (
    <View style={[styles.bar, style]}>
      <ScrollView
        // Remount when the number of tabs changes, so that `onLayout` reports every tab's new position.
        key={tabs.length}
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="tablist"
        contentContainerStyle={styles.tabs}
      >
        {tabs.map((name, index) => {
          const isSelected = index === currentIndex;
          return (
            <PreTouchView
              key={name}
              role="tab"
              aria-selected={isSelected}
              onPress={() => choose(index)}
              onLayout={({ nativeEvent }) => {
                places.current[index] = nativeEvent.layout.x;
              }}
              style={styles.tab}
            >
              <Text style={[styles.name, isSelected && styles.selected]}>{name}</Text>
              {isSelected ? <View style={styles.mark} /> : null}
            </PreTouchView>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: Dimens.PIXEL, borderColor: feedColors.line, backgroundColor: 'white' },
  tabs: { paddingHorizontal: Dimens.p20 },
  tab: {
    width: (Dimens.fill_width - Dimens.p40) / 4,
    height: Dimens.p112,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: Dimens.p28, color: feedColors.grey },
  selected: { fontSize: Dimens.p30, fontWeight: 'bold', color: feedColors.dark },
  mark: {
    position: 'absolute',
    bottom: Dimens.p20,
    width: Dimens.p60,
    height: Dimens.p6,
    borderRadius: Dimens.p3,
    backgroundColor: feedColors.orange,
  },
});
