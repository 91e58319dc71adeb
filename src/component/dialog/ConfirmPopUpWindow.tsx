/*
 * Shows a question over a layer whose width and height are swapped, so that it covers a page that
 * runs sideways. Nothing is mounted until showWindow is true, and the rest of the question goes to
 * QuestionPanel unchanged.
 */
import { bottomInset } from '@kelvra/platform';
import { DialogWindow } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens, type Question, QuestionPanel } from 'pre_box';
import { StyleSheet, View } from 'react-native';

interface ConfirmPopUpWindowProps extends Question {
  showWindow?: boolean;
  /** TYPE_CONFIRM or TYPE_INPUT; both ask the same way. */
  type?: string;
}

/**
 * On iOS a bottom inset widens the space on each side from p360 to p460; elsewhere the inset is
 * not even read.
 */
function sideSpace(): number {
  if (!PlatformUtils.isIOS()) return PreDimens.p300;
  return bottomInset() ? PreDimens.p460 : PreDimens.p360;
}

/** `PopUpWindow` for pages that run turned sideways. */
export const ConfirmPopUpWindow = ({ showWindow, type, ...question }: ConfirmPopUpWindowProps) =>
  showWindow ? (
    // The window was measured in portrait.
    <View style={styles.layer}>
      <DialogWindow
        visible
        place="view"
        shade={PreColors.modal_transparent}
        label={question.title}
        style={{ alignItems: 'stretch', paddingHorizontal: sideSpace() }}
      >
        <QuestionPanel {...question} />
      </DialogWindow>
    </View>
  ) : null;

// Values for callers: the component takes `type` out of its props, so it doesn't reach the panel.
ConfirmPopUpWindow.TYPE_CONFIRM = 'type_confirm';
ConfirmPopUpWindow.TYPE_INPUT = 'type_input';

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: PreDimens.fill_height,
    height: PreDimens.fill_width,
    zIndex: 1000,
  },
});
