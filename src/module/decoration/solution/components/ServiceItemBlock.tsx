/*
 * Draws a service item as a row, with its second category on the left and its picture and name on
 * the right. A tap on the right part opens the host's picture viewer. The viewer gets the pictures
 * that the caller passes in `imageArr`, not the thumbnail shown in the row.
 */
import { emptyRoom, Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { ServiceItem } from '../../decorate/types';
import { lookBigImage } from '../lookBigImage';

interface ServiceItemBlockProps {
  dataSource: ServiceItem;
  /** What a tap shows in the host's viewer, each picture with `desc` as its caption. */
  imageArr?: (string | undefined)[];
  desc?: string;
  /** Drops the margins above and below. */
  orderMode?: boolean;
}

/** A service item as a row of the checklist. */
export function ServiceItemBlock({ dataSource, imageArr = [], desc, orderMode }: ServiceItemBlockProps) {
  const { secondCategoryName, skuImage, skuName, lastCategoryName } = dataSource;
  // Each address serves as both the normal and the big picture. An undefined address keeps its
  // entry, so the order and count match `imageArr`. Without `imageArr` the list is empty, and a
  // tap still calls `lookBigImage` with it.
  const pictures = imageArr.map((url) => ({
    roomName: '拆改户型图',
    imgUrl: url,
    bigImgUrl: url,
    roomPraise: desc,
    brandPraise: '',
  }));
  return (
    <View style={[styles.row, !orderMode && styles.spaced]}>
      <View style={styles.left}>
        <Text style={styles.category}>{secondCategoryName}</Text>
      </View>
      <Press onPress={() => lookBigImage(0, pictures, 'Tavora清单')} style={styles.item}>
        <Picture
          source={{ uri: skuImage }}
          placeholder={emptyRoom}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text style={styles.name}>
          {skuName}({lastCategoryName})
        </Text>
      </Press>
    </View>
  );
}

/**
 * `left` and `item` share the width as 1 to 2: a row 360 wide gives them 120 and 240.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: PreColors.white },
  spaced: { marginVertical: PreDimens.p20 },
  left: { flex: 1 },
  category: {
    marginLeft: PreDimens.p30,
    fontSize: PreDimens.p28,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  item: { flex: 2, flexDirection: 'row', alignItems: 'center' },
  picture: { width: PreDimens.p80, height: PreDimens.p80 },
  name: { flex: 1, marginHorizontal: PreDimens.p20, fontSize: PreDimens.p26, color: PreColors.warmGrey },
});
