import { DialogWindow, FootBar, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import { commentInput } from '@/component/form/CommentField';
import { AfterSalesImages } from '@/component/res';

interface KeyboardSheetProps {
  visible: boolean;
  title: string;
  input: TextInputProps;
  onClose(): void;
  onSubmit(): void;
  /** Rendered above the input. */
  children?: ReactNode;
}

/** A bottom sheet with a focused comment field. Its window keeps it above the keyboard. */
export const KeyboardSheet = ({ visible, title, input, onClose, onSubmit, children }: KeyboardSheetProps) => (
  <DialogWindow
    visible={visible}
    shade="rgba(0,0,0,0.7)"
    label={title}
    onBack={onClose}
    style={styles.window}
  >
    <FootBar style={styles.sheet}>
      <Text style={styles.title}>{title}</Text>
      <Press aria-label="关闭" guard={100} onPress={onClose} style={styles.close}>
        <Image source={AfterSalesImages.plan_close_icon} style={styles.closeMark} />
      </Press>
      <ScrollView keyboardShouldPersistTaps="always">
        {children}
        <TextInput
          autoFocus
          multiline
          placeholderTextColor={PreColors.Grey.grey_21}
          style={styles.input}
          {...input}
        />
      </ScrollView>
      <Press guard={100} onPress={onSubmit} style={styles.submit}>
        <Text style={styles.submitText}>提交</Text>
      </Press>
    </FootBar>
  </DialogWindow>
);

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: PreDimens.p24,
    borderTopRightRadius: PreDimens.p24,
    backgroundColor: PreColors.white,
  },
  title: {
    paddingVertical: PreDimens.p30,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: PreDimens.p32,
    color: PreColors.tvBlack4,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p34 },
  closeMark: { width: PreDimens.p36, height: PreDimens.p36 },
  input: { ...commentInput, height: PreDimens.p220, margin: PreDimens.p30 },
  submit: {
    height: PreDimens.p100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.Orange.orange_4,
  },
  submitText: { fontSize: PreDimens.p32, color: PreColors.white },
});
