/*
 * Shows the pictures as pages that can be turned, zoomed and tapped. The caller owns the index: a
 * turned page is reported through `imagePageChange`, and an `index` changed from outside moves the
 * pager. The `shown` ref ties the two directions together, so a turn that comes back as the new
 * `index` doesn't move the pager again.
 */
import { Dimens, Image as RemoteImage } from 'dovra-design';
import { emptyRoom, Pager, Press, useFileRatio, ZoomView } from 'dovra-design/core';
import { PreStyles } from 'pre_box';
import { type ReactNode, useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SubmitDesignImages } from '../../submitDesign/SubmitDesignImages';
import { DnaAtlasImages } from './DnaAtlasImages';

export interface DnaBigImageViewerProps {
  sourceImages: (string | undefined)[];
  enableImageZoom?: boolean;
  index: number;
  imagePageChange(index: number): void;
  onClick(): void;
  /**
   * Wins over `showVideo` when both are set. Either one only draws a mark; what a tap does is up
   * to `onClick`.
   */
  show3D?: boolean;
  showVideo?: boolean;
}

function FittedPicture({ uri, children }: { uri?: string; children: ReactNode }) {
  // The file's ratio is height over width and `aspectRatio` is width over height, hence the
  // inversion. While no ratio is known, 3/4 stands in and gives a frame of 4:3.
  const aspectRatio = 1 / (useFileRatio(uri) ?? 3 / 4);
  return (
    <View style={[PreStyles.center, styles.picture, { aspectRatio }]}>
      <RemoteImage source={{ uri }} defaultSource={emptyRoom} resizeMethod="auto" style={styles.fill} />
      {children}
    </View>
  );
}

export function DnaBigImageViewer(props: DnaBigImageViewerProps) {
  const { sourceImages, enableImageZoom = true, index, show3D, showVideo } = props;
  const pager = useRef<Pager>(null);
  const shown = useRef(index);
  // After a turn from page 2 to 3, `shown` is already 3 when `index` 3 arrives, and nothing
  // happens. If a tab then asks for 6, the values differ and the pager is moved.
  useEffect(() => {
    if (shown.current === index) return;
    shown.current = index;
    pager.current?.setPage(index, false);
  }, [index]);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!sourceImages.length) return null;

  const mark = show3D ? (
    <Image source={DnaAtlasImages.bigImage_3D} style={styles.tour} />
  ) : (
    showVideo && <Image source={SubmitDesignImages.player_btn} style={styles.play} />
  );
  return (
    <Pager
      ref={pager}
      count={sourceImages.length}
      initialPage={index}
      style={StyleSheet.absoluteFill}
      onPage={(page) => {
        // Recorded before the caller is told, so the effect that follows its update already finds
        // the new page.
        shown.current = page;
        if (page !== index) props.imagePageChange(page);
      }}
      renderPage={(page, isCurrent) => (
        <ZoomView enabled={enableImageZoom && isCurrent} style={styles.page}>
          <Press
            aria-label={`第${page + 1}张效果图`}
            onPress={props.onClick}
            style={[styles.page, PreStyles.center]}
          >
            <FittedPicture key={sourceImages[page]} uri={sourceImages[page]}>
              {isCurrent && mark}
            </FittedPicture>
          </Press>
        </ZoomView>
      )}
    />
  );
}

/**
 * `picture` has only a width; its height follows from the inline `aspectRatio`. `fill` takes the
 * image out of the layout, which leaves the mark centred over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: Dimens.fill_width - Dimens.p60, borderRadius: Dimens.p12, overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  tour: { width: Dimens.p120, height: Dimens.p120 },
  play: { width: Dimens.p98, height: Dimens.p98 },
});
