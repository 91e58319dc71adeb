import { Colors } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { isWaiting, type ProductChangeBatch, selectionOf, signedPrice } from '../ProductChangeBatch';

interface ChangeBarProps {
  batches: ProductChangeBatch[];
  unticked: readonly Id[];
  onConfirm(batchIds: Id[]): void;
}

export function ChangeBar({ batches, unticked, onConfirm }: ChangeBarProps) {
  if (!batches.some(isWaiting))
    return (
      <FootBar style={styles.bar}>
        <Text style={styles.count}>{`共 ${batches.length} 条变更信息`}</Text>
      </FootBar>
    );
  const { batchIds, total } = selectionOf(batches, unticked);
  const isIdle = batchIds.length === 0;
  return (
    <FootBar style={styles.bar}>
      <Text style={[styles.total, total === 0 && styles.unchanged]}>
        {isIdle ? '' : total === 0 ? '无价格变动' : signedPrice(total)}
      </Text>
      <DebouncedTouchable
        disabled={isIdle}
        onPress={() => onConfirm(batchIds)}
        style={[styles.button, isIdle && styles.pale]}
      >
        <Text style={styles.label}>确认变更</Text>
      </DebouncedTouchable>
    </FootBar>
  );
}

const { PIXEL, p8, p28, p30, p36, p80, p110, p240 } = PreDimens;
const amber = PreColors.Orange.orange_2;

const styles = StyleSheet.create({
  bar: {
    ...PreStyles.buttonView,
    height: p110,
    borderTopWidth: PIXEL,
    borderColor: Colors.Thin,
  },
  count: { fontSize: p28, color: Colors.LightDark },
  total: { flex: 1, fontSize: p36, fontWeight: 'bold', color: amber },
  unchanged: { color: '#BFBFBF' },
  button: { ...PreStyles.center, width: p240, height: p80, borderRadius: p8, backgroundColor: amber },
  pale: { backgroundColor: '#FFE7BA' },
  label: { fontSize: p30, color: Colors.White },
});
