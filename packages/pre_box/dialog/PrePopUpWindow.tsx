import { DialogWindow } from 'dovra-design/core';
import { StyleSheet, TextInput, View } from 'react-native';
import { PreColors } from '../resources';
import { type Question, QuestionPanel } from './QuestionPanel';

const TYPE_CONFIRM = 'type_confirm';
const TYPE_INPUT = 'type_input';

export interface PrePopUpWindowProps extends Question {
  showWindow?: boolean;
  /** TYPE_CONFIRM or TYPE_INPUT; any other value leaves the panel empty. */
  type?: string;
}

/** A question over the dimmed screen; the caller hides the window. */
export const PrePopUpWindow = ({
  showWindow = false,
  type = TYPE_CONFIRM,
  ...question
}: PrePopUpWindowProps) => (
  <DialogWindow
    visible={showWindow}
    shade={PreColors.modal_transparent}
    label={question.title}
    style={styles.window}
  >
    {type === TYPE_CONFIRM || type === TYPE_INPUT ? (
      <QuestionPanel {...question}>
        {type === TYPE_INPUT ? (
          <TextInput
            autoCapitalize="none"
            autoCorrect={false}
            placeholder="Enter text to see events"
            placeholderTextColor={PreColors.tvGary2}
            style={styles.input}
          />
        ) : null}
      </QuestionPanel>
    ) : (
      <View style={styles.emptyPanel} />
    )}
  </DialogWindow>
);

PrePopUpWindow.TYPE_CONFIRM = TYPE_CONFIRM;
PrePopUpWindow.TYPE_INPUT = TYPE_INPUT;

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', paddingVertical: 28, paddingHorizontal: 40 },
  emptyPanel: { borderRadius: 7, backgroundColor: PreColors.white },
  input: { alignSelf: 'stretch', padding: 4, fontSize: 16, backgroundColor: PreColors.transparent },
});
