import { BottomSheet, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { MallImages } from '../MallImages';

interface MallSheetProps {
  isOpen: boolean;
  swipeToClose?: boolean;
  closeModal(): void;
  children: ReactNode;
}

export const MallSheet = ({ isOpen, swipeToClose, closeModal, children }: MallSheetProps) => (
  <BottomSheet visible={isOpen} swipeToClose={swipeToClose} onClose={closeModal} style={styles.sheet}>
    {children}
    <Press aria-label="关闭" onPress={closeModal} style={styles.close}>
      <Image source={MallImages.close} style={styles.mark} />
    </Press>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { height: PreDimens.p1070, borderTopLeftRadius: PreDimens.p24, borderTopRightRadius: PreDimens.p24 },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p30 },
  mark: { width: PreDimens.p36, height: PreDimens.p36 },
});
