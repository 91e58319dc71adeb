import { Colors, Dimens } from 'dovra-design';
import { DialogBox, type DialogLook, DialogWindow } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { QuestionSurveyAction, type SurveyPage } from '../QuestionSurveyAction';
import { getInQuestionListAnswerState } from '../questionnaire';
import { accent, looks } from './surveyLooks';

const prompts = {
  incomplete: {
    title: '要继续答题吗？',
    afterCount: '题',
    tip: '全部完成有机会获得小礼品哦',
    buttons: [
      { title: '直接提交', action: QuestionSurveyAction.submit },
      { title: '继续答题', action: QuestionSurveyAction.continueAnswering },
    ],
  },
  unsaved: {
    title: '要保存问卷吗？',
    afterCount: '题，还没有提交',
    tip: '保存后，方便继续完成答题',
    buttons: [
      { title: '不保存', action: QuestionSurveyAction.backPressed },
      { title: '保存答题', action: QuestionSurveyAction.saveSurveyToCache },
    ],
  },
};

const line = StyleSheet.hairlineWidth;

const look: DialogLook = {
  width: Dimens.p580,
  titleHeight: Dimens.p120,
  titleLine: { width: 0, color: 'transparent' },
  body: () => ({ paddingHorizontal: Dimens.p40, paddingBottom: Dimens.p48 }),
  buttonHeight: () => Dimens.p100,
  button: ({ index }) => ({
    box: { borderTopWidth: line, borderLeftWidth: index && line, borderColor: PreColors.Grey.grey_11 },
    label: { fontSize: Dimens.p32, color: index ? accent : Colors.LightDark },
  }),
  pressedOpacity: 0.8,
  guard: 500,
};

export function SurveyPromptView({ page }: { page: SurveyPage }) {
  const { prompt, data } = page.state;
  if (!prompt) return null;
  const { title, afterCount, tip, buttons } = prompts[prompt];
  const { hasAnswer } = getInQuestionListAnswerState(data.questionList);
  return (
    <DialogWindow
      visible
      shade={PreColors.modal_transparent}
      onBack={() => page.setState({ prompt: undefined })}
      label={title}
    >
      <DialogBox
        look={look}
        title={title}
        contain={
          <>
            <Text style={looks.text}>
              你已经回答了 <Text style={looks.accent}>{hasAnswer}</Text> {afterCount}
            </Text>
            <Text style={looks.text}>{tip}</Text>
          </>
        }
        bottom={buttons.map(({ title, action }) => ({ title, onPress: () => action(page) }))}
        style={styles.box}
      />
    </DialogWindow>
  );
}

const styles = StyleSheet.create({ box: { minHeight: 184, justifyContent: 'space-between' } });
