import { Button } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { TestPageBase } from './TestPageBase';

export default function TestPage(props: ScreenProps) {
  return (
    <TestPageBase {...props}>
      <Button>跳转下一页</Button>
    </TestPageBase>
  );
}
