import { Picture } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { memo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import type { ProductSpace, RoomImage } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import '../../decorate/models';
import { useStore } from '../../store';
import { trackGoSelect } from '../pictures/GoSelectBar';
import { SpaceSkuList } from './SpaceSkuList';
import { SpaceViewer } from './SpaceViewer';

interface SolutionSpaceSectionProps {
  item: ProductSpace;
  index: number;
  navigation: Pick<Navigation, 'navigate'>;
  taskStatus: number;
  mattressDisFitArr: Id[];
  setSpaceSkuListViewHeight(height: number, index: number): void;
  /** The ways to change the space, while it may be changed. */
  entries?: { toVisual(spaceDesignId?: Id): void; toEditor(spaceDesignId?: Id): void };
}

const renderBadges: Record<number, { source: number; width: number } | undefined> = {
  2: { source: HomeDesignImages.drawing, width: PreDimens.p232 },
  3: { source: HomeDesignImages.drawing_success, width: PreDimens.p288 },
};

/** The newest pictures of the selection win over the solution's own. */
const picturesOf = (item: ProductSpace, newest?: RoomImage): string[] =>
  newest
    ? (newest.pictureList ?? [])
    : item.solutionRoomPicVoList.flatMap(({ pictureUrl, showPicFlag }) =>
        showPicFlag ? (pictureUrl ?? '') : [],
      );

export const SolutionSpaceSection = memo(function SolutionSpaceSection(props: SolutionSpaceSectionProps) {
  const { item, index, entries } = props;
  const scope = usePageScope();
  const pictures = useStore((root) =>
    picturesOf(item, root.decorateModel.spaceImageMap.get(String(item.spaceDesignId))),
  );
  const [viewed, setViewed] = useState<number>();
  const badge = renderBadges[props.taskStatus];

  const closeViewer = () => setViewed(undefined);
  const goSelect = () => {
    closeViewer();
    scope.after(200, () => {
      trackGoSelect();
      entries?.toVisual(item.spaceDesignId);
    });
  };

  return (
    <View onLayout={({ nativeEvent }) => props.setSpaceSkuListViewHeight(nativeEvent.layout.height, index)}>
      <View style={styles.pictures}>
        {pictures.map((uri, at) => (
          <Picture
            // biome-ignore lint/suspicious/noArrayIndexKey: a new render takes the place of the old picture
            key={at}
            aria-label="空间效果图"
            source={{ uri }}
            onPress={() => setViewed(at)}
            style={styles.picture}
          />
        ))}
        {badge && pictures.length > 0 && (
          <Image source={badge.source} style={[styles.badge, { width: badge.width }]} />
        )}
      </View>
      <View style={styles.goods}>
        <SpaceSkuList item={item} mattressDisFitArr={props.mattressDisFitArr} navigation={props.navigation} />
        {entries && (
          <DebouncedTouchable
            onPress={() => entries.toEditor(item.spaceDesignId)}
            style={[PreStyles.rowCenter, styles.editor]}
          >
            <Text style={styles.editorText}>列表选配</Text>
            <Image source={DecorateImages.ic_decorate_arrow_small_right} style={styles.arrow} />
          </DebouncedTouchable>
        )}
      </View>
      {viewed !== undefined && (
        <SpaceViewer
          pictures={pictures}
          first={viewed}
          onClose={closeViewer}
          onGoSelect={entries && goSelect}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  pictures: { gap: PreDimens.p20 },
  picture: {
    width: PreDimens.fill_width,
    height: 0.75 * PreDimens.fill_width,
    backgroundColor: PreColors.gray_five,
  },
  badge: { position: 'absolute', top: 0, alignSelf: 'center', height: PreDimens.p48 },
  goods: { paddingTop: PreDimens.p72, paddingBottom: PreDimens.p20 },
  editor: { position: 'absolute', top: 0, right: 0, height: PreDimens.p72, paddingHorizontal: PreDimens.p30 },
  editorText: { fontSize: PreDimens.p26, color: PreColors.Orange.orange_4 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
});
