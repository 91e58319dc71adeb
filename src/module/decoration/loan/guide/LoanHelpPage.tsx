import type { ScreenProps } from 'pre_box';
import { leavePage } from '@/component/leavePage';
import { useBackPressed } from '@/component/useBackPressed';
import { Page } from '@/services/tracking';
import { LoanQuestionsView } from './panes';

function LoanHelpPage({ navigation, screenProps }: ScreenProps) {
  const back = () => leavePage(navigation, {}, screenProps);
  useBackPressed(navigation, back);
  return <LoanQuestionsView onBack={back} />;
}

export default Page({ name: 'Solvi贷帮助' })(LoanHelpPage);
