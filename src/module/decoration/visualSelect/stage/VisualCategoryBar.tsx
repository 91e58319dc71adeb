import { Gradually, Picture, Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { ItemKind } from '../../decorate/DecorateConst';
import { isEditable, isOffShelf, labelOf } from '../model/categories';
import { hasNoMatching } from '../model/spaces';
import { useIsExperience, useShowsWarnings, useVisual, visual } from '../model/visualSelectModel';
import { currentSpace } from '../model/visualState';
import type { Category } from '../types';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { visualEvents } from '../visualEvents';
import { bottomBarHeight } from './BottomBar';

function CategoryRow({ item, categoryKey }: { item: Category; categoryKey: number }) {
  const showsWarnings = useShowsWarnings();
  const { isCurrent, isMisfit } = useVisual((state) => ({
    isCurrent: state.selectIndex === categoryKey,
    isMisfit: item.itemType === ItemKind.mattress && hasNoMatching(state, currentSpace(state)),
  }));
  const icon = isCurrent ? item.itemIconSelectedImg : item.itemIconDefaultImg;
  const open = () => {
    if (isCurrent) return;
    visualEvents.switchCategory({ cat_name: labelOf(item) });
    visual.selectCategory(categoryKey);
    void (item.isSoft ? visual.spaceSoftCategoryClick(item) : visual.spaceHardCategoryClick(item));
  };
  return (
    <DebouncedTouchable aria-selected={isCurrent} style={styles.row} onPress={open}>
      <View style={styles.icon}>
        {!!icon && <Picture fallback={null} source={{ uri: icon }} style={styles.icon} />}
        {item.isSelected && <View style={styles.dot} />}
      </View>
      <Text style={[styles.label, isCurrent && styles.current]}>{labelOf(item)}</Text>
      {isOffShelf(item) && (showsWarnings || !item.isSoft) && (
        <Image aria-label="商品已下架" source={Images.sku_shelves} style={styles.badge} />
      )}
      {isMisfit && <Image aria-label="尺寸不匹配" source={Images.has_no_matching} style={styles.badge} />}
    </DebouncedTouchable>
  );
}

export function VisualCategoryBar({ onEditPackages }: { onEditPackages(isUpgrade: boolean): void }) {
  const space = useVisual(currentSpace);
  const solutionName = useVisual((state) => state.solutionName);
  const isExperience = useIsExperience();
  if (!space) return null;
  const sections = [
    { title: '软装', firstKey: 100, items: space.optionalSoftResponseList.filter(isEditable) },
    { title: '硬装', firstKey: 200, items: space.hardItemList.filter(isEditable) },
  ].filter(({ items }) => items.length);
  return (
    <View style={styles.column}>
      {isExperience && (
        <Press style={styles.packages} onPress={() => onEditPackages(false)}>
          <Text numberOfLines={1} style={styles.label}>
            {solutionName}
          </Text>
          <Text style={styles.link}>{'选择软硬装 >'}</Text>
        </Press>
      )}
      <ScrollView key={space.spaceDesignId} showsVerticalScrollIndicator={false}>
        <Gradually>
          {sections.map(({ title, firstKey, items }) => (
            <View key={title}>
              <Text style={styles.section}>{title}</Text>
              {items.map((item, index) => (
                <CategoryRow key={item.superKey} item={item} categoryKey={firstKey + index} />
              ))}
            </View>
          ))}
        </Gradually>
      </ScrollView>
      {isExperience && (
        <Press style={styles.row} onPress={() => onEditPackages(true)}>
          <Image source={Images.update_add} style={styles.icon} />
          <Text style={styles.label}>添加升级包</Text>
        </Press>
      )}
    </View>
  );
}

const shadow = { textShadowColor: 'rgba(0,0,0,0.5)', textShadowRadius: 3 };

const styles = StyleSheet.create({
  column: { position: 'absolute', top: 62, left: 22, bottom: bottomBarHeight + 10, width: 200 },
  packages: { alignSelf: 'flex-start', maxWidth: 200, marginBottom: 6 },
  link: { ...shadow, marginTop: 2, fontSize: 12, color: PreColors.white },
  section: { ...shadow, fontSize: 11, lineHeight: 22, color: visualColors.lightText },
  row: {
    height: 38,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 16,
  },
  icon: { width: 24, height: 24 },
  dot: {
    position: 'absolute',
    top: -2,
    right: -3,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: visualColors.changed,
  },
  label: { ...shadow, fontSize: 14, fontWeight: 'bold', color: PreColors.white },
  current: { color: visualColors.accent },
  badge: { width: 62, height: 17 },
});
