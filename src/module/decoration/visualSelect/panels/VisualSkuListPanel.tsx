import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { isAddOn, isHeating, isSwitchGroup } from '../model/categories';
import { heatedRoomIds } from '../model/spaces';
import { useIsExperience, useVisual, visual } from '../model/visualSelectModel';
import { skuRequestItem, type VisualState } from '../model/visualState';
import type { Category } from '../types';
import * as Images from '../VisualSelectImages';
import { visualColors, visualConstants } from '../visualConstants';
import { openHeatedRooms, sortBy, switchNeed, toggleFilter } from './panelActions';
import { SkuGrid } from './SkuGrid';
import { VisualSkuFilterPanel } from './VisualSkuFilterPanel';

const sortKeys = visualConstants.basisFilterParams;
const sorts = [
  [sortKeys.default, '智能'],
  [sortKeys.price, '价格'],
  [sortKeys.sales, '销量'],
] as const;

const isFiltered = (state: VisualState) =>
  state.styleId != null ||
  [state.isSelectedhardRelationCategory, state.propertyValueIdList, state.categoryIdList].some(
    (ids) => ids.length,
  );

const NeedSwitch = ({ item, value }: { item: Category; value: 0 | 1 }) => (
  <View style={styles.needRow}>
    <Text numberOfLines={1} style={styles.name}>
      {item.hardItemName}
    </Text>
    <View style={styles.segments}>
      {([0, 1] as const).map((option) => (
        <Press
          key={option}
          role="radio"
          aria-checked={option === value}
          style={[styles.segment, option === value && styles.chosenSegment]}
          onPress={() => switchNeed(item, option)}
        >
          <Text style={styles.text}>{option ? '需要' : '不要'}</Text>
        </Press>
      ))}
    </View>
  </View>
);

function SortHeader({ item }: { item: Category }) {
  const { data, lift, isOpen, hasFilter } = useVisual((state) => ({
    ...state.basisFilterParams,
    isOpen: state.screeningVisible,
    hasFilter: item.isSoft ? !!state.softCondition : state.hardRelationCategory.length > 0,
  }));
  return (
    <View style={styles.header}>
      {!isOpen &&
        sorts.map(([key, label]) => (
          <DebouncedTouchable key={key} style={styles.control} onPress={() => sortBy(item, key, label)}>
            <Text style={[styles.text, key === data && styles.accent]}>{label}</Text>
            {key === data && key !== sortKeys.default && (
              <Image source={lift ? Images.ascending : Images.descending} style={styles.arrow} />
            )}
          </DebouncedTouchable>
        ))}
      {hasFilter && (
        <DebouncedTouchable style={[styles.control, styles.filter]} onPress={() => toggleFilter(item)}>
          <Text style={[styles.text, isOpen && styles.accent]}>{isOpen ? '确认筛选' : '筛选'}</Text>
        </DebouncedTouchable>
      )}
    </View>
  );
}

function EmptyNotice() {
  const hasFilters = useVisual(isFiltered);
  return (
    <View style={styles.empty}>
      <Image source={Images.empty} style={styles.emptyPicture} />
      <Text style={styles.text}>{hasFilters ? '无符合筛选条件的商品' : '无符合条件的商品'}</Text>
      {hasFilters && <Text style={styles.text}>请重新筛选</Text>}
      {hasFilters && (
        <Press style={styles.control} onPress={() => visual.clearFilter()}>
          <Text style={[styles.text, styles.accent]}>清空筛选项</Text>
        </Press>
      )}
    </View>
  );
}

const ExperienceFooter = () => (
  <View style={styles.footer}>
    <View style={styles.rule} />
    <Text style={styles.footerText}>{' 获取专属方案 查看更多选择 '}</Text>
    <View style={styles.rule} />
  </View>
);

/** The SKUs that the open category can take. */
export function VisualSkuListPanel() {
  const isExperience = useIsExperience();
  const hasFilters = useVisual(isFiltered);
  const { item, skus, switchData, isFiltering, isChoosingRooms, hasHeatedRooms } = useVisual((state) => ({
    item: skuRequestItem(state),
    skus: state.skuList.data,
    switchData: state.switchData,
    isFiltering: state.screeningVisible,
    isChoosingRooms:
      state.floorHeatingSpaceModalInfo.visible && state.floorHeatingSpaceModalInfo.clickType === 1,
    hasHeatedRooms: heatedRoomIds(state.spaceDesignList).length > 0,
  }));
  // A heating without rooms has no list, but its switch is the only way to choose some.
  if (!item || (!skus && (!isHeating(item) || hasHeatedRooms))) return null;

  const isEmpty = skus?.length === 0;
  const isPlain = isSwitchGroup(item);
  // What is needed but can't be had must be given up before saving.
  const isStuck = isAddOn(item) && switchData === 1 && !hasFilters;
  const list = switchData && !isChoosingRooms ? skus : null;
  return (
    <View style={[styles.panel, (skus && switchData) || isEmpty ? styles.tall : styles.collapsed]}>
      {(!isEmpty || isStuck) && !isPlain && (isAddOn(item) || item.contain === false) && (
        <NeedSwitch item={item} value={switchData} />
      )}
      {list &&
        (item.supportSortFlag && !item.setFlag && !isPlain && !isExperience ? (
          <SortHeader item={item} />
        ) : (
          <View style={styles.gap} />
        ))}
      {list && isHeating(item) && hasHeatedRooms && (
        <DebouncedTouchable style={[styles.control, styles.rooms]} onPress={() => openHeatedRooms(2)}>
          <Text style={styles.text}>已选择的空间</Text>
          <Image source={Images.space_selected_right} style={styles.arrow} />
        </DebouncedTouchable>
      )}
      {list && isFiltering && <VisualSkuFilterPanel isSoft={!!item.isSoft} />}
      {list &&
        !isFiltering &&
        (isEmpty ? (
          <EmptyNotice />
        ) : (
          <SkuGrid item={item} skus={list} footer={isExperience && !isPlain ? <ExperienceFooter /> : null} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 62,
    right: 20,
    width: 210,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: visualColors.panel,
  },
  tall: { bottom: 65 },
  collapsed: { height: 42 },
  text: { fontSize: 12, color: PreColors.white },
  accent: { color: visualColors.accent },
  needRow: { height: 42, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 13 },
  name: { flex: 1, fontSize: 14, color: PreColors.white },
  segments: { flexDirection: 'row', borderRadius: 13, backgroundColor: PreColors.modal_transparent_4 },
  segment: { width: 46, height: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  chosenSegment: { backgroundColor: visualColors.accent },
  header: { flexDirection: 'row', paddingHorizontal: 7 },
  control: { height: 32, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  filter: { marginLeft: 'auto' },
  rooms: { justifyContent: 'space-between', paddingHorizontal: 13 },
  arrow: { width: 10, height: 10, marginLeft: 1 },
  gap: { height: 10 },
  empty: { alignItems: 'center', gap: 2 },
  emptyPicture: { width: 90, height: 90 },
  footer: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  footerText: { fontSize: 10, color: visualColors.lightText },
  rule: { width: 16, height: StyleSheet.hairlineWidth, backgroundColor: visualColors.lightText },
});
