import { Press } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PreColors, PreDimens } from '../resources';

export interface Question {
  title?: string;
  fontSize?: number;
  leftText?: string;
  rightText?: string;
  leftClick?: () => void;
  rightClick?: () => void;
  /** One button, which calls `rightClick`, in place of the pair. */
  isButtonSingle?: boolean;
  singleButtonText?: string;
}

export interface QuestionPanelProps extends Question {
  button?: { height: number; fontSize: number; singleWidth: number };
  /** Rendered below the title. */
  children?: ReactNode;
}

const usualButton = { height: PreDimens.p66, fontSize: 17, singleWidth: PreDimens.p234 };

/** The white box of a question with its outlined and its filled button. A press runs its handler only. */
export function QuestionPanel({
  title,
  fontSize = PreDimens.p34,
  leftText,
  rightText,
  leftClick,
  rightClick,
  isButtonSingle = false,
  singleButtonText,
  button = usualButton,
  children,
}: QuestionPanelProps) {
  const buttons = isButtonSingle
    ? [{ text: singleButtonText, onPress: rightClick, look: filled }]
    : [
        { text: leftText, onPress: leftClick, look: outlined },
        { text: rightText, onPress: rightClick, look: filled },
      ];
  const width = isButtonSingle ? button.singleWidth : PreDimens.p234;
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text style={[styles.title, { fontSize }]}>{title}</Text>
        {children}
      </View>
      <View style={[styles.buttons, isButtonSingle && styles.single]}>
        {buttons.map(({ text, onPress, look }, index) => (
          <Press
            key={index}
            style={[styles.button, { width, height: button.height }, look.box]}
            pressedStyle={styles.pressed}
            onPress={() => onPress?.()}
          >
            <Text numberOfLines={1} style={[{ fontSize: button.fontSize }, look.label]}>
              {text}
            </Text>
          </Press>
        ))}
      </View>
    </View>
  );
}

const filled = StyleSheet.create({
  box: { backgroundColor: PreColors.light_orange },
  label: { color: PreColors.white },
});

const outlined = StyleSheet.create({
  box: { borderWidth: 1, borderColor: PreColors.light_orange, backgroundColor: PreColors.white },
  label: { color: PreColors.light_orange },
});

const styles = StyleSheet.create({
  panel: { paddingTop: 2, paddingHorizontal: 15, borderRadius: 7, backgroundColor: PreColors.white },
  head: { alignItems: 'center', paddingTop: 38, paddingBottom: 9 },
  title: { color: '#333', textAlign: 'center', lineHeight: 25 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 20,
    paddingHorizontal: 5,
  },
  single: { justifyContent: 'center' },
  button: { flexShrink: 1, borderRadius: 2, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
