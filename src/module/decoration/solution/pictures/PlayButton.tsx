/*
 * A play button centred over a cover picture. The media kind selects both its label and icon here
 * and the function in `playMedia` that opens the tour or the video.
 */
import { PreDimens } from 'pre_box';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Solution } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { type MediaKind, playMedia } from './playMedia';

/**
 * The keys have to match `MediaKind`, as `kind` is used directly as an index.
 */
const looks = {
  threeD: { label: '查看3D漫游', picture: DecorateImages.treeDicon },
  video: { label: '播放视频', picture: DecorateImages.playicon },
};

interface PlayButtonProps {
  kind: MediaKind;
  /**
   * Without a solution the button is still drawn, but a press does nothing.
   */
  solution?: Solution;
  isMorvel?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the middle of the cover of the 3D tour or the video. */
export const PlayButton = ({ kind, solution, isMorvel, style }: PlayButtonProps) => (
  <View style={[styles.cover, style]}>
    <DebouncedTouchable
      aria-label={looks[kind].label}
      onPress={() => solution && playMedia[kind](solution, isMorvel)}
    >
      <Image source={looks[kind].picture} style={styles.picture} />
    </DebouncedTouchable>
  </View>
);

/**
 * The cover fills its parent, yet 'box-none' lets touches beside the button reach the picture
 * below, so swiping still works.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  picture: { width: PreDimens.p100, height: PreDimens.p100 },
});
