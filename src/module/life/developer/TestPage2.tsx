import { Button } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { BackController } from '@/component/BackController';
import { paramsOf } from '../pageTools';
import { TestPageBase } from './TestPageBase';

export default function TestPage2(props: ScreenProps<{ buttonName?: string }>) {
  return (
    <TestPageBase {...props}>
      <Button onPress={() => BackController.back(props.navigation)}>{paramsOf(props).buttonName}</Button>
    </TestPageBase>
  );
}
