/*
 * Shows the check groups of one construction node as sections that fold open and shut, each with a
 * vertical timeline of records. A single map in the component's state, keyed by group position,
 * decides which sections are open; a record row keeps no state of its own. Each open section hands
 * its records to the row component, which draws the date, the description and one thumbnail per
 * item. A tap on a thumbnail sends all pictures of that item to the host's image viewer.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage } from 'pre_box';
import { useState } from 'react';
import { Image, LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { FunNativeUtils } from '@/services';
import type { CheckRecord } from '../DeliveryService';
import type { ConstructionNode } from './ConstructionNode';

/** The steward's check records of a node; the first group starts expanded. */
export function NodeCheckList({ data }: { data: ConstructionNode }) {
  // Keys are positions in `checkNodeVos`, counted before groups without records are dropped. A
  // position that has no entry counts as collapsed.
  const [isShows, setIsShows] = useState<Record<number, boolean>>({ 0: true });
  const toggle = (index: number) => {
    // Has to come before the state change, because it animates only the next layout pass.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    // Builds on the old map, so the other groups keep their state and quick taps are not lost. A
    // missing entry negates to true: a first tap on group 2 turns `{0: true}` into `{0: true, 2:
    // true}`.
    setIsShows((old) => ({ ...old, [index]: !old[index] }));
  };
  // A node without detail data or groups yields undefined here, not an empty array. A group
  // without records becomes null, heading included, but still uses up its index, so the keys of
  // the groups after it do not shift.
  return data.nodeDetailData?.checkNodeVos?.map(({ name, nodeProcessRecordVos: records }, index) =>
    records?.length ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: groups have no ids and keep their places
      <View key={index}>
        <View style={styles.header}>
          <Text style={styles.name}>{name}</Text>
          <Press onPress={() => toggle(index)} style={styles.toggle}>
            <Text style={styles.note}>{isShows[index] ? '收起' : '展开'}</Text>
            <Image
              source={isShows[index] ? AfterSalesImages.icon_up : AfterSalesImages.icon_down}
              resizeMode="contain"
              style={styles.arrow}
            />
          </Press>
        </View>
        {isShows[index] ? (
          <View style={styles.records}>
            {records.map((record, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: as do their records
              <RecordRow key={at} record={record} isLast={at === records.length - 1} />
            ))}
          </View>
        ) : null}
      </View>
    ) : null,
  );
}

/**
 * Opens the host's viewer at the first picture. Callers pass a non-empty list; an item with three
 * pictures gives three entries that all carry the same `roomName`, here the item's description.
 */
function showPictures(pics: string[], roomName: string) {
  const imgListBeen = pics.map((imgUrl) => ({
    imgUrl,
    roomName,
    roomPraise: '',
    brandPraise: '',
    onlyTitle: true,
  }));
  // The argument crosses to the host as one JSON string, so the key names are part of the contract
  // with it.
  FunNativeUtils.redirectLookBigImg(JSON.stringify({ index: 0, imgListBeen }));
}

/**
 * Draws the connecting line first, so that the dot covers it. The line runs on below its own row
 * to meet the dot of the next one, which is why the last row has none. Items without pictures are
 * left out, so `pics[0]` exists wherever a thumbnail is drawn.
 */
const RecordRow = ({ record, isLast }: { record: CheckRecord; isLast: boolean }) => (
  <View style={styles.record}>
    {!isLast && <View style={styles.line} />}
    <View style={styles.dot} />
    <View style={styles.recordHead}>
      <Text style={styles.operation}>{record.picOperationDesc}</Text>
      <Text style={styles.note}>{record.urlDate}</Text>
    </View>
    <View style={styles.items}>
      {record.picRecordDetailVos?.map(({ itemDesc, pics }, index) =>
        pics?.length ? (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: as do a record's pictures
            key={index}
            guard={500}
            onPress={() => showPictures(pics, itemDesc ?? '')}
            style={styles.item}
          >
            <PreImage uri={pics[0]} style={styles.thumbnail} />
            <Text numberOfLines={2} style={styles.itemText}>
              {itemDesc}
            </Text>
          </Press>
        ) : null,
      )}
    </View>
  </View>
);

/**
 * The line and the dot share an axis: 37 plus half of 2 and 30 plus half of 16 both give 38.
 * Change one and the other must follow. An item's width takes 64 off the full width, 2 more than
 * the record's left padding of 62, so three items fit in a row without the third wrapping.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p92,
    paddingHorizontal: PreDimens.p30,
  },
  name: { fontWeight: 'bold', fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: PreDimens.p8,
    paddingLeft: PreDimens.p60,
  },
  note: { fontSize: PreDimens.p24, color: PreColors.warmGrey },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  records: {
    paddingTop: PreDimens.p24,
    marginBottom: PreDimens.p10,
    backgroundColor: PreColors.Grey.grey_16,
  },
  record: { paddingLeft: PreDimens.p62, paddingBottom: PreDimens.p24 },
  line: {
    position: 'absolute',
    left: PreDimens.p37,
    top: PreDimens.p20,
    bottom: -PreDimens.p20,
    width: PreDimens.p2,
    backgroundColor: PreColors.Orange.orange_15,
  },
  dot: {
    position: 'absolute',
    left: PreDimens.p30,
    top: PreDimens.p12,
    width: PreDimens.p16,
    height: PreDimens.p16,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.Orange.orange_4,
  },
  recordHead: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: PreDimens.p40,
    paddingRight: PreDimens.p30,
  },
  operation: { flex: 1, fontSize: PreDimens.p26, color: PreColors.tvBlack4 },
  items: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: (PreDimens.fill_width - PreDimens.p64) / 3, marginTop: PreDimens.p16 },
  thumbnail: { width: PreDimens.p200, height: PreDimens.p200, borderRadius: PreDimens.p8 },
  itemText: {
    width: PreDimens.p200,
    marginTop: PreDimens.p8,
    fontSize: PreDimens.p22,
    color: PreColors.warmGrey,
  },
});
