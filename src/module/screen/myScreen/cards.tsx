/*
 * Renders one picture per card for a playing, a purchased or an uploaded item. The cards hold no
 * state: item, edit mode and selection come in as props, and a press hands the whole item back
 * through a callback. They share Cover and the common looks, and each item's own imageHeight sets
 * how tall its picture is, so cards of one list may differ in height.
 */
import { Press } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks, red } from '../components/looks';
import { type CardProps, Cover, captionStyle } from '../gallery/cards';
import type { Painting, PlayingImage, PurchasedPainting } from '../records';
import { ScreenImages } from '../ScreenImages';

export const PlayingCard = ({ item, action }: CardProps<PlayingImage>) => (
  <View style={looks.card}>
    <Cover uri={item.imgUrl} style={{ height: item.imageHeight }} />
    <Press aria-label="从画屏删除" onPress={() => action(item)} style={styles.corner}>
      <Image source={ScreenImages.ic_cha} style={styles.mark} />
    </Press>
  </View>
);

/**
 * Expiry changes only what is drawn: an overdue purchase gets a veil and a red note but still
 * answers a press. Otherwise a deadline of exactly 0 reads as permanent, and any other value shows
 * artExpirationTime.
 */
export function PurchasedCard({ item, action }: CardProps<PurchasedPainting>) {
  const { artName, artImage, imageHeight, overdue, artDeadline, artExpirationTime } = item;
  return (
    <PreTouchView onPress={() => action(item)} style={looks.card}>
      <View>
        <Cover uri={artImage} style={{ height: imageHeight }} />
        {overdue ? (
          <View style={looks.veil}>
            <Text style={[looks.white, styles.expired]}>已过期</Text>
          </View>
        ) : null}
      </View>
      <View style={captionStyle}>
        <Text numberOfLines={1} style={looks.name}>
          {artName}
        </Text>
        {overdue ? (
          <Text style={[looks.note, styles.red]}>购买已过期</Text>
        ) : (
          <Text style={looks.note}>有效期: {artDeadline === 0 ? '永久' : artExpirationTime}</Text>
        )}
      </View>
    </PreTouchView>
  );
}

interface UploadCardProps extends CardProps<Painting> {
  isEdit: boolean;
  /**
   * The parent owns the selection; the card only draws it and reports presses through selectPress.
   */
  isSelected: boolean;
  selectPress(item: Painting): void;
}

/**
 * Edit mode disables the press on the picture and adds the checkbox. The checkbox stands beside
 * the picture's Press, not inside it, so disabling the one leaves the other working.
 */
export function UploadCard({ item, action, isEdit, isSelected, selectPress }: UploadCardProps) {
  const picture = <Cover uri={item.artImage} style={{ height: item.imageHeight }} />;
  return (
    <View style={looks.card}>
      <Press aria-label="上传的图片" disabled={isEdit} onPress={() => action(item)}>
        {picture}
      </Press>
      {isEdit ? (
        <Press
          role="checkbox"
          aria-label="选择"
          aria-checked={isSelected}
          onPress={() => selectPress(item)}
          style={styles.corner}
        >
          <Image source={isSelected ? ScreenImages.ic_deleted : ScreenImages.ic_delete} style={styles.mark} />
        </Press>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, bottom: 0, padding: PreDimens.p14 },
  mark: { width: PreDimens.p56, height: PreDimens.p56 },
  expired: { fontSize: PreDimens.p32 },
  red: { color: red },
});
