import { BusyPicture, DialogWindow, useTurning } from 'dovra-design/core';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreDimens } from '../resources';

export interface PreLoading {
  startAnimation(): void;
  /** Freezes the spinner; the next start resumes from that angle. */
  stopAnimation(): void;
}

/** Covers the screen with a waiting box as long as `isModal` is true; the back button does not hide it. */
export function PreLoading({ isModal = false, ref }: { isModal?: boolean; ref?: Ref<PreLoading> }) {
  const turning = useTurning(1);
  useImperativeHandle(ref, () => ({ startAnimation: turning.start, stopAnimation: turning.stop }), [turning]);
  return (
    <DialogWindow visible={isModal} label="加载中…">
      <View style={styles.box}>
        <BusyPicture size={PreDimens.p50} turning={turning} />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  box: {
    width: PreDimens.p140,
    height: PreDimens.p140,
    padding: PreDimens.p40,
    borderRadius: PreDimens.p16,
    backgroundColor: 'rgba(0,0,0,0.6)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
