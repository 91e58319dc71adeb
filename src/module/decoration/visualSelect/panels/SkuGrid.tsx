import { List, Picture, Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import type { ReactElement } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { fitsBed, hasOffShelfMark, idOf, isCurrent, isDesigned, isSwitchGroup } from '../model/categories';
import { useShowsWarnings, useVisual, visual } from '../model/visualSelectModel';
import { currentSpace } from '../model/visualState';
import type { Category, SkuEntry } from '../types';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { itemClick } from './panelActions';
import { listPrice, priceOf } from './panelRules';

export const PriceTag = ({ text, isPlain }: { text: string; isPlain?: boolean }) => (
  <Text style={[styles.tag, styles.price, isPlain && styles.plain]}>{text}</Text>
);

interface CellProps {
  item: Category;
  sku: SkuEntry;
}

function CellPrice({ item, sku }: CellProps) {
  const isDefault = useVisual((state) => !state.skuList.hidesDefault) && isDesigned(item, sku);
  return <PriceTag text={isDefault ? '标配' : listPrice(priceOf(item, sku))} isPlain={isDefault} />;
}

const checkOf = (isSelected: boolean) => (isSelected ? Images.arrow_origin : Images.arrow_gray);

function SkuCell({ item, sku }: CellProps) {
  const showsWarnings = useShowsWarnings();
  const isSelected = isCurrent(item, sku);
  const isMisfit = useVisual((state) => isSelected && !fitsBed(currentSpace(state), item, sku));
  const warning = hasOffShelfMark(item, sku) ? Images.shelves_circle : isMisfit && Images.size_error;
  const cover = showsWarnings ? warning : false;
  return (
    <DebouncedTouchable
      role="radio"
      aria-label={sku.furnitureName ?? sku.hardSelectionName}
      aria-checked={isSelected}
      disabled={!!cover}
      style={styles.cell}
      onPress={() => itemClick(item, sku)}
    >
      <Picture source={{ uri: sku.smallImage }} style={styles.picture} />
      <Image source={checkOf(isSelected)} style={[styles.corner, styles.check]} />
      <CellPrice item={item} sku={sku} />
      {sku.freeFlag === 1 && <Text style={[styles.tag, styles.gift]}>赠品</Text>}
      {cover ? (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Image source={cover} style={styles.warning} />
        </View>
      ) : null}
    </DebouncedTouchable>
  );
}

/** The plainer cell of a switch group: only its check mark takes a press. */
function ReplaceItemCell({ item, sku }: CellProps) {
  const isSelected = isCurrent(item, sku);
  return (
    <View style={styles.cell}>
      <Picture source={{ uri: sku.headImage }} style={styles.picture} />
      <CellPrice item={item} sku={sku} />
      <Press
        role="radio"
        aria-label={sku.groupName}
        aria-checked={isSelected}
        hitSlop={10}
        style={styles.corner}
        onPress={() => isSelected || visual.skuItemSelect(sku)}
      >
        <Image source={checkOf(isSelected)} style={styles.check} />
      </Press>
    </View>
  );
}

export function SkuGrid({
  item,
  skus,
  footer,
}: {
  item: Category;
  skus: SkuEntry[];
  footer?: ReactElement | null;
}) {
  const Cell = isSwitchGroup(item) ? ReplaceItemCell : SkuCell;
  const serial = useVisual((state) => state.skuList.serial);
  return (
    <List
      key={serial}
      data={skus}
      extraData={item}
      numColumns={2}
      initialNumToRender={4}
      showsVerticalScrollIndicator={false}
      keyExtractor={(sku, index) => String(idOf(sku) ?? index)}
      renderRow={(sku) =>
        sku.placeholder ? <View style={[styles.cell, styles.placeholder]} /> : <Cell item={item} sku={sku} />
      }
      ListFooterComponent={footer}
      onEndReachedThreshold={0.3}
      onEndReached={() => visual.loadMoreSkus()}
      style={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: 'center', width: 188 },
  cell: {
    width: 90,
    height: 90,
    margin: 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: PreColors.white,
  },
  placeholder: { backgroundColor: PreColors.gray_four },
  picture: { width: 80, height: 80, borderRadius: 4 },
  corner: { position: 'absolute', top: 2, right: 2 },
  check: { width: 24, height: 24 },
  tag: {
    position: 'absolute',
    bottom: 0,
    paddingHorizontal: 4,
    fontSize: 11,
    lineHeight: 17,
    color: PreColors.Orange.orange_4,
  },
  price: { right: 0, borderTopLeftRadius: 6, backgroundColor: 'rgba(255,255,255,0.9)' },
  plain: { color: PreColors.gray_two },
  gift: { left: 0, borderTopRightRadius: 6, backgroundColor: visualColors.accentLight },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: visualColors.panel },
  warning: { width: 50, height: 50 },
});
