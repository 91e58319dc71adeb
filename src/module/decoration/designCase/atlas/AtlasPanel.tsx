/*
 * Draws the foot of an atlas: a scrolling description above the buttons for moving on and for
 * choosing. It holds no state; the page decides whether the case counts as chosen and whether
 * there is a next one, and hears of both presses through callbacks.
 */
import { Dimens } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { SubmitDesignImages } from '../../submitDesign/SubmitDesignImages';

export interface AtlasPanelProps {
  text?: string;
  /**
   * Changes only the look and the label. The button stays pressable, so a press on a chosen case
   * calls `onChoose` again.
   */
  isChosen: boolean;
  /** None at the end of the list. */
  onNext?(): void;
  onChoose(): void;
}

/**
 * Both buttons have `flex: 1`: they share the row equally, and without `onNext` the choosing
 * button fills it.
 */
export const AtlasPanel = ({ text, isChosen, onNext, onChoose }: AtlasPanelProps) => (
  <FootBar style={styles.panel}>
    <ScrollView style={styles.textArea}>
      <Text style={[PreStyles.tvNormalWhite, styles.text]}>{text}</Text>
    </ScrollView>
    <View style={styles.buttons}>
      {onNext && (
        <DebouncedTouchable onPress={onNext} style={[PreStyles.centerRow, styles.button]}>
          <Text style={styles.label}>下一套</Text>
        </DebouncedTouchable>
      )}
      <DebouncedTouchable
        onPress={onChoose}
        style={[PreStyles.centerRow, styles.button, isChosen ? styles.chosen : styles.open]}
      >
        {isChosen && <Image source={SubmitDesignImages.yellowSuccess} style={styles.mark} />}
        <Text style={isChosen ? styles.label : PreStyles.tv_big_white}>
          {isChosen ? '已选择' : '我要选这套'}
        </Text>
      </DebouncedTouchable>
    </View>
  </FootBar>
);

const amber = PreColors.Orange.orange_2;

/**
 * A ScrollView grows to fill its parent by default; `flexGrow: 0` with a fixed height keeps the
 * buttons in place however long the text is.
 */
const styles = StyleSheet.create({
  panel: { height: Dimens.p366, paddingHorizontal: Dimens.p30, backgroundColor: PreColors.modal_transparent },
  textArea: { flexGrow: 0, height: Dimens.p218 },
  text: { paddingVertical: Dimens.p16, lineHeight: Dimens.p44 },
  buttons: { flexDirection: 'row', gap: Dimens.p30, marginTop: Dimens.p12 },
  button: {
    flex: 1,
    height: Dimens.p84,
    gap: Dimens.p10,
    borderRadius: Dimens.p42,
    borderWidth: 1,
    borderColor: amber,
  },
  open: { backgroundColor: amber },
  chosen: { backgroundColor: PreColors.white },
  label: { fontSize: Dimens.p30, color: amber },
  mark: { width: Dimens.p28, height: Dimens.p28 },
});
