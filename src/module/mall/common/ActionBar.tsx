import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreTouchView } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors, looks } from '@/shared/mall/looks';

const faces = {
  main: { ground: colors.active, color: PreColors.white },
  second: { ground: PreColors.Orange.orange_5, color: PreColors.white },
  grey: { ground: PreColors.Grey.grey_14, color: PreColors.Grey.grey_23 },
};

interface ActionButtonProps {
  label: string;
  note?: string;
  look?: keyof typeof faces;
  onPress?(): void;
}

export function ActionButton({ label, note, look = 'main', onPress }: ActionButtonProps) {
  const { ground, color } = faces[look];
  return (
    <PreTouchView
      onPress={onPress}
      disabled={onPress ? undefined : true}
      style={[looks.center, styles.button, { backgroundColor: ground }]}
    >
      <Text style={[looks.name, { color }]}>{label}</Text>
      {note ? <Text style={[looks.note, { color }]}>{note}</Text> : null}
    </PreTouchView>
  );
}

export const ActionBar = ({ children }: { children: ReactNode }) => (
  <FootBar style={[looks.row, styles.bar]}>{children}</FootBar>
);

const styles = StyleSheet.create({
  bar: {
    height: PreDimens.p120,
    gap: PreDimens.p16,
    paddingHorizontal: PreDimens.p24,
    borderTopWidth: PreDimens.PIXEL,
    borderColor: PreColors.line,
  },
  button: { flex: 1, height: PreDimens.p88, borderRadius: PreDimens.p44 },
});
