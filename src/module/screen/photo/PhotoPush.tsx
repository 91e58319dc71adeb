/*
 * Draws a picture inside a frame and pushes it when the button is tapped. The tap waits for the
 * screen list in `withScreens` and hands it to `pushTo`, which pushes, asks a question or opens
 * the picker. The caller's `send` makes the request, and a counted report on it, good or bad,
 * leads back to the first page.
 */
import { Picture, Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, LayoutAnimation, StyleSheet, View } from 'react-native';
import { usePageScope } from '@/component/page';
import { toFirstPage } from '../components/toFirstPage';
import { BottomButton } from '../components/WideButton';
import type { PushRoad } from '../push/pushRoads';
import type { SendPicture } from '../push/ScreenPush';
import { usePush } from '../push/usePush';
import { ScreenImages } from '../ScreenImages';

interface PhotoPushProps {
  navigation: Navigation<object>;
  uri?: string;
  road: PushRoad;
  /**
   * Has to call its second argument when the picture is uploaded, or no report is counted.
   */
  send: SendPicture;
}

/**
 * Milliseconds between a screen's report and leaving, so that the status box can be read.
 */
const LEAVE_DELAY = 1500;

/** An own picture in a screen's frame, and its push. Turning the frame is only a preview. */
export function PhotoPush({ navigation, uri, road, send }: PhotoPushProps) {
  const scope = usePageScope();
  const [isH, setIsH] = useState(false);
  const { withScreens, pushTo, dialogs } = usePush(road, send, () =>
    scope.leave(() => toFirstPage(navigation), LEAVE_DELAY),
  );
  const rotate = () => {
    // Must precede the state change, because it animates the next layout.
    LayoutAnimation.easeInEaseOut();
    setIsH(!isH);
  };
  return (
    <>
      <View style={styles.stage}>
        <View style={styles.wall}>
          <Image
            source={isH ? ScreenImages.ic_kuangh : ScreenImages.ic_kuang}
            style={isH ? styles.lying : styles.upright}
          />
          <Picture
            fallback={null}
            source={{ uri }}
            resizeMode="contain"
            style={[styles.photo, isH ? styles.lyingPhoto : styles.uprightPhoto]}
          />
        </View>
        <Press aria-label="旋转" onPress={rotate}>
          <Image source={ScreenImages.ic_zhuan} style={styles.rotate} />
        </Press>
      </View>
      <BottomButton title="推送画屏" icon={ScreenImages.for_screen} onPress={() => withScreens(pushTo)} />
      {dialogs}
    </>
  );
}

/**
 * The wall is a square of the frame's longer side, so turning leaves the button in place. The
 * photo's box turns along: 350 by 622 inside 434 by 708, then 622 by 350 inside 708 by 434.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: PreDimens.p60 },
  wall: { width: PreDimens.p708, height: PreDimens.p708, alignItems: 'center', justifyContent: 'center' },
  upright: { width: PreDimens.p434, height: PreDimens.p708 },
  lying: { width: PreDimens.p708, height: PreDimens.p434 },
  photo: { position: 'absolute' },
  uprightPhoto: { width: PreDimens.p350, height: PreDimens.p622 },
  lyingPhoto: { width: PreDimens.p622, height: PreDimens.p350 },
  rotate: { width: PreDimens.p100, height: PreDimens.p100 },
});
