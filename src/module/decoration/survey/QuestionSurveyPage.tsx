import { PageContainer } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { SurveyLoadingSpinner } from '@/component/toast/SurveyLoadingSpinner';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';
import { PhoneVerifyDialog } from '../submitDesign/record/detail/PhoneVerifyDialog';
import { SurveyAnswerView } from './components/SurveyAnswerView';
import { SurveyGuideView } from './components/SurveyGuideView';
import { SurveyPromptView } from './components/SurveyPromptView';
import { SurveyResultView } from './components/SurveyResultView';
import { accent, looks, surveyTitle } from './components/surveyLooks';
import { initialSurvey, QuestionSurveyAction, type QuestionSurveyParams } from './QuestionSurveyAction';

const screens = {
  QUESTION_SURVEY_GUIDE: SurveyGuideView,
  QUESTION_SURVEY_PROCESS: SurveyAnswerView,
  QUESTION_SURVEY_RESULT: SurveyResultView,
};

/** The customer questionnaire, in the app and in the web build. */
export default function QuestionSurveyPage(props: ScreenProps<QuestionSurveyParams>) {
  const [params] = useState(() => paramsOf<QuestionSurveyParams>(props));
  const page = useChangingPage(initialSurvey(params.orderId));
  const { showLoading, pageStatus, mobileValVisible, isSpinning } = page.state;
  const back = () => QuestionSurveyAction.backPressedCheck(page);
  useBackPressed(props.navigation, back);
  useBackSwiped(QuestionSurveyAction.hasUnsaved(page) ? back : undefined);

  useEffect(() => {
    QuestionSurveyAction.queryQuestionListForCache(page, params);
  }, [page, params]);

  const Screen = screens[pageStatus];
  return (
    <View style={looks.page}>
      <Title title={surveyTitle} onLeftClick={back} />
      <PageContainer
        indicator={showLoading ? 'loading' : 'success'}
        pressWhileLoading
        onIndicatorPress={() => QuestionSurveyAction.queryQuestionListForCache(page, params)}
      >
        <Screen page={page} />
      </PageContainer>
      {mobileValVisible && (
        <PhoneVerifyDialog
          visible={!isSpinning}
          color={accent}
          getCodeCallback={QuestionSurveyAction.getAuthCodeByMobile}
          submitCallback={(mobile, code) => QuestionSurveyAction.commitInvestigateForWeb(page, mobile, code)}
          closeCallback={() => page.setState({ mobileValVisible: false })}
        />
      )}
      {isSpinning && <SurveyLoadingSpinner onPress={() => page.setState({ isSpinning: false })} />}
      <SurveyPromptView page={page} />
    </View>
  );
}
