import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CornerMark, MenuNode } from '@/services/session/PersonalCenter';
import { MenuItem } from './MenuItem';

interface MenuEntriesProps {
  group?: MenuNode;
  marks?: CornerMark[];
  onEntry: (node: MenuNode) => void;
  /** All in one row, whatever their number; by default four to a row. */
  isOneRow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The entries of a group of the personal centre. */
export const MenuEntries = ({ group, marks, onEntry, isOneRow, style }: MenuEntriesProps) => (
  <View style={[styles.entries, style]}>
    {group?.clientNodes?.map((node) => (
      <MenuItem
        key={node.id}
        node={node}
        marks={marks}
        onPress={onEntry}
        style={isOneRow ? styles.share : styles.quarter}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', flexWrap: 'wrap' },
  share: { flex: 1 },
  quarter: { width: '25%' },
});
