import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import {
  Animated,
  Image,
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';
import { BarMetrics } from '@/component/title/BarMetrics';
import { DecorateImages } from '../../res/DecorateImages';
import { useSpring } from './useSpring';

interface SpaceTabHeaderProps {
  tabs: string[];
  tabIndex: number;
  changeTab(index: number): void;
  /** The number of service items. */
  showServiceItem?: number;
  openServices(): void;
}

const padding = PreDimens.p30;

/** The title row is as high as the page's title bar, under which it hides while the header sticks. */
export function SpaceTabHeader({
  tabs,
  tabIndex,
  changeTab,
  showServiceItem,
  openServices,
}: SpaceTabHeaderProps) {
  const { barRef, onTabLayout } = useCenteredTab(tabIndex);
  const [places, setPlaces] = useState<Record<number, LayoutRectangle | undefined>>({});
  const place = places[tabIndex];
  const translateX = useSpring((place?.x ?? 0) + padding);

  const measure = (index: number) => (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    onTabLayout(index)(event);
    if (layout.width) setPlaces((known) => ({ ...known, [index]: layout }));
  };

  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>商品清单</Text>
        {!!showServiceItem && (
          <DebouncedTouchable onPress={openServices} style={PreStyles.rowCenter}>
            <Text style={styles.services}>包含{showServiceItem}个服务项</Text>
            <Image source={DecorateImages.ic_decorate_arrow_small_right} style={styles.arrow} />
          </DebouncedTouchable>
        )}
      </View>
      <ScrollView ref={barRef} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        {tabs.map((title, index) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: two rooms may have the same name
            key={`${index}/${title}`}
            role="tab"
            aria-selected={index === tabIndex}
            onLayout={measure(index)}
            onPress={() => changeTab(index)}
            style={styles.tab}
          >
            <Text style={[styles.name, index === tabIndex && styles.selected]}>{title}</Text>
          </Press>
        ))}
        <Animated.View
          style={[
            styles.underline,
            { width: place ? place.width - 2 * padding : PreDimens.p60, transform: [{ translateX }] },
          ]}
        />
      </ScrollView>
    </View>
  );
}

const hairline = { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: PreColors.line };

const styles = StyleSheet.create({
  header: { backgroundColor: PreColors.white },
  titleRow: {
    ...hairline,
    height: BarMetrics.titleBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: padding,
  },
  title: { fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.tvBlack4 },
  services: { paddingVertical: PreDimens.p20, fontSize: PreDimens.p26, color: '#9e9e9e' },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  strip: { ...hairline, height: PreDimens.p104 },
  tab: { justifyContent: 'center', paddingHorizontal: padding },
  name: { fontSize: PreDimens.p28, color: '#919191' },
  selected: { fontWeight: 'bold', color: PreColors.tvBlack4 },
  underline: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: PreDimens.p6,
    borderRadius: PreDimens.p3,
    backgroundColor: PreColors.Orange.orange_2,
  },
});
