import { BottomSheet, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Wheel } from './Wheel';

interface WheelsProps {
  /** The labels of each column. */
  columns: readonly (readonly string[])[];
  /** Where the columns stand at first; a label that a column lacks leaves it at its beginning. */
  initialLabels?: readonly string[];
  rowHeight?: number;
  title?: string;
  confirmText?: string;
  confirmColor?: string;
  onConfirm: (labels: string[], indexes: number[]) => void;
  onCancel: () => void;
}

interface WheelPickerProps extends WheelsProps {
  visible: boolean;
  shade?: string;
}

function Wheels(props: WheelsProps) {
  const { columns, initialLabels = [], title, confirmText = '确定', onConfirm, onCancel } = props;
  const { confirmColor = PreColors.tvBlack4 } = props;
  const [indexes, setIndexes] = useState(() =>
    columns.map((labels, column) => Math.max(0, labels.indexOf(initialLabels[column]))),
  );
  const turn = (turned: number, index: number) =>
    setIndexes((old) => old.map((other, column) => (column === turned ? index : other)));
  return (
    <>
      <View style={styles.bar}>
        <Press onPress={onCancel} style={styles.button}>
          <Text style={styles.cancel}>取消</Text>
        </Press>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Press
          onPress={() =>
            onConfirm(
              columns.map((labels, column) => labels[indexes[column]]),
              indexes,
            )
          }
          style={styles.button}
        >
          <Text style={[styles.confirm, { color: confirmColor }]}>{confirmText}</Text>
        </Press>
      </View>
      <View style={PreStyles.line} />
      <View style={styles.wheels}>
        {columns.map((labels, column) => (
          <Wheel
            // biome-ignore lint/suspicious/noArrayIndexKey: the columns keep their places
            key={column}
            labels={labels}
            rowHeight={props.rowHeight}
            initialIndex={indexes[column]}
            onChange={(index) => turn(column, index)}
          />
        ))}
      </View>
    </>
  );
}

/** Wheels side by side at the foot of the screen. Each opening begins at `initialLabels`. */
export const WheelPicker = ({ visible, shade, ...wheels }: WheelPickerProps) => (
  <BottomSheet visible={visible} shade={shade} swipeToClose={false} onClose={wheels.onCancel}>
    <Wheels {...wheels} />
  </BottomSheet>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { height: PreDimens.p100, paddingHorizontal: PreDimens.p40, justifyContent: 'center' },
  cancel: { fontSize: PreDimens.p30, color: PreColors.gray_three },
  title: { alignSelf: 'center', fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  confirm: { fontSize: PreDimens.p30 },
  wheels: { flexDirection: 'row', padding: PreDimens.p30 },
});
