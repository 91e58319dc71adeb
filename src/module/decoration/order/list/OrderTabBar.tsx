import { nativeDriver } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { colors } from '@/shared/goodsOrder/looks';

const underlineWidth = 30;
const stretch = 3;

interface OrderTabBarProps {
  tabs: string[];
  activeTab: number;
  goToPage(index: number): void;
}

export function OrderTabBar({ tabs, activeTab, goToPage }: OrderTabBarProps) {
  const [scrollValue] = useState(() => new Animated.Value(activeTab));
  useEffect(() => {
    const slide = Animated.timing(scrollValue, {
      toValue: activeTab,
      duration: 250,
      useNativeDriver: nativeDriver,
    });
    slide.start();
    return slide.stop;
  }, [activeTab, scrollValue]);

  const tabWidth = PreDimens.fill_width / tabs.length;
  const translateX = Animated.multiply(scrollValue, tabWidth);
  // The underline has its own width on a tab, and is stretched halfway between two.
  const scaleX = scrollValue.interpolate({
    inputRange: tabs.flatMap((_, index) => [index, index + 0.5]),
    outputRange: tabs.flatMap(() => [1, stretch]),
  });

  return (
    <View style={styles.bar}>
      {tabs.map((label, index) => (
        <Press
          key={label}
          aria-label={label}
          onPress={() => goToPage(index)}
          pressedStyle={styles.pressed}
          style={styles.tab}
        >
          <Text style={[styles.label, index === activeTab && styles.active]}>{label}</Text>
        </Press>
      ))}
      <Animated.View
        style={[
          styles.underline,
          { left: (tabWidth - underlineWidth) / 2, transform: [{ translateX }, { scaleX }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 56,
    borderBottomWidth: 1,
    borderColor: colors.ground,
    backgroundColor: PreColors.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
  label: { fontSize: PreDimens.p28, color: colors.grey },
  active: { fontWeight: 'bold', color: colors.black },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: underlineWidth,
    height: 3,
    borderRadius: 3,
    backgroundColor: colors.amber,
  },
});
