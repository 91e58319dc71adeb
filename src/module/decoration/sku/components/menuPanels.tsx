import { Button } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { skuStyles } from './skuStyles';

interface MenuRowsProps<Entry> {
  entries: readonly Entry[];
  current: Entry;
  onPick(entry: Entry): void;
}

/** The panel of a drop-down menu with one choice. */
export const MenuRows = <Entry extends { name: string }>({
  entries,
  current,
  onPick,
}: MenuRowsProps<Entry>) => (
  <View style={styles.panel}>
    {entries.map((entry) => (
      <Press key={entry.name} role="menuitem" onPress={() => onPick(entry)} style={styles.row}>
        <Text style={[skuStyles.name, entry === current && [skuStyles.accent, skuStyles.bold]]}>
          {entry.name}
        </Text>
      </Press>
    ))}
  </View>
);

interface FilterMenuProps {
  onConfirm(): void;
  onReset(): void;
  children: ReactNode;
}

export const FilterMenu = ({ onConfirm, onReset, children }: FilterMenuProps) => (
  <View style={styles.panel}>
    <ScrollView style={styles.sections} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    <View style={styles.buttons}>
      <Button onPress={onConfirm} style={styles.button}>
        确定
      </Button>
      <Button type="second" onPress={onReset} style={styles.button}>
        重置
      </Button>
    </View>
  </View>
);

export const FilterHeading = ({ children }: { children?: string }) => (
  <Text style={[skuStyles.name, skuStyles.bold, styles.heading]}>{children}</Text>
);

const { p30, p88, p740, PIXEL } = PreDimens;

const styles = StyleSheet.create({
  panel: { backgroundColor: PreColors.white },
  row: {
    height: p88,
    justifyContent: 'center',
    paddingHorizontal: p30,
    borderTopWidth: PIXEL,
    borderColor: PreColors.line,
  },
  sections: { maxHeight: p740 },
  heading: { marginTop: p30, marginHorizontal: p30 },
  buttons: { flexDirection: 'row', marginTop: p30 },
  button: { flex: 1, height: p88, borderRadius: 0 },
});
