import { Router } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { HouseListPage } from '@/component/houseList/HouseListPage';
import { useBack } from '@/component/useBack';
import { ask } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { routeLink } from '@/services/link/routeLink';
import { Page } from '@/services/tracking';
import { PersonalCenterApi } from '../mine/PersonalCenterApi';
import { NO_SOLUTION, useHouses } from './useHouses';

function MyOptPayOrderPage(props: ScreenProps) {
  const list = useHouses(() =>
    ask(PersonalCenterApi.queryUserCheckStandListForPersonalCenter, null, { mayBeEmpty: true }),
  );
  useMessage('payResult', () => list.refresh());
  return (
    <HouseListPage
      title="收银台"
      list={list}
      words={['套房产，请选择要支付', '方案', '的房产']}
      canPull
      emptyText={NO_SOLUTION}
      onBack={useBack(props, { to: 'pop' })}
      onOpen={({ customerHouseId, orderId }) =>
        Router.push(
          routeLink('decoration', 'OptPayOrderPage', {
            localFrom: 'MyOptPayOrderPage',
            customerHouseId,
            orderId,
          }),
        )
      }
    />
  );
}

export default Page({ name: '我的收银台列表页面' })(MyOptPayOrderPage);
