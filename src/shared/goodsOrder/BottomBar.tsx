/*
 * Wraps an order screen's buttons in the design library's `FootBar`, with a thin line above them.
 */
import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { looks } from './looks';

export const BottomBar = ({ children }: { children: ReactNode }) => (
  <FootBar style={[looks.block, styles.bar]}>
    <View style={[looks.row, styles.buttons]}>{children}</View>
  </FootBar>
);

/**
 * `flex-end` lines the buttons up at the right, so the last child is the outermost.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  buttons: { height: PreDimens.p100, justifyContent: 'flex-end', gap: PreDimens.p20 },
});
