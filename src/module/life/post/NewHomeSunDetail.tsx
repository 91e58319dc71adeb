import type { ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import type { Id } from '@/services';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { SinglePost } from './SinglePost';

export default function NewHomeSunDetail(props: ScreenProps<{ shareOrderId: Id }>) {
  return (
    <View style={lifeStyles.page}>
      <Title {...props} title="晒家详情" />
      <SinglePost shareOrderId={paramsOf(props).shareOrderId} isDetail />
    </View>
  );
}
