/*
 * Lets the user pick a house type on wheels, one for each kind of room, and reports the counts to
 * the parent. Pressing the field builds the columns from the configuration and opens the wheels.
 * Confirming keeps the labels for display and passes on only their numbers, while cancelling
 * leaves the earlier choice alone.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { WheelPicker } from '@/component/wheel/WheelPicker';
import type { HousePatternEntry } from '../QuoteApi';
import * as QuoteImages from '../QuoteImages';
import { countsOf, pickerColumns, usualLabels } from '../quoteForm';

interface QuoteHouseTypePickerProps {
  chamberRoomList: readonly HousePatternEntry[];
  confirm(values: string[]): void;
  statusChange(isShowing: boolean): void;
  text?: string;
}

export function QuoteHouseTypePicker(props: QuoteHouseTypePickerProps) {
  const { chamberRoomList, confirm, statusChange, text = '选择户型' } = props;
  const [isShowing, setIsShowing] = useState(false);
  // Built on opening, so that a late configuration doesn't change the wheels under the finger.
  const [columns, setColumns] = useState<string[][]>([]);
  // Undefined until the first confirmation; until then the field shows its placeholder text in
  // grey.
  const [chosen, setChosen] = useState<string[]>();

  // Opening and closing both go through here, so the parent hears of every change.
  function show(shouldShow: boolean) {
    if (shouldShow) setColumns(pickerColumns(chamberRoomList));
    setIsShowing(shouldShow);
    statusChange(shouldShow);
  }

  // Columns without options have no label to give, so blanks are dropped here. countsOf fills the
  // gaps by unit: 3室 and 12阳台 give 3, 0, 0, 0, 12.
  function choose(labels: string[]) {
    const filled = labels.filter(Boolean);
    setChosen(filled);
    confirm(countsOf(filled));
    show(false);
  }

  // Labels carry their unit, so each wheel finds its own start in this list whatever the column
  // order. After 3室 was confirmed, the first wheel opens at 3室 again.
  const start = chosen ?? usualLabels;
  return (
    <>
      <Press onPress={() => show(!isShowing)} style={field.box}>
        <Text style={[field.text, !chosen && styles.placeholder]}>{chosen?.join(' ') ?? text}</Text>
        <Image source={QuoteImages.black_open} style={styles.arrow} />
      </Press>
      <WheelPicker
        visible={isShowing}
        shade="rgba(0,0,0,0.8)"
        title="选择户型"
        confirmText="完成"
        confirmColor={Colors.Orange}
        columns={columns}
        initialLabels={columns.map((labels) => labels.find((label) => start.includes(label)) ?? '')}
        onConfirm={choose}
        onCancel={() => show(false)}
      />
    </>
  );
}

/**
 * Exported because the quote page draws its area input in the same box.
 */
export const field = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Dimens.p100,
    paddingHorizontal: Dimens.p32,
    borderRadius: Dimens.p16,
    backgroundColor: Colors.White,
    boxShadow: `0 ${Dimens.p4}px ${Dimens.p20}px rgba(130,108,73,0.12)`,
  },
  text: { flex: 1, fontSize: Dimens.p30, color: Colors.Dark },
});

const styles = StyleSheet.create({
  placeholder: { color: PreColors.gray_three },
  arrow: { width: Dimens.p28, height: Dimens.p28 },
});
