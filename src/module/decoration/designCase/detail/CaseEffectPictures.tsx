/*
 * Lists the effect pictures of a case room by room, under a heading with a button that leads to
 * the product list. Each room is one card showing its first picture, its name and the number of
 * its pictures; a press on it opens all pictures of that room in the browser. Where the product
 * button leads is up to the caller.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import type { CaseSpace } from '../../decorate/types';
import * as DnaModuleImages from '../../dnaCase/DnaModuleImages';
import { browsePictures } from './caseViewers';

/**
 * Takes its fields as optional, because the rooms come in as partial data; a missing picture list
 * counts as an empty one.
 */
function RoomCard({ roomName, roomPictureDtoList }: Partial<CaseSpace>) {
  // Each picture carries the room's name as its caption, so the name stays with it in the browser.
  const pictures = (roomPictureDtoList ?? []).map(({ pictureUrl }) => ({
    url: pictureUrl,
    caption: roomName,
  }));
  // The first picture decides whether the room is shown, as it is the cover. A room without
  // pictures, or whose first one has no url, gets no card.
  if (!pictures[0]?.url) return null;
  return (
    <Press guard={500} onPress={() => browsePictures(0, pictures)} style={styles.card}>
      <PreImage uri={pictures[0].url} resizeMode="cover" style={styles.picture} />
      <View style={styles.pill}>
        <Text style={styles.pillText}>{roomName}</Text>
        <Image source={DnaModuleImages.design_effect_icon} style={styles.icon} />
        <Text style={styles.pillText}>{pictures.length}</Text>
      </View>
    </Press>
  );
}

export const CaseEffectPictures = ({
  rooms,
  onProducts,
}: {
  /**
   * The order of the rooms is the order of the cards. An empty list leaves the heading and its
   * button in place.
   */
  rooms: Partial<CaseSpace>[];
  onProducts(): void;
}) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <Text style={PreStyles.tvBlack32Bold}>设计效果图</Text>
      <Press guard={500} onPress={onProducts} style={styles.button}>
        <Text style={styles.buttonText}>商品清单</Text>
      </Press>
    </View>
    <View style={PreStyles.line} />
    {withKeys(rooms).map(({ item, key }) => (
      <RoomCard key={key} roomName={item.roomName} roomPictureDtoList={item.roomPictureDtoList} />
    ))}
  </View>
);

/**
 * The picture is p60 narrower than the screen to fit the block's p30 padding on both sides. The
 * card clips its content, which gives the picture the card's rounded corners, and the pill lies on
 * top of the picture by absolute position.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: PreDimens.p30 },
  heading: { ...PreStyles.space_between, alignItems: 'center', height: PreDimens.p110 },
  button: {
    ...PreStyles.center,
    height: PreDimens.p56,
    paddingHorizontal: PreDimens.p28,
    borderWidth: 1,
    borderRadius: PreDimens.p28,
    borderColor: PreColors.Orange.orange_2,
  },
  buttonText: { fontSize: PreDimens.p26, color: PreColors.Orange.orange_4 },
  card: { marginTop: PreDimens.p30, borderRadius: PreDimens.p12, overflow: 'hidden' },
  picture: { width: PreDimens.fill_width - PreDimens.p60, height: PreDimens.p400 },
  pill: {
    ...PreStyles.rowCenter,
    position: 'absolute',
    top: PreDimens.p20,
    left: PreDimens.p20,
    height: PreDimens.p48,
    paddingHorizontal: PreDimens.p20,
    gap: PreDimens.p8,
    borderRadius: PreDimens.p24,
    backgroundColor: PreColors.modal_transparent_2,
  },
  pillText: { fontSize: PreDimens.p24, color: PreColors.white },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
});
