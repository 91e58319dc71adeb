import { PlatformUtils } from 'pre_box';
import { Title } from '@/component/title';
import { useDocumentTitle } from '../../wechat/useDocumentTitle';

const title = '家庭地位大比拼';

/** The web build has the browser's title instead of a bar. */
export function QuizTitle({ onBack }: { onBack(): void }) {
  useDocumentTitle(title);
  return PlatformUtils.isWeb() ? null : <Title title={title} onLeftClick={onBack} />;
}
