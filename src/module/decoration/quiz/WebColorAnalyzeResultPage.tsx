import type { ScreenProps } from 'pre_box';
import ColorAnalysisResultPage from './ColorAnalysisResultPage';
import type { QuestionnaireBody } from './QuizApi';
import WebColorAnalysisPage from './WebColorAnalysisPage';

/** An address carries no answers, so a friend who opens this page by one takes the quiz first. */
export default function WebColorAnalyzeResultPage(props: ScreenProps<QuestionnaireBody>) {
  const hasAnswers = Array.isArray(props.navigation.state.params?.selectedAnswerList);
  return hasAnswers ? <ColorAnalysisResultPage {...props} /> : <WebColorAnalysisPage {...props} />;
}
