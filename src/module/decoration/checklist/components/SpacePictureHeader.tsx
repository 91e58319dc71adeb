/*
 * Draws a full-width picture of a space with its texts laid over the lower edge, and opens the
 * whole set of pictures in the big viewer on a press. Everything hangs on the first picture:
 * without a URL for it the component renders nothing, texts included. The other pictures show up
 * as a number in the corner until the press hands the full list to `lookBigImage`. The signed
 * checklist passes the drawing progress, while the draft checklist passes the texts.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreCustomerImage, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { RoomPicture } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import { lookBigImage } from '../../solution/lookBigImage';
import { DetailedListImages } from '../DetailedListImages';
import type { ChecklistSpace } from '../types';

interface SpacePictureHeaderProps extends Pick<ChecklistSpace, 'drawProgress' | 'extData'> {
  spaceName?: string;
  spaceImage?: RoomPicture[] | null;
  /**
   * Gets a line of its own above the name and is left out when empty, whereas `newText` shares the
   * line of the name and fills the room up to the price.
   */
  oldText?: string;
  newText?: string;
  priceText?: string;
}

/**
 * This and `SILENT_TASK` are both 2 but belong to different fields: this one is compared with
 * `drawProgress`, the other with `extData.taskType`.
 */
const FINISHED = 2;
const SILENT_TASK = 2;
const { fill_width, p8, p16, p20, p24, p30, p48, p200 } = PreDimens;

export function SpacePictureHeader(props: SpacePictureHeaderProps) {
  const { spaceName, oldText, newText, priceText, drawProgress, extData } = props;
  const urls = (props.spaceImage ?? []).map(({ pictureUrl }) => pictureUrl);
  // An empty or null list gives `undefined` here. An empty first URL hides the header as well,
  // even if a later picture has one.
  if (!urls[0]) return null;
  const pictures = urls.map((imgUrl) => ({ imgUrl, roomName: '', roomPraise: '', brandPraise: '' }));
  // Any progress other than 0 or undefined shows a badge: 1 gives the narrower drawing image, 2
  // the wider success image. A `taskType` of 2 suppresses both.
  const isFinished = drawProgress === FINISHED;
  return (
    <Press
      aria-label={`${spaceName ?? ''}效果图`}
      guard={500}
      onPress={() => lookBigImage(0, pictures, '装修清单')}
    >
      <PreCustomerImage uri={urls[0]} width={fill_width} style={styles.picture} />
      {drawProgress && extData?.taskType !== SILENT_TASK ? (
        <Image
          source={isFinished ? HomeDesignImages.drawing_success : HomeDesignImages.drawing}
          style={[styles.progress, { width: isFinished ? PreDimens.p288 : PreDimens.p232 }]}
        />
      ) : null}
      {urls.length > 1 ? (
        <View style={styles.count}>
          <Image source={DecorateImages.icon_case_num} style={styles.countIcon} />
          <Text style={styles.small}>{urls.length}</Text>
        </View>
      ) : null}
      <Image source={DetailedListImages.title_shadow} resizeMode="stretch" style={styles.shadow} />
      <View style={styles.texts}>
        {oldText ? (
          <Text numberOfLines={1} style={styles.small}>
            {oldText}
          </Text>
        ) : null}
        <View style={styles.line}>
          <Text style={styles.name}>{spaceName}</Text>
          <Text numberOfLines={1} style={[styles.small, styles.newText]}>
            {newText}
          </Text>
          {priceText ? <Text style={styles.price}>{priceText}</Text> : null}
        </View>
      </View>
    </Press>
  );
}

/**
 * The badge, the count, the shadow and the texts are positioned absolutely and add no height, so
 * `minHeight` on the picture keeps room for them.
 */
const styles = StyleSheet.create({
  picture: { minHeight: p200 },
  progress: { position: 'absolute', top: p20, alignSelf: 'center', height: p48 },
  count: {
    ...PreStyles.rowCenter,
    position: 'absolute',
    top: p20,
    left: p30,
    gap: p8,
    height: p48,
    paddingHorizontal: p16,
    borderRadius: p24,
    backgroundColor: PreColors.modal_transparent_3,
  },
  countIcon: { width: p24, height: p24 },
  shadow: { position: 'absolute', bottom: 0, width: fill_width, height: PreDimens.p256 },
  texts: { position: 'absolute', left: p30, right: p30, bottom: p24, gap: p8 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: p16 },
  name: { fontSize: PreDimens.p44, fontWeight: 'bold', color: PreColors.white },
  small: { fontSize: p24, color: PreColors.white },
  newText: { flex: 1 },
  price: { fontSize: p30, fontWeight: 'bold', color: PreColors.Orange.orange_2 },
});
