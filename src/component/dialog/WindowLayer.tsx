import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface WindowLayerProps {
  width: number;
  height: number;
  children?: ReactNode;
}

/** A part of the page that covers the window from the page's corner, however small its parent is. */
export const WindowLayer = ({ width, height, children }: WindowLayerProps) => (
  <View style={[styles.layer, { width, height }]}>{children}</View>
);

const styles = StyleSheet.create({ layer: { position: 'absolute', left: 0, top: 0, zIndex: 1000 } });
