import { Press, useBackKey } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarMetrics } from '@/component/title/BarMetrics';

/** A white panel below the title bar, above the dimmed rest of the page. */
export function DropLayer({ onClose, children }: { onClose(): void; children: ReactNode }) {
  useBackKey(true, onClose);
  return (
    <View role="dialog" style={styles.layer}>
      <View style={styles.panel}>{children}</View>
      <Press aria-label="关闭" onPress={onClose} style={styles.shade} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: BarMetrics.titleBarHeight, left: 0, right: 0, bottom: 0 },
  panel: { backgroundColor: PreColors.white },
  shade: { flex: 1, backgroundColor: 'rgba(0,0,0,0.3)' },
});
