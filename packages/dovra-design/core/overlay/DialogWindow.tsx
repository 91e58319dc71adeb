import { type ReactNode, useContext } from 'react';
import {
  type ColorValue,
  KeyboardAvoidingView,
  Modal,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Platform } from '../../resources/Platform';
import { PageInFront } from '../PageInFront';
import { Press } from '../Press';
import { PressShield } from '../PressShield';
import { OverlayHost } from './OverlayHost';

export interface DialogWindowProps {
  visible?: boolean;
  /** Still visible, but fading out. */
  isClosing?: boolean;
  /** 'modal' covers the whole window and takes the back button; 'view' covers the parent view only. */
  place?: 'modal' | 'view';
  animation?: 'none' | 'fade';
  shade?: ColorValue;
  onShadePress?: () => void;
  /** The back button; without a handler the dialog stays. */
  onBack?: () => void;
  /** The dialog's accessibility label. */
  label?: string;
  /** Style of the container around the box; centres it by default. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

interface DialogContentProps
  extends Pick<DialogWindowProps, 'shade' | 'onShadePress' | 'style' | 'children'> {
  isFading: boolean;
}

/** A component of its own, so that the many dialogs of a page cost nothing until they open. */
const DialogContent = ({ isFading, shade, onShadePress, style, children }: DialogContentProps) => (
  <KeyboardAvoidingView
    behavior={Platform.isAndroid() ? undefined : 'padding'}
    style={[styles.window, style]}
  >
    <Press
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={onShadePress}
      style={[StyleSheet.absoluteFill, styles.shade, { backgroundColor: shade }]}
    />
    {children}
    {/* A modal stays mounted while it fades out, where a double tap would press its button again. */}
    {isFading && <PressShield />}
  </KeyboardAvoidingView>
);

/** The dimmed backdrop of every dialog. It never closes itself: the caller clears `visible`. */
export function DialogWindow({
  visible = false,
  isClosing = false,
  place = 'modal',
  animation = 'none',
  shade,
  onShadePress,
  onBack,
  label,
  style,
  children,
}: DialogWindowProps) {
  const isInFront = useContext(PageInFront);
  const content = (
    <DialogContent isFading={isClosing || !visible} shade={shade} onShadePress={onShadePress} style={style}>
      {children}
    </DialogContent>
  );
  if (place === 'view') {
    return visible ? (
      <View role="dialog" aria-label={label} style={[StyleSheet.absoluteFill, styles.layer]}>
        {content}
      </View>
    ) : null;
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={visible && isInFront}
      animationType={isInFront ? animation : 'none'}
      onRequestClose={onBack}
      aria-label={label}
    >
      {content}
      <OverlayHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: { cursor: 'auto' },
  layer: { zIndex: 1000 },
});
