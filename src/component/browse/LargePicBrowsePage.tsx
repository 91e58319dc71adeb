/*
 * Shows pictures over the whole screen, with a back button, an optional description and a sheet
 * for saving. The viewer hands the index of the picture pressed long to `askToSave`, which opens
 * the sheet through its ref; only the choice made there starts `savePicture`. Tapping a picture
 * and pressing the back button leave by separate calls, `leavePage` and `useBack`.
 */
import { phoneOS, statusBarHeight } from '@kelvra/platform';
import { BackPress, LightStatusBar, PictureViewer, type PictureViewerProps } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { BottomActionSheet } from '../sheet/BottomActionSheet';
import backIcon from './images/back.png';
import { savePicture } from './savePicture';

export interface LargePicBrowseParams {
  /** The addresses of the pictures. */
  showBigImgurls: string[];
  /** The picture to begin with. */
  topNumIndex?: number;
  /**
   * Drawn over the pictures; without it, or when it is empty, no box is rendered.
   */
  description?: string;
}

/** iOS doesn't report the size of a WebP picture, so these fill a box of a typical size. */
const pictureProps: PictureViewerProps['pictureProps'] = (address) =>
  phoneOS() === 'ios' && address.includes('.webp')
    ? { resizeMode: 'cover', style: styles.unmeasured }
    : undefined;

/** Pictures on the whole screen. A tap leaves the page, a long press offers to save the picture. */
export default function LargePicBrowsePage(props: ScreenProps<LargePicBrowseParams>) {
  const { navigation } = props;
  // The initialiser runs on the first render only, so the page keeps the parameters it was opened
  // with, even if its props change later.
  const [{ showBigImgurls, topNumIndex = 0, description }] = useState(() => paramsOf(props));
  const sheet = useRef<BottomActionSheet>(null);
  const back = useBack({ navigation });

  // The sheet offers a single option, so the callback need not ask which one was chosen. The
  // address is looked up by index in the list that the viewer shows.
  const askToSave = (index: number) =>
    sheet.current?.show('要保存这张图片吗？', ['保存图片'], '#333333', () =>
      savePicture(showBigImgurls[index]),
    );

  // Later siblings are drawn over earlier ones: the back button and the description lie above the
  // viewer, and the sheet comes last so that it can cover them all.
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <PictureViewer
        pictures={showBigImgurls}
        initialPage={topNumIndex}
        slideTime={1000}
        pictureProps={pictureProps}
        onPress={() => leavePage(navigation, { to: 'pop' })}
        onLongPress={askToSave}
      />
      <BackPress hitSlop={8} onPress={back} style={styles.back}>
        <Image source={backIcon} style={styles.backIcon} />
      </BackPress>
      {description ? (
        <View style={styles.description}>
          <Text style={styles.text}>{description}</Text>
        </View>
      ) : null}
      <BottomActionSheet ref={sheet} />
    </View>
  );
}

const { fill_width } = PreDimens;

/**
 * Widths and the height of the status bar are read once, when the module loads. The `unmeasured`
 * box is five ninths as high as it is wide: 200 for a width of 360. The description ignores
 * touches, so taps and long presses on it still reach the viewer.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000000' },
  unmeasured: {
    position: 'absolute',
    top: '50%',
    marginTop: -120,
    width: fill_width,
    height: (fill_width * 5) / 9,
  },
  back: { position: 'absolute', top: statusBarHeight() + 6, left: 6 },
  backIcon: { width: 30, height: 30 },
  description: {
    position: 'absolute',
    bottom: PreDimens.p200,
    width: fill_width - PreDimens.p56,
    paddingHorizontal: PreDimens.p20,
    pointerEvents: 'none',
  },
  text: {
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p34,
    fontWeight: 'bold',
    color: PreColors.white,
  },
});
