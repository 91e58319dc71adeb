import type { ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { look } from '../look';
import { backToMine, NoWorkSite } from './NoWorkSite';

export default function MyPlantPage(props: ScreenProps<{ localFrom?: string; orderId?: Id }>) {
  const back = useBack(props, paramsOf(props).localFrom === 'UserHomePage' ? backToMine : { to: 'pop' });
  return (
    <View style={look.page}>
      <Title title="我的工地" onLeftClick={back} />
      <NoWorkSite />
    </View>
  );
}
