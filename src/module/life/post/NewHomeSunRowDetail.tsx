import { PreColors, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { lifeStyles } from '@/shared/life/lifeStyles';
import type { ShareOrderPost } from '@/shared/life/records';
import { SinglePost } from './SinglePost';

export default function NewHomeSunRowDetail(
  props: ScreenProps<{ shareOrderId?: Id | null; params?: ShareOrderPost; from?: string }>,
) {
  const { params, shareOrderId, from } = paramsOf(props);
  const back = useBack(props, { to: 'pop' });
  return (
    <View style={lifeStyles.page}>
      <Title
        title="我秀我家详情"
        noLine
        style={{ backgroundColor: PreColors.Grey.grey_16 }}
        onLeftClick={back}
      />
      <SinglePost shareOrderId={params?.shareOrderId ?? shareOrderId ?? ''} mayDelete={from !== 'message'} />
    </View>
  );
}
