import { Dimens } from 'dovra-design';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { QuestionSurveyAction, type SurveyPage } from '../QuestionSurveyAction';
import { getInQuestionListAnswerState } from '../questionnaire';
import { SurveyImages } from '../SurveyImages';
import { SurveyButton } from './SurveyButton';
import { looks } from './surveyLooks';

interface ResultProps {
  icon: ImageSourcePropType;
  title: ReactNode;
  note?: string;
  children: ReactNode;
}

const Result = ({ icon, title, note, children }: ResultProps) => (
  <View style={styles.column}>
    <Image source={icon} style={styles.icon} />
    <Text style={looks.heading}>{title}</Text>
    <Text style={[looks.note, styles.note]}>{note}</Text>
    {children}
  </View>
);

export function SurveyResultView({ page }: { page: SurveyPage }) {
  const { resultStatus, data } = page.state;
  if (resultStatus === 'QUESTION_RESULT_SUSPENDED') {
    return (
      <Result icon={SurveyImages.suspended} title="问卷已暂停回收" note="谢谢你的关注">
        <SurveyButton text="关闭问卷" onPress={() => QuestionSurveyAction.backPressed(page)} />
      </Result>
    );
  }
  if (resultStatus === 'QUESTION_RESULT_SUCCESS') {
    return (
      <Result icon={SurveyImages.success} title="谢谢你的参与！">
        <SurveyButton
          text="查看答题"
          onPress={() => page.setState({ pageStatus: 'QUESTION_SURVEY_PROCESS' })}
        />
      </Result>
    );
  }
  const { hasAnswer } = getInQuestionListAnswerState(data.questionList);
  const title = (
    <Text>
      你之前已经回答了 <Text style={looks.accent}>{hasAnswer}</Text> 题
    </Text>
  );
  return (
    <Result icon={SurveyImages.continue} title={title} note="是否继续上次回答？">
      <SurveyButton text="继续答题" onPress={() => QuestionSurveyAction.continueAnswering(page)} />
      <SurveyButton text="重新开始" isOutlined onPress={() => QuestionSurveyAction.again(page)} />
    </Result>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: Dimens.p160 },
  icon: { width: Dimens.p240, height: Dimens.p240, marginBottom: Dimens.p40 },
  note: { marginTop: Dimens.p16, marginBottom: Dimens.p48, fontSize: Dimens.p28 },
});
