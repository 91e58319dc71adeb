import { Button } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { TestPageBase } from './TestPageBase';

export default function TestPage({ navigation }: ScreenProps) {
  return (
    <TestPageBase navigation={navigation}>
      <Button>跳转下一页</Button>
    </TestPageBase>
  );
}
