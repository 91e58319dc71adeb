/*
 * Asks for a decision in a bottom sheet with a picture, a hint and two buttons. It holds no state:
 * the owner opens it with `showWindow` and learns of the answer through the callbacks.
 */
import { BottomSheet, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationHomeImages } from '../../res/DecorationHomeImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';

interface ChangeDesignModalProps {
  showWindow: boolean;
  hint: string;
  leftTitle: string;
  rightTitle: string;
  /**
   * Runs for the left button and also when the sheet itself asks to close, so the owner can't tell
   * the two apart.
   */
  onClickClose?(): void;
  /**
   * The sheet stays up after this one too; the owner has to lower `showWindow` in its handler if
   * the sheet should go.
   */
  onRightClick?(): void;
}

/** A confirmation at the bottom edge; its owner hides it. */
export const ChangeDesignModal = ({
  showWindow,
  hint,
  leftTitle,
  rightTitle,
  onClickClose,
  onRightClick,
}: ChangeDesignModalProps) => (
  <BottomSheet visible={showWindow} swipeToClose={false} onClose={onClickClose}>
    <Image source={DecorationHomeImages.change_design} style={styles.picture} />
    <Text style={[Texts.txtColorBlack1Size14, styles.hint]}>{hint}</Text>
    <View style={styles.buttons}>
      <Press onPress={() => onClickClose?.()} style={styles.button}>
        <Text style={Texts.txtColorGray1Size16}>{leftTitle}</Text>
      </Press>
      <Press onPress={() => onRightClick?.()} style={styles.button}>
        <Text style={Texts.txtColorOrange1Size16Bold}>{rightTitle}</Text>
      </Press>
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: PreDimens.p40, width: PreDimens.p300, height: PreDimens.p220 },
  hint: { margin: PreDimens.p40, lineHeight: PreDimens.p44 },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: PreColors.line },
  button: { flex: 1, height: PreDimens.p100, alignItems: 'center', justifyContent: 'center' },
});
