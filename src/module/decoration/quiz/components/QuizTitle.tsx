import { webPage } from '@kelvra/platform';
import { PlatformUtils } from 'pre_box';
import { useEffect } from 'react';
import { Title } from '@/component/title';

const title = '家庭地位大比拼';

/** The web build has the browser's title instead of a bar. */
export function QuizTitle({ onBack }: { onBack(): void }) {
  useEffect(() => webPage.setTitle(title), []);
  return PlatformUtils.isWeb() ? null : <Title title={title} onLeftClick={onBack} />;
}
