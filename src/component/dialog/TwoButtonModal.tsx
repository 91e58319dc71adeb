/*
 * Builds a button list and a matching look from the caller's props at each render, then hands both
 * to DialogBox. Buttons without a text are dropped first, and the look finds its colours by index
 * in that same shortened list. Presses, taps on the shade and the back button only call the
 * caller's callbacks; the dialog is shown or hidden through `visible`.
 */
import { DialogBox, type DialogLook, DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface TwoButtonModalProps {
  visible?: boolean;
  modalTitle?: string;
  contentView?: () => ReactNode;
  contentViewStyle?: StyleProp<ViewStyle>;
  /** A button without a text is left out. */
  leftButtonText?: string;
  leftButtonTextColor?: string;
  leftButtonBgColor?: string;
  leftButtonClick?: () => void;
  rightButtonText?: string;
  rightButtonTextColor?: string;
  /**
   * Left out, it becomes orange_4; an empty text becomes orange_11, because a default value
   * replaces only undefined.
   */
  rightButtonBgColor?: string;
  rightButtonClick?: () => void;
  /** A tap outside the box. */
  onOutClose?: () => void;
  /** The back button. */
  onRequestClose?: () => void;
}

const { orange_4, orange_11 } = PreColors.Orange;
const width = PreDimens.fill_width - PreDimens.p180;

/** A dialog whose caller renders the content and colours the buttons. */
export function TwoButtonModal({
  visible,
  modalTitle,
  contentView,
  contentViewStyle,
  leftButtonText,
  leftButtonTextColor,
  leftButtonBgColor,
  leftButtonClick,
  rightButtonText,
  rightButtonTextColor,
  rightButtonBgColor = orange_4,
  rightButtonClick,
  onOutClose,
  onRequestClose,
}: TwoButtonModalProps) {
  // With only a right text, the right button moves to index 0 and keeps its own colours, since
  // they travel in the same entry as its title.
  const buttons = [
    {
      title: leftButtonText,
      onPress: leftButtonClick,
      color: leftButtonTextColor,
      backgroundColor: leftButtonBgColor || orange_4,
    },
    {
      title: rightButtonText,
      onPress: rightButtonClick,
      color: rightButtonTextColor,
      backgroundColor: rightButtonBgColor || orange_11,
    },
  ].filter(({ title }) => title);
  const look: DialogLook = {
    width,
    titleLine: { width, color: PreColors.Grey.grey_10 },
    // The caller's style comes last, so it wins over the default paddings; flatten merges the two
    // into one object.
    body: () => StyleSheet.flatten([styles.content, contentViewStyle]),
    buttonHeight: () => PreDimens.p90,
    button: ({ index }) => ({
      box: { backgroundColor: buttons[index].backgroundColor },
      label: { color: buttons[index].color || PreColors.white },
    }),
    pressedOpacity: 0.8,
  };
  return (
    <DialogWindow
      visible={visible}
      shade="rgba(0,0,0,0.8)"
      onShadePress={onOutClose}
      onBack={onRequestClose}
      label={modalTitle}
    >
      <DialogBox look={look} title={modalTitle} contain={contentView} bottom={buttons} />
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'stretch', paddingTop: PreDimens.p20, paddingBottom: PreDimens.p30 },
});
