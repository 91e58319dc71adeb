import { log, PlatformUtils, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { ask } from '@/services';
import { Page } from '@/services/tracking';
import { QuizAnalysingView } from './components/QuizAnalysingView';
import { QuizFailedView } from './components/QuizFailedView';
import { QuizResultView } from './components/QuizResultView';
import { QuizTitle } from './components/QuizTitle';
import { type QuestionnaireBody, QuizApi, type QuizResult } from './QuizApi';

function ColorAnalysisResultPage(props: ScreenProps<QuestionnaireBody>) {
  const scope = usePageScope();
  const [params] = useState(() => paramsOf(props));
  const result = useRef<QuizResult>(undefined);
  // Not a load, which would hand in the answers again after every write.
  useEffect(() => {
    const handIn = () => ask(QuizApi.addQuestionnaire, params);
    const onSuccess = (analysis: QuizResult) => {
      result.current = analysis;
    };
    void scope.write(handIn, { once: false, onSuccess, onError: log });
  }, [scope, params]);
  // Settled when the bar ends: a later response doesn't replace the failure.
  const [outcome, setOutcome] = useState<{ questionResult?: QuizResult }>();
  const back = useBack(props, { to: 'host' });

  function renderBody() {
    if (!outcome) {
      return <QuizAnalysingView loadingEnd={() => setOutcome({ questionResult: result.current })} />;
    }
    if (outcome.questionResult) return <QuizResultView questionResult={outcome.questionResult} />;
    const quiz = PlatformUtils.isWeb() ? 'WebColorAnalysisPage' : 'ColorAnalysisPage';
    return <QuizFailedView evaluatingAgain={() => AppUtils.replacePage(props.navigation, quiz, {})} />;
  }

  return (
    <View style={PreStyles.container}>
      <QuizTitle onBack={back} />
      {renderBody()}
    </View>
  );
}

export default Page({ name: '性格色彩分析-家庭地位终极考核' })(ColorAnalysisResultPage);
