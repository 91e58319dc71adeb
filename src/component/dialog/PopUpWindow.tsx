/*
 * Passes a question to QuestionPanel inside a DialogWindow, which is rendered even while
 * showWindow is false. The window gets no handler for its shade or the back button, so answers
 * reach the caller through the question's own callbacks.
 */
import { DialogWindow } from 'dovra-design/core';
import { PreColors, PreDimens, type Question, QuestionPanel } from 'pre_box';
import { StyleSheet, Text } from 'react-native';

interface PopUpWindowProps extends Question {
  showWindow?: boolean;
  /** A second, smaller line under the title. */
  viceTtitle?: string;
}

/**
 * Passed after the spread question, so a `button` among the caller's props would lose to this one.
 */
const button = { height: PreDimens.p70, fontSize: 14, singleWidth: PreDimens.p500 };

/** A confirmation that only its buttons respond to; the caller hides it. */
export const PopUpWindow = ({ showWindow, viceTtitle, ...question }: PopUpWindowProps) => (
  <DialogWindow
    visible={showWindow}
    shade={PreColors.modal_transparent}
    label={question.title}
    style={styles.window}
  >
    <QuestionPanel {...question} button={button}>
      {viceTtitle ? <Text style={styles.viceTitle}>{viceTtitle}</Text> : null}
    </QuestionPanel>
  </DialogWindow>
);

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', paddingHorizontal: 40 },
  viceTitle: { marginTop: PreDimens.p16, fontSize: PreDimens.p24, color: '#919191', textAlign: 'center' },
});
