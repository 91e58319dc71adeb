import type { ScreenProps } from 'pre_box';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { LoanQuestionsView } from './panes';

function LoanHelpPage({ navigation, screenProps }: ScreenProps) {
  const back = useBack({ navigation, screenProps });
  return <LoanQuestionsView onBack={back} />;
}

export default Page({ name: 'Solvi贷帮助' })(LoanHelpPage);
