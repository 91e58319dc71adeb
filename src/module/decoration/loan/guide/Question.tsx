import { Press } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { hairline, texts } from '@/component/form/looks';

interface Props {
  title: string;
  content: string;
  isOpen: boolean;
  arrow: ReactNode;
  guard: number;
  onPress(): void;
}

export const Question = ({ title, content, isOpen, arrow, guard, onPress }: Props) => (
  <View style={styles.question}>
    <Press aria-expanded={isOpen} guard={guard} onPress={onPress} style={styles.head}>
      <Text style={[isOpen ? [texts.body, texts.bold] : texts.label, styles.title]}>{title}</Text>
      {arrow}
    </Press>
    {isOpen ? <Text style={[texts.note, styles.content]}>{content}</Text> : null}
  </View>
);

const { p30, p40 } = PreDimens;

const styles = StyleSheet.create({
  question: { ...hairline, marginHorizontal: p40 },
  head: { ...PreStyles.rowCenter, paddingVertical: p30 },
  title: { flex: 1 },
  content: { paddingBottom: p30 },
});
