/*
 * Lists the goods of a case room by room, soft furnishings before hard ones, and opens a product's
 * detail page on a press. Each room is measured as a whole and its height goes up through
 * onHeight, from which the page works out where every section starts. The component keeps no state
 * and is memoised, so moving the marked tab needn't draw the goods again.
 */
import { Picture, Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import type { ProductRow } from '../../decorate/types';
import * as DnaModuleImages from '../../dnaCase/DnaModuleImages';
import { goSkuDetailPage } from '../../solution/spaces/goSkuDetailPage';
import type { CaseRoom } from './caseRooms';

/**
 * Keyed by showFreeFlag. Other values, and a missing flag read as 0, have no entry and so draw no
 * badge.
 */
const badges: Partial<Record<number, ImageSourcePropType>> = {
  2: DnaModuleImages.gifts_big,
  4: DnaModuleImages.recommended_small,
};

/**
 * An itemCount of 0 or none is shown as x1.
 */
function SkuRow({ row, onPress }: { row: ProductRow; onPress(): void }) {
  const badge = badges[row.showFreeFlag ?? 0];
  return (
    <Press guard={500} onPress={onPress} style={styles.row}>
      <View>
        <Picture source={row.image ? { uri: row.image } : null} resizeMode="contain" style={styles.picture} />
        {badge ? <Image source={badge} resizeMode="contain" style={styles.badge} /> : null}
      </View>
      <View style={styles.texts}>
        <View style={PreStyles.space_between}>
          <Text style={styles.category}>{row.categoryName}</Text>
          <Text style={styles.detail}>x{row.itemCount || 1}</Text>
        </View>
        <Text numberOfLines={1} style={styles.detail}>
          {row.skuName}
        </Text>
      </View>
    </Press>
  );
}

interface CaseSkuSectionsProps {
  rooms: CaseRoom[];
  navigate: Navigation['navigate'];
  /**
   * Called after layout, and again when a room's height changes. The position is the room's index
   * in rooms.
   */
  onHeight(position: number, height: number): void;
}

export const CaseSkuSections = memo(({ rooms, navigate, onHeight }: CaseSkuSectionsProps) => {
  // A missing or empty list gives null, so no caption stands without goods. Three soft items in
  // the room 客厅 give the caption "客厅软装(3)". isHard is passed on to the detail page's opener.
  const renderRows = (caption: string, isHard: boolean, rows?: ProductRow[]) =>
    rows?.length ? (
      <>
        <Text style={styles.caption}>{`${caption}(${rows.length})`}</Text>
        {withKeys(rows).map(({ item, key }) => (
          <SkuRow key={key} row={item} onPress={() => goSkuDetailPage({ navigate }, isHard, item)} />
        ))}
      </>
    ) : null;
  // One View wraps both groups, so the reported height includes the captions. The spacer at the
  // end lies outside the rooms and isn't measured.
  return (
    <>
      {withKeys(rooms).map(({ item: room, index, key }) => (
        <View key={key} onLayout={({ nativeEvent }) => onHeight(index, nativeEvent.layout.height)}>
          {renderRows(`${room.roomName ?? ''}软装`, false, room.softItemList)}
          {renderRows(`${room.roomName ?? ''}硬装`, true, room.hardItemList)}
        </View>
      ))}
      <View style={styles.end} />
    </>
  );
});

const styles = StyleSheet.create({
  caption: { ...PreStyles.tvBlack32Bold, padding: PreDimens.p30, paddingBottom: PreDimens.p12 },
  row: { ...PreStyles.rowCenter, paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p18 },
  picture: {
    width: PreDimens.p100,
    height: PreDimens.p100,
    borderWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
  badge: { position: 'absolute', bottom: 0, width: PreDimens.p100, height: PreDimens.p28 },
  texts: { flex: 1, marginLeft: PreDimens.p24, gap: PreDimens.p12 },
  category: { ...PreStyles.tvBlack28, flexShrink: 1, fontWeight: 'bold' },
  detail: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
  end: { height: PreDimens.p200 },
});
