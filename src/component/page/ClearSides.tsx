import { sideInset } from '@kelvra/platform';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers its parent on a phone that lies sideways, but for what the notch or Android's keys may hide. */
export const ClearSides = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.clear, { left: sideInset(), right: sideInset() }]}>{children}</View>
);

const styles = StyleSheet.create({
  clear: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'box-none' },
});
