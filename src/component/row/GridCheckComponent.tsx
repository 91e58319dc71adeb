/*
 * Shows amounts as a row of boxes of which one can be chosen. The choice lives in the selected
 * flags of the caller's own entries, not in React state, so a tap rewrites the flags, tells the
 * parent and then forces a redraw.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useReducer, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TouchLayout } from '../basic/TouchLayout';

interface AmountChoice {
  name: string;
  selected?: boolean;
}

interface GridCheckComponentProps {
  /** The row mutates this list to mark the chosen entry, and ignores later lists. */
  dataList?: AmountChoice[];
  onItemSelect?: (index: number, name: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of amounts to choose one from. */
export function GridCheckComponent({ dataList, onItemSelect, style }: GridCheckComponentProps) {
  // State keeps the list of the first render. To show another list, the parent has to mount the
  // row anew, for instance with a different key.
  const [choices] = useState(dataList ?? []);
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);

  const choose = (index: number) => {
    // Sets every flag, not just the new one, so the former choice is cleared: choosing index 1 of
    // three gives false, true, false.
    choices.forEach((choice, at) => {
      choice.selected = at === index;
    });
    // The flags are already updated when the parent is called, so it can read the choice from its
    // list too.
    onItemSelect?.(index, choices[index].name);
    // The array and its entries keep their identity, so React needs this counter to notice a
    // change.
    redraw();
  };
  return (
    <View style={style}>
      <View style={styles.row}>
        {choices.map(({ name, selected }, index) => (
          <TouchLayout
            key={name}
            role="radio"
            aria-checked={selected === true}
            underlayColor={PreColors.white}
            onPress={() => choose(index)}
            style={[styles.box, selected && styles.chosenBox]}
          >
            <Text style={[styles.name, selected && styles.chosenText]}>
              {name}
              <Text style={styles.unit}>元</Text>
            </Text>
          </TouchLayout>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...PreStyles.space_between, marginBottom: PreDimens.p60 },
  box: {
    ...PreStyles.center,
    width: PreDimens.p162,
    height: PreDimens.p90,
    borderWidth: PreDimens.p2,
    borderRadius: 4,
    borderColor: PreColors.gray_four,
    backgroundColor: PreColors.white,
  },
  chosenBox: { borderColor: PreColors.bgOrange },
  name: { fontSize: 18, color: PreColors.tvBlack },
  unit: { fontSize: 12 },
  chosenText: { color: PreColors.tvOrange },
});
