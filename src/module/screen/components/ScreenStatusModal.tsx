import { nativeDriver } from '@kelvra/platform';
import { Colors } from 'dovra-design';
import { DialogWindow, PageInFront, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useContext, useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { ScreenImages } from '../ScreenImages';

/** `stored` looks like `success`. */
export const BoxType = { sending: 1, receiving: 2, success: 3, failure: 4, stored: 5 } as const;

export interface StatusBox {
  modalStatus: number;
  textDesc?: string;
  isShowCloseBtn?: boolean;
  isAutoClose?: boolean;
}

export const resultBox = (type: 'success' | 'failure' | 'stored', textDesc: string): StatusBox => ({
  modalStatus: BoxType[type],
  textDesc,
  isAutoClose: true,
});

const AUTO_CLOSE_TIME = 1500;

/** A picture that leaves the phone, or drops into the screen, again and again. */
function Transfer({ isSending }: { isSending: boolean }) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: 1200, useNativeDriver: nativeDriver }),
    );
    loop.start();
    return loop.stop;
  }, [progress]);
  const way = isSending ? [PreDimens.p16, -PreDimens.p70] : [-PreDimens.p70, 0];
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: way });
  const opacity = progress.interpolate({ inputRange: [0, 0.2, 0.8, 1], outputRange: [0, 1, 1, 0] });
  return (
    <View style={[styles.mark, styles.device, isSending && styles.phone]}>
      <Animated.Image
        source={ScreenImages.pic_icon}
        style={[styles.picture, { opacity, transform: [{ translateY }] }]}
      />
    </View>
  );
}

function Mark({ status }: { status: number }) {
  if (status === BoxType.sending || status === BoxType.receiving)
    return <Transfer isSending={status === BoxType.sending} />;
  if (status === BoxType.failure) return <Image source={ScreenImages.fail_img} style={styles.mark} />;
  const isSuccess = status === BoxType.success || status === BoxType.stored;
  return isSuccess ? <Image source={ScreenImages.successModal} style={styles.mark} /> : null;
}

/** Shown while there is a `box`. */
export function ScreenStatusModal({ box, closeModal }: { box?: StatusBox; closeModal(): void }) {
  // Under another page it is not seen.
  const isInFront = useContext(PageInFront);
  // Every render starts the countdown again.
  useEffect(() => {
    if (!box?.isAutoClose || !isInFront) return;
    const timer = setTimeout(closeModal, AUTO_CLOSE_TIME);
    return () => clearTimeout(timer);
  });
  if (!box) return null;
  return (
    <DialogWindow visible onBack={box.isShowCloseBtn || box.isAutoClose ? closeModal : undefined}>
      <View style={styles.box}>
        <Mark status={box.modalStatus} />
        <Text role="status" style={styles.text}>
          {box.textDesc}
        </Text>
        {box.isShowCloseBtn ? (
          <Press aria-label="关闭" onPress={closeModal} style={styles.close}>
            <Image source={ScreenImages.closeImg} style={styles.closeMark} />
          </Press>
        ) : null}
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  box: {
    width: PreDimens.fill_width / 1.6,
    alignItems: 'center',
    gap: PreDimens.p30,
    padding: PreDimens.p40,
    paddingTop: PreDimens.p60,
    borderRadius: PreDimens.p16,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  mark: { width: PreDimens.p110, height: PreDimens.p110 },
  device: { alignItems: 'center', justifyContent: 'center', borderWidth: 3, borderColor: Colors.White },
  phone: { width: PreDimens.p72, borderWidth: 2, borderRadius: PreDimens.p14 },
  picture: { width: PreDimens.p44, height: PreDimens.p44 },
  text: {
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p44,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.White,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p20 },
  closeMark: { width: PreDimens.p32, height: PreDimens.p32 },
});
