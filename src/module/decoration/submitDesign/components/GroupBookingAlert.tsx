import '../models';
import { AlertModal } from 'dovra-design';
import { useEffect } from 'react';
import { FunNativeUtils, UrlDispatcher } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { useStore, useVisitStore } from '../../store';

export function GroupBookingAlert({ backPress }: { backPress(): void }) {
  const model = useVisitStore().dispatch.theFirstStepModel;
  const hide = () => model.hideGroupBookingTip();
  const visible = useStore(({ theFirstStepModel }) => theFirstStepModel.showGroupBookingTip);
  // Else a late response would show on the next page, which may be for another order.
  useEffect(() => () => void model.hideGroupBookingTip(), [model]);

  const cancel = () => {
    hide();
    backPress();
  };
  const contact = () => {
    hide();
    FunNativeUtils.fetchToken((token) => {
      if (!token) return FunNativeUtils.fetchTokenEvents(() => {});
      UrlDispatcher.push(routeLink('im', 'ChatRoom', { token }));
      backPress();
    });
  };
  return (
    <AlertModal
      visible={visible}
      contain="您正在参加拼团活动，暂不支持提交设计需求，如有疑问请联系客服小Kel"
      bottom={[
        { title: '取消', onPress: cancel },
        { title: '联系客服', onPress: contact },
      ]}
    />
  );
}
