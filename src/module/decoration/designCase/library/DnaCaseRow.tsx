/*
 * Draws one design case of a list: a cover with badges for 3D and video, a heart over the cover's
 * corner, then a title line with counts and the praise text. A press on the cover goes through
 * openCase, which sends a tracking event and pushes the native detail page. A press on the heart
 * just hands the case to the parent's callback. The row holds no state of its own, so the heart
 * changes when the parent passes data with another userCollect.
 */
import { Colors, Dimens, Icon, Image as RemoteImage } from 'dovra-design';
import { PreStyles } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { DebouncedTouchable } from '@/component/press';
import { FunNativeUtils, type Id, UrlDispatcher } from '@/services';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import type { DnaCaseItem } from '../DnaCaseItem';
import { DnaLibraryImages } from './DnaLibraryImages';

interface DnaCaseRowProps {
  data: DnaCaseItem;
  index: number;
  /**
   * Should keep its identity between the parent's renders: memo compares props shallowly, so a new
   * function each time would draw every row again.
   */
  clickCollectionPress(data: DnaCaseItem): void;
  orderId?: Id;
  storeId?: Id;
  tenantId?: Id;
}

/** The host reads "undefined" as a missing value. */
function openCase({ data: { productId }, orderId, index, storeId, tenantId }: DnaCaseRowProps) {
  FunNativeUtils.sendEventTracker('查看提交记录', `查看DNA-${productId}`, '');
  // A falsy orderId, such as 0, is written as the text "undefined". With productId 8, orderId 0
  // and index 2 the query begins dnaId=8&orderId=undefined&index=2.
  UrlDispatcher.push(
    `native://decoration/dnaDetail?dnaId=${productId}&orderId=${orderId || undefined}&index=${index}&openFrom=DNA列表&storeId=${storeId}&tenantId=${tenantId}`,
  );
}

export const DnaCaseRow = memo(function DnaCaseRow(props: DnaCaseRowProps) {
  const { data } = props;
  // A missing part leaves its side of the hyphen empty: the style 现代 without a name gives "现代-".
  const title = `${data.style ?? ''}-${data.name ?? ''}`;
  // The heart's area is a sibling after the cover's touchable, not a child of it, so it lies on
  // top and its press doesn't also open the case.
  return (
    <View style={styles.row}>
      <DebouncedTouchable aria-label={title} onPress={() => openCase(props)}>
        <RemoteImage
          source={{ uri: data.headImgUrl ?? '' }}
          defaultSource={DecorationHomeImages.default_image}
          style={styles.cover}
        />
        <GradientView
          color={['rgba(0,0,0,0.5)', 'rgba(0,0,0,0)']}
          start={top}
          end={bottom}
          style={styles.band}
        >
          {data.support3D ? <Image source={DecorationHomeImages.icon_3d_list} style={styles.badge} /> : null}
          {data.hasVideo ? (
            <Image source={DecorationHomeImages.icon_video_list} style={styles.badge} />
          ) : null}
        </GradientView>
      </DebouncedTouchable>
      <DebouncedTouchable
        aria-label={data.userCollect ? '取消收藏' : '收藏'}
        onPress={() => props.clickCollectionPress(data)}
        style={[PreStyles.center, styles.heartArea]}
      >
        <Image
          source={data.userCollect ? DnaLibraryImages.collected : DnaLibraryImages.unCollected}
          style={styles.heart}
        />
      </DebouncedTouchable>
      <View style={[PreStyles.rowCenter, styles.titleLine]}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Image source={DnaLibraryImages.like} style={styles.mark} />
        <Text style={styles.count}>{data.favoriteNum ?? 0}</Text>
        <Icon name="msg" size={12} color={Colors.LightDark} style={styles.glyph} />
        <Text style={styles.count}>{data.commentNum ?? 0}</Text>
        <Image source={DnaLibraryImages.visitNum} style={styles.mark} />
        <Text style={styles.count}>{data.visitNum ?? 0}</Text>
      </View>
      <Text numberOfLines={2} style={styles.praise}>
        {data.praise}
      </Text>
    </View>
  );
});

/**
 * The gradient runs straight down, from half black at the band's top to clear at its lower edge.
 * These constants may follow the component because they are read at render, after the module has
 * run.
 */
const [top, bottom] = [
  { x: 0, y: 0 },
  { x: 0, y: 1 },
];
/**
 * Takes off the row's side margins, p20 on each side. The cover's height is 0.75 of this, a 4:3
 * picture.
 */
const width = Dimens.fill_width - Dimens.p40;

const styles = StyleSheet.create({
  row: { marginHorizontal: Dimens.p20, marginBottom: Dimens.p40 },
  cover: { width, height: width * 0.75 },
  band: { position: 'absolute', width, height: 50, flexDirection: 'row', alignItems: 'center' },
  badge: { width: Dimens.p100, height: Dimens.p38, marginLeft: Dimens.p20 },
  heartArea: { position: 'absolute', right: 0, width: 50, height: 50 },
  heart: { width: 16, height: 16 },
  titleLine: { marginTop: Dimens.p20, marginBottom: Dimens.p8 },
  title: { flex: 1, fontSize: Dimens.p30, fontWeight: 'bold', color: Colors.Dark },
  mark: { width: 12, height: 12, marginLeft: Dimens.p16 },
  glyph: { marginLeft: Dimens.p16 },
  count: { marginLeft: Dimens.p6, fontSize: Dimens.p22, color: Colors.LightDark },
  praise: { fontSize: Dimens.p26, lineHeight: Dimens.p38, color: Colors.LightDark },
});
