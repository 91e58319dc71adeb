import { BottomSheet, type BottomSheetProps, FootBar } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ToastView } from '@/component/toast/ToastView';

export interface PickerSheetProps extends Pick<BottomSheetProps, 'visible' | 'onClose' | 'onBack'> {
  /** Reminds the owner above the sheet that the building work goes by this choice. */
  isShowTip?: boolean;
  toastRef?: Ref<ToastView>;
  toastPosition?: 'center' | 'bottom';
  children: ReactNode;
}

/** The white sheet of a fixed height in which a part of the house is picked. */
export const PickerSheet = ({ isShowTip, toastRef, toastPosition, children, ...sheet }: PickerSheetProps) => (
  // As high as the window, so that the toast can stand above the white part.
  <BottomSheet {...sheet} hasFoot swipeToClose={false} style={styles.window}>
    {isShowTip ? (
      <View style={styles.tip}>
        <Text style={styles.tipText}>装修交付以户型与楼栋房号为准，请您谨慎修改。</Text>
      </View>
    ) : null}
    <FootBar style={[styles.sheet, !isShowTip && styles.round]}>{children}</FootBar>
    <ToastView ref={toastRef} position={toastPosition} />
  </BottomSheet>
);

const styles = StyleSheet.create({
  window: {
    height: '100%',
    justifyContent: 'flex-end',
    backgroundColor: 'transparent',
    pointerEvents: 'box-none',
  },
  tip: {
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p18,
    backgroundColor: PreColors.Orange.orange_12,
  },
  tipText: { fontSize: PreDimens.p24, lineHeight: PreDimens.p34, color: PreColors.Orange.orange_4 },
  sheet: {
    height: PreDimens.p980,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  round: { borderTopLeftRadius: PreDimens.p24, borderTopRightRadius: PreDimens.p24 },
});
