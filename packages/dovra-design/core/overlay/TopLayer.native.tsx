import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const TopLayer = ({ children }: { children: ReactNode }) => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>{children}</View>
);

/** A modal covers everything rendered outside it, so the last opened modal renders the layer. */
export const chooseHost = <Host,>(hosts: readonly Host[]) => hosts.at(-1);

const styles = StyleSheet.create({ layer: { zIndex: 10000, pointerEvents: 'box-none' } });
