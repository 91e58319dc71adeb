import { BottomSheet, DialogBox, type DialogLook, DialogWindow } from 'dovra-design/core';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PreColors, PreDimens } from '../resources';

export interface PreModalProps {
  visible?: boolean;
  /** A sheet from the bottom edge in place of a box in the middle. */
  popup?: boolean;
  /** Ignored: the sheet always slides and the box always fades. */
  animationType?: string;
  transparent?: boolean;
  /** A tap outside asks to close. */
  maskClosable?: boolean;
  onClose?: () => void;
  title?: string;
  footer?: { text: string; onPress?: () => void }[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const look: DialogLook = {
  width: PreDimens.p570,
  titleLine: { width: 0, color: PreColors.transparent },
  body: () => ({ paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p20 }),
  buttonHeight: () => PreDimens.p90,
  button: ({ index }) => ({
    box: { borderTopWidth: 1, borderLeftWidth: index ? 1 : 0, borderColor: PreColors.line },
    label: { fontSize: PreDimens.p32, color: PreColors.Orange.orange_4 },
  }),
  pressedOpacity: 0.6,
};

export function PreModal({
  visible,
  popup,
  maskClosable = false,
  onClose,
  title,
  footer,
  style,
  children,
}: PreModalProps) {
  if (popup) {
    return (
      <BottomSheet
        visible={visible}
        maskClosable={maskClosable}
        swipeToClose={false}
        onClose={onClose}
        style={style}
      >
        {children}
      </BottomSheet>
    );
  }
  return (
    <DialogWindow
      visible={visible}
      animation="fade"
      shade={PreColors.modal_transparent}
      onShadePress={maskClosable ? onClose : undefined}
      onBack={onClose}
      label={title}
    >
      <DialogBox
        look={look}
        title={title}
        contain={children}
        bottom={footer?.map(({ text, onPress }) => ({ title: text, onPress }))}
        style={style}
      />
    </DialogWindow>
  );
}
