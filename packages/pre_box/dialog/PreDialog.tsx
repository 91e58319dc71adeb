import { DialogWindow } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PreColors, PreDimens } from '../resources';

export interface PreDialogProps {
  visible?: boolean;
  text?: string;
  /** Rendered before the text. */
  children?: ReactNode;
}

/** A dark tip in the middle of the screen. Only its caller hides it. */
export const PreDialog = ({ visible = false, text = '', children }: PreDialogProps) => (
  <DialogWindow visible={visible} label={text}>
    <View style={styles.box}>
      {children}
      <Text style={styles.text}>{text}</Text>
    </View>
  </DialogWindow>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p16,
    maxWidth: '90%',
    paddingHorizontal: PreDimens.p30,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  text: { fontSize: PreDimens.p32, color: PreColors.white },
});
