import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { memo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { type Id, sameId } from '@/services';
import type { ProductRow, ProductSpace } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { GoodsRow } from './GoodsRow';
import { goSkuDetailPage, RowType } from './goSkuDetailPage';

interface SpaceSkuListProps {
  item: ProductSpace;
  /** The spaces whose bed and mattress don't fit. */
  mattressDisFitArr: Id[];
  navigation: Pick<Navigation, 'navigate'>;
}

const badges: Record<number, { label: string; picture: number } | undefined> = {
  2: { label: '赠品', picture: DecorateImages.gifts_big },
  4: { label: '推荐', picture: DecorateImages.recommended_big },
};

function SkuRow({ row, isMisfit, onPress }: { row: ProductRow; isMisfit: boolean; onPress(): void }) {
  const isOffShelf = row.skuStatus === 1;
  const badge = !isOffShelf && badges[row.showFreeFlag ?? 0];
  const marks = (
    <>
      {badge && <Image aria-label={badge.label} source={badge.picture} style={styles.badge} />}
      {isOffShelf && <Image aria-label="已下架" source={DecorateImages.down} style={styles.cover} />}
      {isMisfit && !isOffShelf && (
        <Image aria-label="尺寸不匹配" source={DecorateImages.size} style={styles.cover} />
      )}
    </>
  );
  return (
    <GoodsRow
      image={row.image}
      marks={marks}
      title={row.categoryName}
      lines={[row.skuName, row.remarks]}
      craft={row.processName}
      count={row.itemCount}
      isGreyed={isOffShelf || isMisfit}
      onPress={onPress}
    />
  );
}

/** The goods of one space: its hard or its soft items. */
export const SpaceSkuList = memo(function SpaceSkuList({
  item,
  mattressDisFitArr,
  navigation,
}: SpaceSkuListProps) {
  const { hardSkuList, softSkuList } = item;
  const [selectedIndex, setSelectedIndex] = useState(0);
  const hasBoth = hardSkuList.length > 0 && softSkuList.length > 0;
  const isHard = hasBoth ? selectedIndex === 0 : hardSkuList.length > 0;
  const hasMisfit = !isHard && mattressDisFitArr.some((id) => sameId(id, item.spaceDesignId));
  return (
    <View>
      {hasBoth && (
        <View style={styles.segments}>
          {[`硬装(${hardSkuList.length})`, `软装(${softSkuList.length})`].map((label, index) => (
            <Press
              key={label}
              aria-pressed={index === selectedIndex}
              onPress={() => setSelectedIndex(index)}
              style={[PreStyles.center, styles.segment, index === selectedIndex && styles.selected]}
            >
              <Text style={[styles.label, index === selectedIndex && styles.selectedLabel]}>{label}</Text>
            </Press>
          ))}
        </View>
      )}
      {(isHard ? hardSkuList : softSkuList).map((row, index) => (
        <SkuRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a space may hold the same product twice
          key={`${isHard}/${index}`}
          row={row}
          isMisfit={hasMisfit && row.itemType === RowType.mattress}
          onPress={() => goSkuDetailPage(navigation, isHard, row, item)}
        />
      ))}
    </View>
  );
});

const orange = PreColors.Orange.orange_2;

const styles = StyleSheet.create({
  segments: {
    height: PreDimens.p64,
    flexDirection: 'row',
    alignSelf: 'center',
    marginBottom: PreDimens.p22,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: PreDimens.p8,
    borderColor: orange,
  },
  segment: { width: PreDimens.p240 },
  selected: { backgroundColor: orange },
  label: { fontSize: PreDimens.p26, color: PreColors.tvBlack4 },
  selectedLabel: { color: PreColors.white },
  badge: { position: 'absolute', left: 0, bottom: 0, width: PreDimens.p60, height: PreDimens.p30 },
  cover: {
    position: 'absolute',
    width: PreDimens.p100,
    height: PreDimens.p100,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
