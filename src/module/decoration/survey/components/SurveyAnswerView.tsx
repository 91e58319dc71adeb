import { Colors, Dimens } from 'dovra-design';
import { PreColors } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { QuestionSurveyAction, type SurveyPage } from '../QuestionSurveyAction';
import { firstUnansweredOffset, getInQuestionListAnswerState } from '../questionnaire';
import { SurveyImages } from '../SurveyImages';
import { SurveyButton } from './SurveyButton';
import { SurveyQuestionBlock } from './SurveyQuestionBlock';
import { accent, looks, paleAccent, surveyTitle } from './surveyLooks';

export function SurveyAnswerView({ page }: { page: SurveyPage }) {
  const { data, questionSurveyDisabled, scrollToNotAnswerVisible } = page.state;
  const questions = data.questionList;
  const { hasAnswer, notAnswer } = getInQuestionListAnswerState(questions);
  const list = useRef<ScrollView>(null);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [warningVisible, setWarningVisible] = useState(false);

  useEffect(() => {
    if (warningVisible) return page.scope.after(2000, () => setWarningVisible(false));
  }, [page, warningVisible]);

  useEffect(() => {
    if (!scrollToNotAnswerVisible || !isLaidOut) return;
    const y = firstUnansweredOffset(page.state.data.questionList);
    if (y !== undefined) list.current?.scrollTo({ y, animated: false });
    page.setState({ scrollToNotAnswerVisible: false });
  }, [page, scrollToNotAnswerVisible, isLaidOut]);

  function checkSubmit() {
    if (!hasAnswer) {
      list.current?.scrollTo({ y: 0, animated: true });
      setWarningVisible(true);
    } else if (notAnswer) page.setState({ prompt: 'incomplete' });
    else QuestionSurveyAction.submit(page);
  }

  return (
    <View style={looks.page}>
      <View style={styles.head}>
        <View role="meter" aria-valuenow={hasAnswer} aria-valuemax={questions.length} style={styles.progress}>
          {questions.map(({ id }, index) => (
            <View key={id ?? index} style={[styles.segment, index < hasAnswer && styles.filled]} />
          ))}
        </View>
        <Text style={looks.heading}>{surveyTitle}</Text>
        <Text style={looks.note}>
          诚邀你参与此次问卷调研，问题回答越完整将越有机会获取精美<Text style={looks.accent}>小礼品</Text>哦
        </Text>
      </View>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => setIsLaidOut(true)}
        contentContainerStyle={styles.questions}
      >
        {questions.map((question, index) => (
          <SurveyQuestionBlock
            key={question.id ?? index}
            page={page}
            question={question}
            index={index + 1}
            isReadOnly={questionSurveyDisabled}
          />
        ))}
        {!questionSurveyDisabled && <SurveyButton text="提交问题" onPress={checkSubmit} />}
      </ScrollView>
      {warningVisible && (
        <View role="alert" style={styles.warning}>
          <Image source={SurveyImages.warning} style={styles.warningIcon} />
          <Text style={styles.warningText}>你还没有参与答题，全部完成有机会获得小礼品哦</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: Dimens.p10,
    padding: Dimens.p40,
    paddingBottom: Dimens.p20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.line,
  },
  progress: { flexDirection: 'row', gap: Dimens.p6, marginBottom: Dimens.p20 },
  segment: { flex: 1, height: Dimens.p10, borderRadius: Dimens.p5, backgroundColor: '#EFEFEF' },
  filled: { backgroundColor: accent },
  questions: { paddingHorizontal: Dimens.p40, paddingBottom: Dimens.p80 },
  warning: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Dimens.p12,
    height: Dimens.p72,
    paddingHorizontal: Dimens.p40,
    backgroundColor: paleAccent,
  },
  warningIcon: { width: Dimens.p32, height: Dimens.p32 },
  warningText: { fontSize: Dimens.p26, color: Colors.Orange },
});
