import { Colors, Icon } from 'dovra-design';
import { BottomSheet, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { looks } from './looks';
import { BottomButton } from './WideButton';

export interface Closable {
  visible: boolean;
  onClose(): void;
}

interface SheetProps extends Closable {
  title: string;
  button: { title: string; onPress(): void };
  children: ReactNode;
}

export const Sheet = ({ visible, onClose, title, button, children }: SheetProps) => (
  <BottomSheet visible={visible} onClose={onClose} style={styles.sheet}>
    <View style={[styles.header, looks.underlined]}>
      <Text role="heading" style={looks.name}>
        {title}
      </Text>
      <Press aria-label="关闭" onPress={onClose} style={styles.close}>
        <Icon name="tinyclose" size={PreDimens.p32} color={Colors.LightDark} />
      </Press>
    </View>
    <View style={styles.body}>{children}</View>
    <BottomButton {...button} />
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { height: PreDimens.p540 },
  header: { height: PreDimens.p100, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 0, padding: PreDimens.p30 },
  body: { flex: 1, justifyContent: 'center' },
});
