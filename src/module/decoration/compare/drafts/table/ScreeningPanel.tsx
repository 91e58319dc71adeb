/*
 * Shows a panel of jump buttons over a dark veil: one for the base information and one for each
 * space that has something to jump to. A press hands the space's position to `onJump`, while the
 * veil and the back key both end in `onClose`. The panel keeps no state, and a jump does not call
 * `onClose`, so hiding the panel is up to its owner.
 */
import { Colors } from 'dovra-design';
import { Press, useBackKey } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { compareStyles } from '../../compareStyles';
import type { CompareSpace } from '../types';
import { canJumpTo } from './cells';

interface ScreeningPanelProps {
  /**
   * The whole list in table order, including spaces that get no button.
   */
  spaces: CompareSpace[];
  /** Without a position: to the base information. */
  onJump(position?: number): void;
  onClose(): void;
}

/**
 * The label is optional because a space can come without a name.
 */
const JumpButton = ({ label, onPress }: { label?: string; onPress(): void }) => (
  <Press onPress={onPress} style={[compareStyles.centered, styles.button]}>
    <Text style={styles.label}>{label}</Text>
  </Press>
);

/**
 * Positions are counted before the filter: if the first of two spaces has nothing to show, the
 * button of the second still calls `onJump(1)`. Filtering first would make it jump to the wrong
 * space.
 */
export const ScreeningPanel = ({ spaces, onJump, onClose }: ScreeningPanelProps) => {
  useBackKey(true, onClose);
  return (
    <View style={compareStyles.fill}>
      <Press aria-label="收起" onPress={onClose} style={[StyleSheet.absoluteFill, styles.veil]} />
      <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
        <Text style={compareStyles.heading}>基础信息</Text>
        <View style={styles.buttons}>
          <JumpButton label="基础信息" onPress={() => onJump()} />
        </View>
        <Text style={compareStyles.heading}>各空间</Text>
        <View style={styles.buttons}>
          {spaces.map(
            (space, position) =>
              canJumpTo(space) && (
                // biome-ignore lint/suspicious/noArrayIndexKey: two spaces may share a name
                <JumpButton key={position} label={space.spaceUsageName} onPress={() => onJump(position)} />
              ),
          )}
        </View>
      </ScrollView>
    </View>
  );
};

const { p20, p28, p30, p60, p156, p540 } = PreDimens;

/**
 * `flexGrow: 0` holds the panel at its own height, so longer content scrolls inside it and the
 * veil stays visible and pressable.
 */
const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0,0,0,0.8)' },
  panel: { flexGrow: 0, height: p540, backgroundColor: Colors.LightGrey },
  content: { gap: p20, padding: p30 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: p20 },
  button: {
    minWidth: p156,
    height: p60,
    paddingHorizontal: p20,
    borderRadius: p30,
    backgroundColor: Colors.White,
  },
  label: { fontSize: p28, color: Colors.Gold },
});
