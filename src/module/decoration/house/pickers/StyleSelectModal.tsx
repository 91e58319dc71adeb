/*
 * Lets the owner toggle styles on a working copy and hands over the chosen ones on confirmation.
 * Opening the sheet fills `offered` from the props, StyleChoices returns a new list for each
 * press, and `confirm` filters it. Closing without confirmation reports nothing, and the next
 * opening builds the copy anew.
 */
import { DURATION, PreColors, PreDimens } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { ToastView } from '@/component/toast/ToastView';
import * as HouseImages from '../HouseImages';
import { Mark } from './FloorPlan';
import { PickerSheet } from './PickerSheet';
import { StyleChoices } from './StyleChoices';
import type { SelectableStyle } from './StyleTile';

interface StyleSelectModalProps {
  showStyleSelectMode: boolean;
  /**
   * A style whose `isSelect` is set here starts as chosen, even if `defaultSelect` lacks it.
   */
  data?: readonly SelectableStyle[] | null;
  /** The styles chosen before. */
  defaultSelect?: readonly SelectableStyle[] | null;
  /**
   * Gets copies of the chosen styles in the order of `data`, never an empty list.
   */
  onSelectedCallBack: (styles: SelectableStyle[]) => void;
  cancelModal: () => void;
}

/** Picks any number of decoration styles, but at least one. */
export function StyleSelectModal(props: StyleSelectModalProps) {
  const { showStyleSelectMode, data, defaultSelect, onSelectedCallBack, cancelModal } = props;
  const [offered, setOffered] = useState<SelectableStyle[]>([]);
  const toast = useRef<ToastView>(null);
  // Runs again when either list changes while the sheet is open, which discards the presses so
  // far. The parent should pass the same arrays between renders.
  useEffect(() => {
    if (!showStyleSelectMode) return;
    // Matched by id, as the objects may differ. With styles 1, 2 and 3, 2 in `defaultSelect` and 3
    // flagged in `data`, 2 and 3 start as chosen.
    const chosen = new Set(defaultSelect?.map(({ filterId }) => filterId));
    setOffered(
      (data ?? []).map((style) => ({ ...style, isSelect: style.isSelect || chosen.has(style.filterId) })),
    );
  }, [showStyleSelectMode, data, defaultSelect]);

  // With nothing chosen the sheet stays open and a toast asks for a style.
  const confirm = () => {
    const chosen = offered.filter(({ isSelect }) => isSelect);
    if (chosen.length) {
      onSelectedCallBack(chosen);
      cancelModal();
    } else {
      toast.current?.show('请选择风格', DURATION.LENGTH_SHORT);
    }
  };
  return (
    <PickerSheet visible={showStyleSelectMode} toastRef={toast} toastPosition="center" onClose={cancelModal}>
      <View style={styles.bar}>
        <Mark label="确定" source={HouseImages.icon_right_submit} onPress={confirm} />
      </View>
      <ScrollView>
        <View style={styles.grid}>
          <StyleChoices
            styleList={offered}
            size={PreDimens.p330}
            mark={(isSelect) => (
              <Image
                source={isSelect ? HouseImages.style_select : HouseImages.style_no_select}
                style={styles.mark}
              />
            )}
            onChange={setOffered}
          />
        </View>
      </ScrollView>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', borderBottomWidth: PreDimens.PIXEL, borderBottomColor: PreColors.line },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p30, padding: PreDimens.p30 },
  mark: {
    position: 'absolute',
    top: PreDimens.p12,
    right: PreDimens.p12,
    width: PreDimens.p44,
    height: PreDimens.p44,
  },
});
