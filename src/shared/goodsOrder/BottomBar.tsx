import { bottomInset } from '@kelvra/platform';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { looks } from './looks';

export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={[looks.block, styles.bar, { paddingBottom: bottomInset() }]}>
    <View style={[looks.row, styles.buttons]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  bar: { borderTopWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  buttons: { height: PreDimens.p100, justifyContent: 'flex-end', gap: PreDimens.p20 },
});
