import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { visualColors } from '../visualConstants';

/** A dark box with an arrow that points down at its control. */
export const Bubble = ({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.bubble, style]}>
    <View style={styles.body}>{children}</View>
    <View style={styles.arrow} />
  </View>
);

export const BubbleText = ({ children }: { children: string }) => <Text style={styles.text}>{children}</Text>;

const styles = StyleSheet.create({
  bubble: { position: 'absolute' },
  body: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8, backgroundColor: visualColors.bubble },
  arrow: {
    alignSelf: 'center',
    borderWidth: 6,
    borderBottomWidth: 0,
    borderColor: 'transparent',
    borderTopColor: visualColors.bubble,
  },
  text: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: PreColors.white },
});
