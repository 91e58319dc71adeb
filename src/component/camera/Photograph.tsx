/*
 * Shows the live camera and hands one photo's URI to the page that opened it. The `photo` state
 * picks the view: while it is falsy the bar offers cancel and the shutter, and once `takePicture`
 * has filled it the still covers the camera, with retake and use below. Retaking clears the state;
 * using it runs the caller's callback and then leaves. The camera stays mounted under the still,
 * ready for the next shot.
 */
import { Camera, type CameraHandle } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { FootBar, LightStatusBar, Press } from 'dovra-design/core';
import { log, PreColors, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { Page } from '@/services/tracking';
import { ResImages } from '../res';

export interface PhotographParams {
  /** Called with the photo's URI. Missing when a link opened the page. */
  takenPhoto: (location: string) => void;
}

const sayClosed = () => Toast.info('相机无法打开，请稍后再试');

/** The key remounts the button when the bar changes, so that a quick press can't hit the previous one. */
const BarButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Press key={label} onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
  </Press>
);

/** Takes one photo, which is also the newest picture of the phone's album then. */
function Photograph(props: ScreenProps<PhotographParams>) {
  const { navigation } = props;
  const camera = useRef<CameraHandle>(null);
  const [photo, setPhoto] = useState('');
  // A ref, since it changes at once: a second press before the next render would still see the old
  // state.
  const isTaking = useRef(false);

  const takePicture = async () => {
    if (isTaking.current) return;
    isTaking.current = true;
    try {
      // If the camera's ref is still empty, this throws inside the `try` and is told like a failed
      // capture.
      setPhoto(await camera.current!.capture());
    } catch (error) {
      log('No photo was taken:', error);
      Toast.info('拍照失败，请稍后再试');
    }
    // Reached after a failure too, as the `catch` doesn't rethrow; otherwise the shutter would
    // stay dead.
    isTaking.current = false;
  };
  const leave = () => leavePage(navigation, { to: 'pop' });
  const handOver = () => {
    const { takenPhoto } = paramsOf(props);
    // Called before leaving, so the caller has the URI before its page shows again.
    callParam(takenPhoto, photo);
    leave();
  };

  // The empty view at the end of the bar is as wide as a button's minimum and keeps the shutter
  // near the middle.
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <Camera ref={camera} onError={sayClosed} style={StyleSheet.absoluteFill} />
      {photo ? <Image source={{ uri: photo }} style={StyleSheet.absoluteFill} /> : null}
      <FootBar style={[styles.bar, photo ? styles.lowBar : null]}>
        {photo ? (
          <>
            <BarButton label="重拍" onPress={() => setPhoto('')} />
            <BarButton label="使用照片" onPress={handOver} />
          </>
        ) : (
          <>
            <BarButton label="取消" onPress={leave} />
            <Press aria-label="拍照" onPress={takePicture} style={styles.shutter}>
              <Image source={ResImages.ic_photo_camera_36pt} style={styles.shutterIcon} />
            </Press>
            <View style={styles.button} />
          </>
        )}
      </FootBar>
    </View>
  );
}

export default Page({ name: '拍照' })(Photograph);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 20,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  lowBar: { height: 98, paddingVertical: 0 },
  button: { minWidth: 90, padding: 20 },
  label: { fontSize: 17, color: PreColors.white },
  shutter: { padding: 15, borderRadius: 40, backgroundColor: PreColors.white },
  shutterIcon: { width: 36, height: 36 },
});
