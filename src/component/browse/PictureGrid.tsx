/*
 * Lays out square thumbnails in rows that wrap when the width is used up: three with a side of 100
 * and a gap of 10 need 320. Whether `onPress` is given decides between two kinds of cell, a
 * pressable one with a label for screen readers and a plain one.
 */
import { PreColors, PreDimens, PreImage } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { AfterSalesImages } from '@/component/res';

interface PictureGridProps {
  pictures: readonly string[];
  side: number;
  gap: number;
  /** Covers the last picture with "···". */
  hasMoreMark?: boolean;
  /**
   * Makes each thumbnail pressable; the cells then carry no "···", whatever `hasMoreMark` says.
   */
  onPress?(index: number): void;
}

/** Square thumbnails in wrapping rows. */
export function PictureGrid({ pictures, side, gap, hasMoreMark, onPress }: PictureGridProps) {
  const thumbnail = (uri: string) => (
    <PreImage
      uri={uri}
      defaultImage={AfterSalesImages.default_img}
      style={[styles.picture, { width: side, height: side }]}
    />
  );
  return (
    <View style={[styles.grid, { gap }]}>
      {pictures.map((uri, index) => {
        // The index keeps keys unique when an address occurs twice. The address makes a changed
        // picture a new cell instead of reusing the old one with its state.
        const key = `${index} ${uri}`;
        return onPress ? (
          <DebouncedTouchable key={key} aria-label={`查看图片${index + 1}`} onPress={() => onPress(index)}>
            {thumbnail(uri)}
          </DebouncedTouchable>
        ) : (
          <View key={key}>
            {thumbnail(uri)}
            {hasMoreMark && index === pictures.length - 1 ? (
              <View style={styles.more}>
                <Text style={styles.dots}>···</Text>
              </View>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `more` has the same corner radius as `picture`, so that the cover ends exactly at the picture's
 * edge.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  picture: { borderRadius: PreDimens.p8 },
  more: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.modal_transparent,
  },
  dots: { fontWeight: 'bold', fontSize: PreDimens.p48, color: PreColors.white },
});
