import { type ColorValue, StyleSheet } from 'react-native';
import { Press } from '../Press';
import { DialogBox, type DialogBoxProps } from './DialogBox';
import { DialogWindow } from './DialogWindow';

export interface AlertProps extends Omit<DialogBoxProps, 'look' | 'style' | 'children'> {
  visible?: boolean;
  /** Called on the back button and, where taps close the alert, on a tap outside the buttons. */
  close?: () => void;
}

export interface AlertWindowProps extends AlertProps {
  look: DialogBoxProps['look'];
  shade?: ColorValue;
  closesOnTap?: boolean;
}

/** The fading window of every alert. */
export function AlertWindow({
  visible,
  close,
  shade = 'rgba(0,0,0,0.8)',
  closesOnTap = true,
  ...box
}: AlertWindowProps) {
  const onTap = closesOnTap ? close : undefined;
  return (
    <DialogWindow
      visible={visible}
      animation="fade"
      shade={shade}
      onShadePress={onTap}
      onBack={close}
      label={box.title}
    >
      <Press role="none" accessible={false} tabIndex={-1} onPress={onTap} style={styles.card}>
        <DialogBox {...box} />
      </Press>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({ card: { flexShrink: 1, cursor: 'auto' } });
