import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

/** At the end of the page, above every root and every modal window, whichever host renders it. */
export const TopLayer = ({ children }: { children: ReactNode }) =>
  createPortal(<View style={[StyleSheet.absoluteFill, styles.layer]}>{children}</View>, document.body);

export const chooseHost = <Host,>(hosts: readonly Host[]) => hosts[0];

const styles = StyleSheet.create({ layer: { zIndex: 10000, pointerEvents: 'box-none' } });
