/*
 * Shows the first picture of a space, opens the whole set in the large viewer when pressed, and
 * can offer a button that leads on to the visual selection. Pictures come from the editor store's
 * image for the space if it has some, otherwise from the space itself. The same array feeds the
 * thumbnail, the count and the viewer, so the three agree.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { DecorateAction } from '../../decorate/DecorateAction';
import { pictureUrlsOf } from '../../decorate/draft/pictures';
import { isSpaceSupportVisual, spaceKey } from '../../decorate/draft/spaces';
import type { RoomImage, Space } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { useEditor } from '../editorStore';

/**
 * Takes the first source that is not empty: the image's list, the URLs read from the image, the
 * space's own room image, then the URLs read from the space. An empty list counts as missing, so
 * an image list of [] with a room image list of ['a'] gives ['a'], provided the image yields no
 * URLs.
 */
function picturesOf(space: Space, image?: RoomImage & Pick<Space, 'roomPictureDtoList'>): string[] {
  const lists = [image?.pictureList, pictureUrlsOf(image), space.roomImage?.pictureList];
  return lists.find((list) => list?.length) ?? pictureUrlsOf(space);
}

/** The space's picture above its items, with the way into the room view where `onSpaceVisualClick` is given. */
export function VisualSelectionEntryCard({
  space,
  onSpaceVisualClick,
}: {
  space: Space;
  onSpaceVisualClick?(): void;
}) {
  // Entries are stored under `spaceKey`, so the lookup must build its key the same way. Without an
  // entry this is undefined and `picturesOf` moves on to the space's own pictures.
  const image = useEditor(({ spaceImageMap }) => spaceImageMap.get(spaceKey(space)));
  const readingMode = useEditor((state) => state.readingMode);
  const pictures = picturesOf(space, image);
  return (
    <View>
      <Press
        aria-label="空间效果图"
        guard={1500}
        disabled={!pictures.length}
        onPress={() => DecorateAction.showLargeImage(pictures)}
      >
        <ImageView
          key={pictures[0]}
          uri={pictures[0]}
          defaultImage={DecorateImages.default_img}
          style={styles.picture}
        />
        {pictures.length > 1 && (
          <View style={[styles.pill, styles.count]}>
            <Image source={DecorateImages.icon_case_num} style={styles.icon} />
            <Text style={Texts.txtColorWhite1Size12}>{pictures.length}</Text>
          </View>
        )}
      </Press>
      {onSpaceVisualClick && !readingMode && isSpaceSupportVisual(space) && (
        <Press guard={1500} onPress={onSpaceVisualClick} style={[styles.pill, styles.button]}>
          <Image source={DecorateImages.icon_box} style={styles.icon} />
          <Text style={Texts.txtColorWhite1Size14}>可视化选配</Text>
        </Press>
      )}
    </View>
  );
}

const { fill_width, p8, p16, p24, p28, p30, p44, p68 } = PreDimens;

/**
 * The picture keeps a 4:3 shape: a width of 400 gives a height of 300.
 */
const styles = StyleSheet.create({
  picture: { width: fill_width, height: fill_width * 0.75 },
  pill: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: p8,
    borderRadius: p44,
    backgroundColor: PreColors.modal_transparent_2,
  },
  count: { left: p30, top: p24, height: p44, paddingHorizontal: p16 },
  button: { right: p30, bottom: p30, height: p68, paddingHorizontal: p28 },
  icon: { width: p28, height: p28 },
});
