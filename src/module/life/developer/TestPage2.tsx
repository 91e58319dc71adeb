import { Button } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { TestPageBase } from './TestPageBase';

export default function TestPage2(props: ScreenProps<{ buttonName?: string }>) {
  return (
    <TestPageBase {...props}>
      <Button onPress={() => leavePage(props.navigation)}>{paramsOf(props).buttonName}</Button>
    </TestPageBase>
  );
}
